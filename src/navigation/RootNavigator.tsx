import { useQuery } from '@tanstack/react-query';
import { NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { internalAPIResource } from '@/services/rest';
import { Layout } from '@/theme';
import { navigationRef } from './core/navigate';

/** Stands here until the navigators do. */
function Placeholder() {
  const { data } = useQuery({ queryKey: ['countries'], queryFn: () => internalAPIResource().get<{ name: string }[]>('country/all') });
  return <View style={[Layout.screen, Layout.section]}>{data?.map(({ name }) => <Text key={name}>{name}</Text>)}</View>;
}

export function RootNavigator() {
  return <NavigationContainer ref={navigationRef}><Placeholder /></NavigationContainer>;
}
