/*
 * Draws a title, a description and an action line over a gradient, with an optional picture at the
 * right. The outer Pressable takes the tap for all of it, and the arrow and action text are only
 * drawn, with no handler of their own. Presses go through usePressOnce, so a quick second tap
 * doesn't open the same thing twice.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface GradientCardProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  description: ReactNode;
  descriptionStyle?: StyleProp<TextStyle>;
  /** What a tap does; an arrow follows it. */
  action: string;
  /** At the right end, made for a green ground. */
  picture?: ReactNode;
  /** From the left to the right. */
  colors?: readonly [string, string];
  /** Where between 0 and 1 each of them stands. */
  locations?: readonly [number, number];
  handlePress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card on a green ground that offers something: the whole of it is one button. */
export function GradientCard({
  title,
  titleStyle,
  description,
  descriptionStyle,
  action,
  picture,
  colors = [Colors.splash, Colors.primary],
  locations,
  handlePress,
  containerStyle,
}: GradientCardProps) {
  // If the handler does return a promise, the card stays locked until it settles.
  const press = usePressOnce(handlePress);
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.card, pressed && styles.pressed, containerStyle]}>
      <LinearGradient colors={colors} locations={locations} start={left} end={right} style={styles.ground}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, titleStyle]}>
            {title}
          </Text>
          <Text numberOfLines={3} style={[styles.description, descriptionStyle]}>
            {description}
          </Text>
          <View style={styles.action}>
            <Text numberOfLines={1} style={styles.actionText}>
              {action}
            </Text>
            <Icon name="arrow-right" size={14} color={Colors.white} />
          </View>
        </View>
        {picture}
      </LinearGradient>
    </Pressable>
  );
}

/**
 * Both points lie at half height, so the colours change only from side to side. The component
 * reads them when it draws, by which time the module has run to its end.
 */
const [left, right] = [
  { x: 0, y: 0.5 },
  { x: 1, y: 0.5 },
];

/**
 * The height is fixed, which is why the texts are cut to a number of lines: 23 for the title,
 * three times 17 for the description and 8 of margin leave 38 of the 120 for the action. The
 * hidden overflow rounds the gradient's corners with the card's. The description appends "cc" to
 * the white for an opacity of 80%, so that colour must stay a six-digit hex value.
 */
const styles = StyleSheet.create({
  card: { height: 120, borderRadius: 8, overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  ground: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2, paddingLeft: 16, paddingRight: 6 },
  texts: { flex: 1 },
  title: { ...Typography.bodyBigSemiBold, lineHeight: 23, color: Colors.white },
  description: { ...Typography.bodySmall, lineHeight: 17, color: `${Colors.white}cc` },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  actionText: { ...Typography.bodyMediumSemiBold, color: Colors.white, flexShrink: 1 },
});
