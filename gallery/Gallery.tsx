/*
 * Draws one component example at a time, picked by the address after the # in the URL, or a list
 * of links when there is none. The example files beside it are gathered by the bundler and
 * flattened into addresses of folder, component and variant. App follows the hash and hands the
 * address to Example, which looks the variant up, calls it with a logger and prints the logged
 * calls below it. The providers and hosts around the page stay mounted while examples change.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from '@/components/feedback/AlertHost';
import { BannerHost } from '@/components/feedback/BannerHost';
import { ToastHost } from '@/components/feedback/ToastHost';
import { OverlayHost } from '@/components/overlays/Overlay';
import { Text } from '@/components/text/Text';
import { loadFonts } from '@/platform/fonts';
import { queryCache } from '@/services/queryCache';
import { store } from '@/state/store';
import { Colors, Typography } from '@/theme';
import type { Examples, Log } from './examples';

declare const require: { context: (folder: string, deep: boolean, names: RegExp) => { keys: () => string[]; (key: string): { examples: Examples } } };
const files = require.context('.', false, /\.examples\.tsx$/);
/**
 * './account.examples.tsx' becomes 'account', so its Avatar variant gets the address
 * 'account/Avatar/without a picture'.
 */
const folders = Object.fromEntries(files.keys().map((key) => [key.replace(/^\.\/|\.examples\.tsx$/g, ''), files(key).examples]));
const addresses = Object.entries(folders).flatMap(([folder, components]) =>
  Object.entries(components).flatMap(([component, variants]) => Object.keys(variants).map((variant) => `${folder}/${component}/${variant}`)),
);
// The script that takes the pictures reads them from here.
(globalThis as { galleryAddresses?: string[] }).galleryAddresses = addresses;

const currentAddress = () => decodeURIComponent(window.location.hash.slice(1));

function Example({ address }: { address: string }) {
  const [lines, setLines] = useState<string[]>([]);
  // Stays the same function for the life of the Example, so examples can list it as a hook
  // dependency. That is why setLines takes a function: the lines of the first render would be out
  // of date.
  const log = useCallback<Log>(
    (name) =>
      (...args) => {
        // An event is not written out, as it can hold circular references, on which JSON.stringify
        // throws. The check for null must come before 'in', which would throw on it.
        const shown = args.map((value) => (typeof value === 'object' && value && 'nativeEvent' in value ? 'event' : JSON.stringify(value)));
        setLines((before) => [...before, `${name}(${shown.join(', ')})`]);
      },
    [],
  );
  // Names must hold no slash, as just the first three parts count.
  const [folder = '', component = '', variant = ''] = address.split('/');
  const draw = folders[folder]?.[component]?.[variant];
  return (
    <View style={styles.fill}>
      <View style={styles.stage}>{draw ? draw(log) : <Text>No such example</Text>}</View>
      {lines.length > 0 ? (
        <View style={styles.log} role="log">
          {lines.map((line, index) => (
            <Text key={index} style={Typography.bodySmall}>
              {line}
            </Text>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const List = () => (
  <ScrollView contentContainerStyle={styles.list}>
    {addresses.map((address) => (
      <a key={address} href={`#${address}`}>
        <Text style={styles.link}>{address}</Text>
      </a>
    ))}
  </ScrollView>
);

export function App() {
  const [address, setAddress] = useState(currentAddress);
  useEffect(() => {
    loadFonts();
    window.addEventListener('hashchange', () => setAddress(currentAddress()));
  }, []);
  // The key remounts Example for a new address, which empties its log and resets the example's
  // state.
  const page: ReactNode = address ? <Example key={address} address={address} /> : <List />;
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryCache}>
        <Provider store={store}>
          <OverlayHost>
            {page}
            <AlertHost />
          </OverlayHost>
          <BannerHost />
          <ToastHost />
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.white },
  stage: { flex: 1 },
  log: { padding: 8, backgroundColor: Colors.greyLighter },
  list: { padding: 16 },
  link: { color: Colors.linkBlue },
});
