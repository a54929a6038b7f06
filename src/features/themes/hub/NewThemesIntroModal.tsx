/*
 * Shows a bottom sheet that announces new themes. The parent opens it through the ref, and closing
 * it records the announcement as viewed.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeWall } from '@/assets/pictures/ThemeWall';
import { useAppFlags } from '@/components/account/useAppFlags';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors } from '@/theme';

/**
 * Only recorded here, never checked: whether the sheet should open at all is up to whoever holds
 * the ref.
 */
const FLAG = 'new_themes_modal';

/** Tells of themes that are new. Whoever has closed it has seen it. */
export function NewThemesIntroModal({ ref }: { ref: Ref<SheetRef> }) {
  const { processViewedFlag } = useAppFlags();
  return (
    <BottomModal ref={ref} title="New Themes Are Here" hasAutoHeight hasFooter={false} handleModalClose={() => processViewedFlag(FLAG)}>
      <View style={styles.picture}>
        <ThemeWall width="100%" height={180} />
      </View>
      <Text>Give your website a new look. Your own themes are under “My Themes”, those that you can get under “More Themes”.</Text>
    </BottomModal>
  );
}

/**
 * Hiding the overflow cuts the picture off at the rounded corners, which it would otherwise cover.
 */
const styles = StyleSheet.create({
  picture: { marginBottom: 16, borderWidth: 1, borderColor: Colors.greyLightDark, borderRadius: 16, overflow: 'hidden' },
});
