import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { AroundNavigator } from '@/components/around.fixture';
import { setMetaIntegration } from '@/features/integrations/public';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { store } from '@/state/store';
import MessagingScreen from '.';

const Stack = createNativeStackNavigator();

test('the customers make way for the messages while the shop is fully connected', async () => {
  backEnd({});
  render(<Stack.Navigator><Stack.Screen name="MESSAGING" component={MessagingScreen} /></Stack.Navigator>, { wrapper: AroundNavigator });
  const connect = (scopes?: string[]) => act(async () => {
    store.dispatch(setMetaIntegration({ scopes }));
    await settled();
  });
  const everyScope = ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'];
  for (const [scopes, hasCustomers] of [[undefined, true], [everyScope, false], [everyScope.slice(1), true]] as const) {
    await connect(scopes && [...scopes]);
    expect(screen.queryByPlaceholderText('Search customers...') !== null).toBe(hasCustomers);
  }
});
