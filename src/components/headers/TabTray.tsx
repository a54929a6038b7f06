import { Platform, Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Shadows, Typography } from '@/theme';

export interface TabEntry {
  title: string;
  /** With two tabs only a tap on the selected one calls it. */
  onPress?: () => void;
  onLongPress?: () => void;
  /** False: a tap calls `onPress` and the selection stays. Two tabs always switch. */
  performDefault?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export interface TabTrayStyles {
  /** What the tray shows while it is pressed: the first on Android, the second elsewhere. */
  ripplecolor?: string;
  underlayColor?: string;
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabCardStyle?: StyleProp<ViewStyle>;
  tabActiveCardStyle?: StyleProp<ViewStyle>;
  tabEntryContainerStyle?: StyleProp<ViewStyle>;
  tabEntryTitleStyle?: StyleProp<TextStyle>;
  tabEntryTextActive?: StyleProp<TextStyle>;
}

interface TabTrayProps extends TabTrayStyles {
  entries: TabEntry[];
  selected: number;
  select: (index: number) => void;
  /** The width that it may take. */
  room: number;
}

/** The space on each side of a title: as much of the full 24 as all of them leave. A letter is hardly wider than 8.5 points. */
function spaceBeside(entries: TabEntry[], room: number) {
  const titles = entries.reduce((width, { title }) => width + 8.5 * title.length, 8);
  return Math.max(8, Math.min(24, Math.floor((room - titles) / entries.length / 2)));
}

/** The tabs side by side; the selected one is a raised card. A tap beside them selects the first, or of two the other one. */
export function TabTray({
  entries,
  selected,
  select,
  room,
  ripplecolor = Colors.primaryDarkLight,
  underlayColor = Colors.primaryDarkLight,
  ...look
}: TabTrayProps) {
  const paddingHorizontal = spaceBeside(entries, room);
  const isPair = entries.length === 2;
  const pressColor = Platform.OS === 'android' ? ripplecolor : underlayColor;
  return (
    <Pressable
      testID="tray"
      accessible={false}
      tabIndex={-1}
      onPress={() => select(isPair && selected !== 1 ? 1 : 0)}
      style={[styles.tray, look.tabContainerStyle]}
    >
      {({ pressed }) => (
        <>
          {pressed ? <View style={[styles.press, { backgroundColor: pressColor }]} /> : null}
          <View role="tablist" style={styles.list}>
            {entries.map((entry, index) => {
              const isSelected = index === selected;
              const onlySwitches = isPair && !isSelected;
              const press = () => {
                if (isPair || entry.performDefault !== false) select(index);
                if (!onlySwitches) entry.onPress?.();
              };
              return (
                <View key={index} style={[styles.card, look.tabCardStyle, isSelected && [styles.activeCard, look.tabActiveCardStyle]]}>
                  <Pressable
                    role="tab"
                    aria-selected={isSelected}
                    onPress={press}
                    onLongPress={onlySwitches ? undefined : entry.onLongPress}
                    style={({ pressed: isPressed }) => [
                      styles.entry,
                      { paddingHorizontal },
                      isPressed && styles.pressedEntry,
                      look.tabEntryContainerStyle,
                      entry.containerStyle,
                    ]}
                  >
                    <Text
                      numberOfLines={1}
                      style={[styles.title, look.tabEntryTitleStyle, entry.titleStyle, isSelected && [styles.activeTitle, look.tabEntryTextActive]]}
                    >
                      {entry.title}
                    </Text>
                  </Pressable>
                </View>
              );
            })}
          </View>
        </>
      )}
    </Pressable>
  );
}

const RADIUS = 7;

const styles = StyleSheet.create({
  // The tray is the theme's `primaryDarkLight` at 10 %.
  tray: { maxWidth: '100%', padding: 4, borderRadius: RADIUS, backgroundColor: 'rgba(9, 129, 74, 0.1)' },
  press: { ...(StyleSheet.absoluteFill as object), borderRadius: RADIUS, opacity: 0.2 },
  list: { flexDirection: 'row' },
  card: { flexShrink: 1, borderRadius: RADIUS },
  activeCard: { backgroundColor: Colors.white, boxShadow: Shadows.low },
  entry: { minHeight: 44, justifyContent: 'center', paddingVertical: 9, borderRadius: RADIUS },
  pressedEntry: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  title: { ...Typography.bodyBig, textAlign: 'center' },
  activeTitle: { ...Typography.bodyBigSemiBold, color: Colors.primary },
});
