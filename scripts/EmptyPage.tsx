/*
 * Draws one line of text inside the navigation, store and query providers that an app of this kind
 * sets up. The bench script loads it beside the app and gives the app's cold start as a multiple
 * of this one's. Whatever is added here makes that yardstick slower and the app look better.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

/** What the app is measured against: the libraries that it can't start without, and one line of text. */
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const cache = new QueryClient();
const runner = createSagaMiddleware();
/**
 * The reducer hands back its state unchanged, so the store works but holds nothing.
 */
const store = legacy_createStore((state: object = {}) => state, applyMiddleware(runner));
// The saga ends at once. It must be run after the store is created, since the middleware can't run
// one before it is attached.
runner.run(function* wait() {});

/**
 * The circle is there so that the SVG library is really drawn with, not just loaded.
 */
const Line = () => (
  <>
    <Svg width={10} height={10}>
      <Circle r={5} />
    </Svg>
    <Text>An empty page</Text>
  </>
);
const Main = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="Line" component={Line} />
  </Tabs.Navigator>
);

/**
 * The navigators must stay inside NavigationContainer, without which they throw.
 */
export function App() {
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={cache}>
        <Provider store={store}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Main" component={Main} />
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}
