import type { RefObject } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Text } from '@/components/text/Text';
import { env } from '@/platform/env';
import { openPage } from '@/services/openPage';
import type { Location } from '@/state/global/types';
import { Colors, Typography } from '@/theme';
import { LocationList } from './LocationList';
import { useSwitchLocation } from './switchLocation';

const openDashboard = () => openPage(env.FRONTEND_URL && `${env.FRONTEND_URL}/dashboard/store/location`);

interface SwitchLocationSheetProps { sheet: RefObject<SheetRef | null>; locations: Location[]; current: Location | null }

/** The user's locations: a tap on one switches to it. */
export function SwitchLocationSheet({ sheet, locations, current }: SwitchLocationSheetProps) {
  const { mutate, isPending, variables } = useSwitchLocation(() => sheet.current?.close());
  const { bottom } = useSafeAreaInsets();
  const header = (close: () => void) => <SheetHeader title="Select Location" handleClose={close} />;
  return (
    <Sheet ref={sheet} label="Select Location" header={header} style={{ paddingBottom: 16 + bottom }}>
      <Pressable role="link" onPress={openDashboard} style={({ pressed }) => [styles.note, pressed && styles.pressed]}>
        <Text style={styles.text}>
          {'You can set up or add locations directly on the Zavlo web app. '}
          <Text style={[styles.text, styles.link]}>Click here</Text>
          {' to add more locations.'}
        </Text>
      </Pressable>
      <LocationList locations={locations} selectedId={current?.id} busyId={isPending ? variables.id : undefined} handleSelect={mutate} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  note: { marginHorizontal: 16, marginBottom: 16 },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
  link: { color: Colors.primary, textDecorationLine: 'underline' },
});
