import { useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebFrameRef {
  /** Hands a text to the page, which gets it as a "message" event. */
  send: (text: string) => void;
}

export interface WebFrameProps {
  ref?: Ref<WebFrameRef>;
  /** A page given as HTML stays where it is: its links lead nowhere. */
  source: { uri: string } | { html: string };
  /** Gets each text that the page posts, with the origin that it came from: "null" for a page given as HTML. */
  onMessage?: (text: string, origin: string) => void;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls the page. */
  title?: string;
  /** Android draws some pages wrong, or crashes, with the help of its graphics chip. */
  androidLayerType?: 'none' | 'software' | 'hardware';
}

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? 'null';

/** A web page inside the app. It speaks to the app by `window.ReactNativeWebView.postMessage(text)`. */
export function WebFrame({ ref, source, onMessage, style, title, androidLayerType }: WebFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ send: (text) => view.current?.postMessage(text) }), []);
  const staying = 'html' in source && {
    originWhitelist: ['*'],
    // The app's own texts never follow the phone's font size.
    textZoom: 100,
    onShouldStartLoadWithRequest: ({ url }: { url: string }) => url.startsWith('about:'),
  };
  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      accessibilityLabel={title}
      androidLayerType={androidLayerType}
      nestedScrollEnabled
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, originOf(nativeEvent.url))}
      {...staying}
    />
  );
}
