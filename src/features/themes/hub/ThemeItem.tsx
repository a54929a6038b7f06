/*
 * Draws one tile of the grid: picture, name and badge. The raw record goes through `readTheme`
 * before anything is shown, and `type` decides both the badge and the preview that a tap leads to.
 * A placeholder covers the picture until it reports that it has settled.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { readTheme } from '../logic/readTheme';
import type { StorefrontTheme } from '../types';

interface ThemeItemProps {
  item: StorefrontTheme;
  type: 'MyThemes' | 'MoreThemes';
}

/**
 * Shared by the picture and its placeholder, so the tile keeps its height when one gives way to
 * the other.
 */
const HEIGHT = 200;

/** A theme among others; a tap opens it. */
export function ThemeItem({ item, type }: ThemeItemProps) {
  // Goes from false to true once and never back. A theme without a picture skips the placeholder,
  // as there is nothing to wait for.
  const [isSettled, setSettled] = useState(false);
  const { id, name, picture, isActive } = readTheme(item);
  const isOwn = type === 'MyThemes';
  // A record without an id can't be opened, so the tap does nothing. The shop's own theme travels
  // along as the raw `item`, which lets its preview read the purchase flags before its own query
  // has answered; the other preview gets the id alone.
  const open = usePressOnce(() => {
    if (id === undefined) return;
    if (isOwn) navigateToRoute('MY_THEME_PREVIEW', { id, item });
    else navigateToRoute('MORE_THEME_PREVIEW', { id });
  });
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.tile, pressed && styles.pressed]}>
      <RemotePicture
        uri={picture}
        contentPosition="top"
        handleSettled={() => setSettled(true)}
        sign={isSettled || !picture ? undefined : <SkeletonItem width="100%" height={HEIGHT} />}
        style={styles.picture}
      />
      <View style={styles.line}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{isOwn && isActive ? 'Active' : 'New'}</Text>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `flexShrink` with `minWidth: 0` makes a long name wrap within its two lines instead of pushing
 * the badge out of the tile.
 */
const styles = StyleSheet.create({
  tile: { flex: 1 },
  pressed: { opacity: 0.7 },
  picture: { height: HEIGHT, borderWidth: 1, borderRadius: 6, borderColor: Colors.smokedGrey2 },
  line: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 6, marginTop: 8 },
  name: { ...Typography.bodyMediumMedium, flexShrink: 1, minWidth: 0, textTransform: 'capitalize' },
  badge: { paddingHorizontal: 8, borderRadius: 20, backgroundColor: Colors.primary },
  badgeText: { ...Typography.bodyExtraSmallMedium, color: Colors.white },
});
