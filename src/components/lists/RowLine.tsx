import { StyleSheet } from 'react-native';
import { Divider } from '@/components/display/Divider';

/**
 * The line between two rows. It lies on the lower edge of the upper one and takes no room: a row is as high with it as without, when it becomes
 * the last one or another follows it. The list would learn of the difference too late, and lay the next row over the line.
 */
export const RowLine = () => <Divider style={styles.line} />;

const styles = StyleSheet.create({ line: { position: 'absolute', right: 16, bottom: 0, left: 16 } });
