import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from '@/components/feedback/AlertHost';
import { BannerHost } from '@/components/feedback/BannerHost';
import { ToastHost } from '@/components/feedback/ToastHost';
import { countSeenOverlays, OverlayHost, topOverlay } from '@/components/overlays/Overlay';
import { navigationRef } from '@/navigation/core/navigate';
import { RootNavigator } from '@/navigation/RootNavigator';
import { ErrorBoundary } from '@/navigation/shell/ErrorBoundary';
import { NativeUpdate } from '@/navigation/shell/NativeUpdate';
import { SDKProvider } from '@/navigation/shell/SDKProvider';
import { spareTaps } from '@/navigation/shell/spareTaps';
import { RestForFrozen } from '@/platform/Freeze';
import { useFontsLoaded } from '@/platform/fonts';
import { GestureRoot } from '@/platform/GestureRoot';
import { googleSignIn } from '@/platform/outside/googleSignIn';
import { sessionRecording } from '@/platform/outside/uxCam';
import { windowMetrics } from '@/platform/windowMetrics';
import { queryCache } from '@/services/queryCache';
import { store } from '@/state/store';
import { useIsDrawn } from '@/utils/hooks';
import { start } from './start';

/** The way to the first screen's code. */
export const firstScreen = start();

/** The screen, and what lies over it. */
const inFront = () => [navigationRef.isReady() && navigationRef.getCurrentRoute()?.key, topOverlay(), countSeenOverlays()].join(' ');
const isSpareTap = spareTaps(inFront);

/** Banners lie outside the store and the error boundary: they can speak of a failure of either. */
export function App() {
  const isFontLoaded = useFontsLoaded();
  // Both once more when the fonts have come: only then is there something to record.
  useEffect(() => {
    googleSignIn.configure();
    sessionRecording.start();
  }, [isFontLoaded]);
  // The screen shows first, and what may speak above it right after: drawn as a whole it would show later.
  const isWhole = useIsDrawn();
  return (
    // Without the metrics nothing is drawn until the phone has answered a first, empty drawing.
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <GestureRoot isIgnored={isSpareTap}>
        <NativeUpdate isFontLoaded={isFontLoaded}>
          <QueryClientProvider client={queryCache}>
            <Provider store={store}>
              {/* What fails in a sheet or dialog fails in their host, above the screens. */}
              <ErrorBoundary>
                <OverlayHost>
                  <ErrorBoundary>
                    <SDKProvider>
                      <View style={styles.fill}>
                        <RootNavigator />
                      </View>
                    </SDKProvider>
                  </ErrorBoundary>
                </OverlayHost>
              </ErrorBoundary>
              {isWhole ? (
                <>
                  <ToastHost />
                  <AlertHost />
                </>
              ) : null}
            </Provider>
          </QueryClientProvider>
          {isWhole ? <BannerHost /> : null}
          <RestForFrozen />
        </NativeUpdate>
      </GestureRoot>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
