/*
 * Draws a bottom bar from what the tab navigator hands it: one button per route, in the order of
 * the routes, with icon and label from the options of its screen. A press goes back to the
 * navigator, first as an event and then, if nothing speaks against it, as a navigation. Where the
 * walk has a hint for a route, the same button is wrapped in a tooltip, which the hint's own ref
 * opens and closes.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, View } from 'react-native';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { TabBarLabel, tabBarGround } from './tabs';
import { useTabHints } from './useTabHints';

/** The lit place of a hint reaches above its tab, but not to the sides: the names of the next tabs begin there. */
const hintSettings = { frame: { top: -8, height: 8 } };

/** The owner's bottom bar, with the hints of the first walk through the app. */
export function CustomTabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const hintOf = useTabHints();
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom || 12 }]}>
      <View style={styles.row}>
        {state.routes.map((route, index) => {
          // The defaults build on each other: without a title the route's name is used, and
          // without a label the title. A label may thus be a text or a function, and both are
          // handled below.
          const { title = route.name, tabBarLabel = title, tabBarIcon } = descriptors[route.key]!.options;
          const focused = state.index === index;
          const press = () => {
            // Sent for the focused tab too, so that listeners hear of that press as well. It has
            // to come before the navigation, since a listener may call preventDefault to stop it.
            const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
            if (!focused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
          };
          const button = (
            <Pressable
              role="button"
              aria-label={title}
              aria-selected={focused}
              onPress={press}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            >
              {tabBarIcon?.({ focused, color: '', size: 24 })}
              {typeof tabBarLabel === 'string' ? (
                <TabBarLabel label={tabBarLabel} focused={focused} />
              ) : (
                tabBarLabel({ focused, color: '', position: 'below-icon', children: title })
              )}
            </Pressable>
          );
          const hint = hintOf(route.name);
          return (
            <View key={route.key} style={styles.tab}>
              {hint ? (
                <WalkthroughTooltip {...hint} position="top" tooltipProps={hintSettings}>
                  {button}
                </WalkthroughTooltip>
              ) : (
                button
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The row grows with the bar up to a width of 500; beyond that the bar's alignItems keeps it in
 * the middle.
 */
const styles = StyleSheet.create({
  bar: { ...tabBarGround, alignItems: 'center', paddingTop: 12 },
  row: { flexDirection: 'row', width: '100%', maxWidth: 500 },
  tab: { flex: 1 },
  button: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  pressed: { opacity: 0.8 },
});
