import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebFrameProps } from './WebFrame';

/** In a browser the page stands in a frame and posts to `window.parent`. Messages count only from the frame's own window. */
export function WebFrame({ ref, source, onMessage, style, title }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const newest = useRef(onMessage);
  useEffect(() => {
    newest.current = onMessage;
  });
  useImperativeHandle(ref, () => ({ send: (text) => frame.current?.contentWindow?.postMessage(text, '*') }), []);
  // Before the page can speak.
  useLayoutEffect(() => {
    const listen = ({ source: sender, data, origin }: MessageEvent) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') newest.current?.(data, origin);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return (
    <View style={[styles.box, style]}>
      {'uri' in source ? (
        <iframe ref={frame} title={title ?? 'Page'} src={source.uri} style={fill} />
      ) : (
        // Without an origin of its own, the page reaches nothing of the app.
        <iframe ref={frame} title={title ?? 'Page'} srcDoc={source.html} sandbox="allow-scripts" style={fill} />
      )}
    </View>
  );
}

const fill = { flex: 1, width: '100%', height: '100%', border: 0 };
const styles = StyleSheet.create({ box: { flex: 1 } });
