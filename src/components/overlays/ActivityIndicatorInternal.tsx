import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Shadows, Typography } from '@/theme';

interface ActivityIndicatorInternalProps {
  isVisible?: boolean;
  loadingText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Covers its parent while something runs, and keeps touches from it. */
export function ActivityIndicatorInternal({ isVisible = false, loadingText = '', containerStyle, textStyle }: ActivityIndicatorInternalProps) {
  if (!isVisible) return null;
  return (
    <View style={[styles.cover, containerStyle]} aria-busy aria-live="polite">
      <View style={styles.plate}>
        <ActivityIndicator size="large" color={Colors.primary} />
        {loadingText ? <Text style={[styles.text, textStyle]}>{loadingText}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    zIndex: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.grey2_opaque,
  },
  // Keeps the text readable over whatever the screen shows.
  plate: { maxWidth: '80%', padding: 20, borderRadius: 8, alignItems: 'center', backgroundColor: Colors.white, boxShadow: Shadows.floating },
  text: { ...Typography.bodyBig, color: Colors.primary, textAlign: 'center', marginTop: 8 },
});
