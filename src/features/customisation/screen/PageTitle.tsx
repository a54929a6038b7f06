/*
 * One heading for the form and for the time before it, so the title looks the same in both.
 */
import { StyleSheet } from 'react-native';
import { ScreenTitle } from '@/components/text/ScreenTitle';
import { Typography } from '@/theme';

export const PageTitle = () => <ScreenTitle title="Store Customization" titleStyle={styles.title} containerStyle={styles.box} />;

const styles = StyleSheet.create({ box: { marginBottom: 16 }, title: { ...Typography.header1, textAlign: 'left' } });
