import { useLayoutEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { fetchCode } from '@/platform/lateCode';
import { handleNetworkError } from '@/services/network';
import { Colors } from '@/theme';

export type LazyScreen<Props> = ComponentType<Props> & {
  /** Fetches the code before the screen is shown. Nobody waits for it yet, so nobody hears of a missing connection. */
  load: () => Promise<void>;
};

/**
 * A screen whose code loads when it is first shown: `lazy(() => import('./folder'))`.
 *
 * React's own `lazy` keeps its stand-in on the screen for at least 300 ms, even on a phone, which has all code at hand. This one
 * shows the screen as soon as it can.
 */
export function lazy<Props extends object>(fetch: () => Promise<{ default: ComponentType<Props> }>): LazyScreen<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const load = async (tell = () => {}) => {
    Loaded = (await fetchCode(fetch, tell)).default;
  };

  function Screen(props: Props) {
    // What this screen was drawn with: the code may come between the drawing and the effect.
    const [Shown, show] = useState(() => Loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useLayoutEffect(() => {
      if (!Shown)
        load(() => handleNetworkError()).then(
          () => show(() => Loaded),
          (error: unknown) => setFailure({ error }),
        );
    }, [Shown]);
    if (failure) throw failure.error;
    return Shown ? <Shown {...props} /> : spinner;
  }
  return Object.assign(Screen, { load: () => load() });
}

const spinner = (
  <View style={StyleSheet.absoluteFill}>
    <ActivityIndicator size="large" color={Colors.primary} style={{ flex: 1 }} />
  </View>
);
