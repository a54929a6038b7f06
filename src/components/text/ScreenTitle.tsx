/*
 * Draws a centred heading and leaves the space around it to the caller.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Typography } from '@/theme';
import { Text } from './Text';

interface ScreenTitleProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const ScreenTitle = ({ title = '', titleStyle, containerStyle }: ScreenTitleProps) => (
  <View style={containerStyle}>
    <Text role="heading" style={[styles.title, titleStyle]}>
      {title}
    </Text>
  </View>
);

/**
 * Size and line height follow the spread, so they replace the theme's; `titleStyle` comes later
 * still and can replace them again.
 */
const styles = StyleSheet.create({ title: { ...Typography.header, fontSize: 32, lineHeight: 38, textAlign: 'center' } });
