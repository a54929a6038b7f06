/*
 * Lists what an update brings, under a heading that scrolls along, with the install button fixed
 * below. The page keeps no state: the caller passes the notes, says whether an install is under
 * way, and receives the presses. Whether the user may leave is told by `handleClose` alone, since
 * without it no close button is drawn.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NewFeature } from '@/assets/pictures/NewFeature';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Divider } from '@/components/display/Divider';
import { CloseButton } from '@/components/overlays/CloseButton';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import type { UpdateNote } from './useCheckForUpdate';

/**
 * Raises the first character of each word and leaves the others as they are: "new order form"
 * becomes "New Order Form". A missing title gives an empty string.
 */
const inTitleCase = (text = '') => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

interface WhatsNewPageProps {
  /**
   * Keyed by their place in the list, so two notes with the same title don't clash.
   */
  notes: UpdateNote[];
  /** Missing for an update that must be installed. */
  handleClose?: () => void;
  /**
   * Shows the button as loading and also disables it, so a second press can't start another
   * install.
   */
  isBusy: boolean;
  handleInstall: () => void;
}

/**
 * The bar at the top is drawn with or without its button and has a fixed height, so the list
 * begins at the same place for both kinds of update.
 */
export function WhatsNewPage({ notes, handleClose, isBusy, handleInstall }: WhatsNewPageProps) {
  // Pads the page above the bar and not inside the list, which keeps the close button below the
  // status bar while the notes scroll.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[Layout.screen, { paddingTop: top }]}>
      <View style={styles.bar}>{handleClose ? <CloseButton handlePress={handleClose} /> : null}</View>
      <FlatList
        data={notes}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text style={styles.sign}>🎉</Text>
            <Text role="heading" style={styles.title}>
              New app update available
            </Text>
            <Text style={styles.subtitle}>What&apos;s New</Text>
            <Divider style={styles.line} />
          </View>
        }
        ListFooterComponent={<Divider />}
        renderItem={({ item: { title, description } }) => (
          <View style={styles.note}>
            <NewFeature />
            <View style={styles.texts}>
              <Text style={styles.noteTitle}>{inTitleCase(title)}</Text>
              <Text style={styles.noteText}>{description ?? ''}</Text>
            </View>
          </View>
        )}
      />
      <BottomActions>
        <PrimaryButton title="Update Now" loading={isBusy} disabled={isBusy} handlePress={handleInstall} />
      </BottomActions>
    </View>
  );
}

/**
 * `line` has to stretch itself, because `head` centres its children and would not widen them.
 */
const styles = StyleSheet.create({
  bar: { height: 52, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 8 },
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  head: { alignItems: 'center' },
  sign: { fontSize: 40, lineHeight: 52 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 8 },
  subtitle: { ...Typography.bodyBigSemiBold, color: Colors.primary, marginTop: 4 },
  line: { alignSelf: 'stretch', marginTop: 24 },
  note: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  texts: { flex: 1 },
  noteTitle: Typography.bodyBigSemiBold,
  noteText: { ...Typography.bodyMedium, color: Colors.textGrey },
});
