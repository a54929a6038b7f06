import { Suspense, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

const spinner = <View style={StyleSheet.absoluteFill}><ActivityIndicator size="large" color={Colors.primary} style={{ flex: 1 }} /></View>;

/** Around each screen: its code loads when it is first opened. */
export const LoadingScreen = ({ children }: { children: ReactElement }) => <Suspense fallback={spinner}>{children}</Suspense>;
