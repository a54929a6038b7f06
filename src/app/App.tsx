import { QueryClientProvider } from '@tanstack/react-query';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PaperIcon } from '@/components/icons/PaperIcon';
import { RootNavigator } from '@/navigation/RootNavigator';
import { GestureRoot } from '@/platform/GestureRoot';
import { queryCache } from '@/services/queryCache';
import { store } from '@/state/store';
import { Typography } from '@/theme';

const controls = { icon: PaperIcon };

export default function App() {
  return (
    <SafeAreaProvider>
      <GestureRoot style={{ flex: 1 }}>
        <QueryClientProvider client={queryCache}>
          <Provider store={store}>
            <PaperProvider theme={Typography.paperTheme as never} settings={controls}>
              <RootNavigator />
            </PaperProvider>
          </Provider>
        </QueryClientProvider>
      </GestureRoot>
    </SafeAreaProvider>
  );
}
