/*
 * Draws one row of the menu and does what its entry asks for: open a route, run an action or open
 * a link outside the app. The press goes through `usePressOnce` to `follow`, which picks by the
 * entry's `type`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { openRoute } from '@/navigation/core/navigate';
import { openExternally } from '@/platform/browser';
import { Colors, Typography } from '@/theme';
import type { MoreMenuEntry } from './types';

/**
 * Whatever is neither 'nav' nor 'action' is taken for a link, so a new type needs a branch of its
 * own before the last line. The result of the call is passed back to `usePressOnce`.
 */
function follow(entry: MoreMenuEntry): unknown {
  if (entry.type === 'nav') return openRoute(entry.route);
  return entry.type === 'action' ? entry.action() : openExternally(entry.link);
}

/** A row of the More menu. */
export function MoreListItem(entry: MoreMenuEntry) {
  const press = usePressOnce(() => follow(entry));
  return (
    <Pressable
      role={entry.type === 'action' ? 'button' : 'link'}
      onPress={press}
      android_ripple={{ color: Colors.grey8 }}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={entry.icon} size={24} color={Colors.primary} />
      <Text style={styles.text}>{entry.text}</Text>
      <Icon name="chevron-right" size={15} strokeWidth={3} color={Colors.grey1} />
    </Pressable>
  );
}

/**
 * The text's `flex: 1` takes the width left between the icons, which keeps the chevron at the
 * right edge.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16, paddingVertical: 12 },
  pressed: { backgroundColor: Colors.greyLight },
  text: { ...Typography.bodyBig, flex: 1 },
});
