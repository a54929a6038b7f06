import { memo, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { onBackButton } from '@/platform/backButton';

interface Layer {
  id: number;
  content: ReactNode;
  /** Whether what lies below can't be reached meanwhile. */
  isModal: boolean;
  onBack?: () => void;
}

let layers: readonly Layer[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  for (const listener of listeners) listener();
}
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => { listeners.delete(listener); };
}

/**
 * Draws its children over the whole app, above every overlay opened before it. Sheets, dialogs, menus and hints stand on it,
 * and not on the platform's own modal, which would hide toasts and banners. The screen's own contexts don't reach inside:
 * a form goes into its sheet, never around it.
 */
export function Overlay({ children, isModal = true, onBack }: { children: ReactNode; isModal?: boolean; onBack?: () => void }) {
  const [id] = useState(() => (lastId += 1));
  useLayoutEffect(() => {
    const layer = { id, content: children, isModal, onBack };
    change(layers.some((other) => other.id === id) ? layers.map((other) => (other.id === id ? layer : other)) : [...layers, layer]);
  }, [id, children, isModal, onBack]);
  useLayoutEffect(() => () => change(layers.filter((layer) => layer.id !== id)), [id]);
  return null;
}

const LayerView = memo(({ layer }: { layer: Layer }) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="box-none" accessibilityViewIsModal={layer.isModal}>{layer.content}</View>
));

/** Holds the app and, above it, its overlays. The back button goes to the topmost one. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const shown = useSyncExternalStore(subscribe, () => layers);
  const below = useRef<View>(null);
  const isCovered = shown.some((layer) => layer.isModal);
  const hasLayers = shown.length > 0;

  useEffect(() => {
    // The keyboard and a screen reader must not reach what a dialog covers.
    if (Platform.OS === 'web' && below.current) (below.current as unknown as HTMLElement).inert = isCovered;
  }, [isCovered]);
  useEffect(() => {
    if (!hasLayers) return undefined;
    return onBackButton(() => {
      const top = layers.findLast((layer) => layer.isModal || layer.onBack);
      top?.onBack?.();
      return top !== undefined;
    });
  }, [hasLayers]);

  return (
    <View style={styles.fill}>
      <View ref={below} style={styles.fill} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}>{children}</View>
      {shown.map((layer) => <LayerView key={layer.id} layer={layer} />)}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
