import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

/** The owner's bottom bar. */
export function CustomTabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom || 12 }]}>
      <View style={styles.row} role="tablist">
        {state.routes.map((route, index) => {
          const { options } = descriptors[route.key]!;
          const focused = state.index === index;
          const press = () => {
            const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
            if (!focused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
          };
          const label = typeof options.tabBarLabel === 'function'
            ? options.tabBarLabel({ focused, color: '', position: 'below-icon', children: options.title ?? route.name })
            : null;
          return (
            <Pressable
              key={route.key}
              role="button"
              aria-label={options.title}
              aria-selected={focused}
              onPress={press}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            >
              {options.tabBarIcon?.({ focused, color: '', size: 24 })}
              {label}
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingTop: 12, backgroundColor: Colors.white, boxShadow: '0 -2px 10px rgba(13, 24, 33, 0.06)' },
  row: { flexDirection: 'row', width: '100%', maxWidth: 500 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  pressed: { opacity: 0.8 },
});
