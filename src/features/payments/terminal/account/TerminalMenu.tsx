/*
 * Lists three entries for a terminal: two lead to other pages, and the poster entry opens a sheet
 * on this one. The history opens with the channel 'TERMINAL' chosen, the same one by which the
 * account page looks for payments.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { PressableRow } from '@/components/lists/PressableRow';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { PosterSheet } from './PosterSheet';

/** What can be done with a terminal. `banner` is the address of its poster. */
export function TerminalMenu({ banner }: { banner: string }) {
  // Null until the sheet is mounted, hence the optional call when the entry is pressed.
  const poster = useRef<SheetRef>(null);
  return (
    <View>
      <Entry title="Manage WhatsApp Number" open={() => navigateToRoute('MANAGE_WHATSAPP_NUMBER')} />
      <Entry title="Download Terminal Poster" subtitle="You can also get the Terminal Plaque" open={() => poster.current?.open()} />
      <Entry title="View Transactions" open={() => navigateToRoute('ALL_TRANSACTIONS_HISTORY', { defaultChannel: 'TERMINAL' })} />
      <PosterSheet ref={poster} banner={banner} />
    </View>
  );
}

/**
 * Draws its own divider below, so the last entry has one too. Without a subtitle no second line
 * takes up room.
 */
const Entry = ({ title, subtitle, open }: { title: string; subtitle?: string; open: () => void }) => (
  <>
    <PressableRow leadsOn handlePress={open} style={styles.row}>
      <View style={styles.texts}>
        <Text style={Typography.bodyBigMedium}>{title}</Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
    </PressableRow>
    <Divider />
  </>
);

/**
 * The row gives up its side padding because the page around the menu has 16 already.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 0 },
  texts: { flex: 1 },
  subtitle: { ...Typography.bodySmall, color: Colors.textGrey },
});
