import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface UploadFaceProps {
  icon: ReactNode;
  title?: string;
  subtitle?: string;
  /** Gives it a ground of its own, to be read on any picture. */
  isOnPicture?: boolean;
  titleStyle?: StyleProp<TextStyle>;
}

/** The icon and texts that ask for a picture. */
export const UploadFace = ({ icon, title, subtitle, isOnPicture = false, titleStyle }: UploadFaceProps) => (
  <View style={[styles.face, isOnPicture && styles.ground]}>
    {icon}
    {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
    {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
  </View>
);

const text = { color: Colors.primary, textAlign: 'center' } as const;
const styles = StyleSheet.create({
  face: { alignItems: 'center' },
  ground: { backgroundColor: 'rgba(255, 255, 255, 0.9)', borderRadius: 8, paddingVertical: 6, paddingHorizontal: 12 },
  title: { ...Typography.bodySmallSemiBold, ...text },
  subtitle: { ...Typography.bodySmall, ...text },
});
