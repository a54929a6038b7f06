import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import type { Look } from '../logic/statusLook';

/** The domain that a screen is about. */
export const DomainBanner = ({ name, look: { color, ground } }: { name: string; look: Look }) => (
  <View style={[styles.box, { backgroundColor: ground }]}>
    <Icon name="globe" size={20} color={color} />
    <Text style={[styles.name, { color }]}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, padding: 14, borderRadius: 6 },
  name: { ...Typography.bodyBigSemiBold, flexShrink: 1 },
});
