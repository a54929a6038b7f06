import { memo, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { onBackButton } from '@/platform/backButton';
import { answerSpaceBar, keepFocus, keepFocusAtPress, moveFocusInto, setReachable } from '@/platform/focus';
import { showToast } from '@/services/feedback';
import { watchable } from '@/utils/watchable';
import { Boundary } from '../feedback/Boundary';
import { OverlayOnScreen, useIsOnScreen } from './useIsOnScreen';

interface Layer {
  id: number;
  content: ReactNode;
  /** Whether what lies below can't be reached meanwhile. */
  isModal: boolean;
  /** False on its way out, and while its screen is covered by another. */
  isOpen: boolean;
  isHidden: boolean;
  staysOnTop: boolean;
  onBack?: () => void;
}

const { get: layers, set: change, subscribe } = watchable<readonly Layer[]>([]);
let lastId = 0;

/** An overlay that can't be drawn would only bar the way to the screen beneath it. */
function dropFailed(failed: Layer) {
  change(layers().filter((layer) => layer.id !== failed.id));
  failed.onBack?.();
  showToast('Something went wrong');
}

/** What the merchant has in front of the screen: it changes with every sheet and dialog that opens or closes. */
export const topOverlay = () => layers().findLast(({ isModal, isOpen }) => isModal && isOpen)?.id;

/** How many sheets and dialogs can be seen, with those on their way out. */
export const countSeenOverlays = () => layers().filter(({ isModal, isHidden }) => isModal && !isHidden).length;

interface OverlayProps {
  children: ReactNode;
  isModal?: boolean;
  /** False while it fades away: it is still drawn, but takes no touch, key or back button any more. */
  isOpen?: boolean;
  /** Also above what opens after it: a question that the merchant has to answer first. */
  staysOnTop?: boolean;
  onBack?: () => void;
}

/**
 * Draws its children over the whole app, above every overlay opened before it. Sheets, dialogs, menus and hints stand on it,
 * and not on the platform's own modal, which would hide toasts and banners. It is put away while its screen is covered by
 * another one. The screen's own contexts don't reach inside: a form goes into its sheet, never around it.
 */
export function Overlay({ children, isModal = true, isOpen = true, staysOnTop = false, onBack }: OverlayProps) {
  const [id] = useState(() => (lastId += 1));
  const isOnScreen = useIsOnScreen();
  useLayoutEffect(() => (isModal && isOpen ? keepFocus() : undefined), [isModal, isOpen]);
  useLayoutEffect(() => {
    const layer = { id, content: children, isModal, isOpen: isOpen && isOnScreen, isHidden: !isOnScreen, staysOnTop, onBack };
    const next = layers().some((other) => other.id === id) ? layers().map((other) => (other.id === id ? layer : other)) : [...layers(), layer];
    change(next.sort((one, other) => Number(one.staysOnTop) - Number(other.staysOnTop)));
  }, [id, children, isModal, isOpen, isOnScreen, staysOnTop, onBack]);
  // Not with the layout, which also goes while the screen is frozen: what was typed into a sheet would go with it.
  useEffect(() => () => change(layers().filter((layer) => layer.id !== id)), [id]);
  return null;
}

/** The app itself or one layer above it. */
function Level({
  isReachable,
  takesFocus = false,
  style,
  children,
}: {
  isReachable: boolean;
  takesFocus?: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const view = useRef<View>(null);
  useLayoutEffect(() => setReachable(view.current, isReachable), [isReachable]);
  useLayoutEffect(() => {
    if (takesFocus) moveFocusInto(view.current);
  }, [takesFocus]);
  return (
    <View
      ref={view}
      style={style}
      pointerEvents={isReachable ? 'box-none' : 'none'}
      importantForAccessibility={isReachable ? 'auto' : 'no-hide-descendants'}
      accessibilityElementsHidden={!isReachable}
    >
      {children}
    </View>
  );
}

const LayerView = memo(({ layer, isReachable }: { layer: Layer; isReachable: boolean }) => (
  <Level isReachable={isReachable} takesFocus={layer.isModal && layer.isOpen} style={[StyleSheet.absoluteFill, layer.isHidden && styles.hidden]}>
    <OverlayOnScreen value={!layer.isHidden}>
      <Boundary handleFailure={() => dropFailed(layer)} renderFailure={() => null}>
        {layer.content}
      </Boundary>
    </OverlayOnScreen>
  </Level>
));

/** Holds the app and, above it, its overlays. The back button goes to the topmost one. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const shown = useSyncExternalStore(subscribe, layers);
  const topModal = shown.findLastIndex((layer) => layer.isModal && layer.isOpen);
  // An alert answers until it has faded away: the second of two hasty presses would leave the screen beneath it.
  const answersBack = (layer: Layer) => layer.staysOnTop || (layer.isOpen && (layer.isModal || layer.onBack !== undefined));
  const topId = shown.findLast(answersBack)?.id;

  useEffect(answerSpaceBar, []);
  useEffect(keepFocusAtPress, []);
  useEffect(() => {
    if (topId === undefined) return undefined;
    return onBackButton(() => {
      const top = layers().findLast(answersBack);
      top?.onBack?.();
      return top !== undefined;
    });
  }, [topId]);

  return (
    <View style={styles.fill}>
      <Level isReachable={topModal < 0} style={styles.fill}>
        {children}
      </Level>
      {shown.map((layer, index) => (
        <LayerView key={layer.id} layer={layer} isReachable={layer.isOpen && index >= topModal} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
