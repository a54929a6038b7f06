import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Colors, Shadows } from '@/theme';

interface GlyphDiscProps {
  name: IconName;
  size: number;
  /** Of the disc; the glyph on it is white. */
  color: string;
}

/** A round sign that can be made out on any picture. */
export const GlyphDisc = ({ name, size, color }: GlyphDiscProps) => (
  <View style={[styles.disc, { width: size, height: size, backgroundColor: color }]}>
    <Icon name={name} size={size * 0.6} color={Colors.white} strokeWidth={2.5} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 99, boxShadow: Shadows.low },
});
