import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

export interface TagLabelProps {
  text?: string;
  /** Of the text; without a `backgroundColor`, a fifth of it also fills the label. */
  color?: string;
  backgroundColor?: string;
  dense?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A pill of one line. */
export function TagLabel({ text, color, backgroundColor, dense = false, textStyle, containerStyle }: TagLabelProps) {
  return (
    <View style={[styles.box, containerStyle, styles.withoutFill, dense && styles.dense]}>
      {/* The fill is a layer of its own, so that any way to write a colour can be thinned. */}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: backgroundColor ?? color }, !backgroundColor && styles.thin]} />
      <Text numberOfLines={1} style={[styles.text, dense && Typography.bodySmallMedium, textStyle, color ? { color } : null]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    overflow: 'hidden',
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 16,
  },
  withoutFill: { backgroundColor: 'transparent' },
  // Each side by itself, which wins however the caller wrote its own padding.
  dense: { paddingTop: 2, paddingBottom: 2, paddingLeft: 6, paddingRight: 6 },
  thin: { opacity: 0.2 },
  text: { ...Typography.bodyMediumMedium, color: Colors.primaryLight },
});
