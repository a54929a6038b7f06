import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';
import { Overlay } from './Overlay';
import { usePresence } from './usePresence';
import { WalkthroughBubble, type BubbleContent, type TooltipSettings } from './WalkthroughBubble';

export interface WalkthroughTooltipRef {
  open: () => void;
  close: () => void;
}

interface WalkthroughTooltipProps extends BubbleContent {
  ref?: Ref<WalkthroughTooltipRef>;
  position?: 'top' | 'bottom';
  /** Over the white ground that the child is shown on. */
  childViewStyle?: StyleProp<ViewStyle>;
  /** Beats everything that the tooltip decides itself. */
  tooltipProps?: TooltipSettings;
  /** What it explains: one element, which takes no touches meanwhile. */
  children: ReactNode;
}

/**
 * A hint that points at its child while the rest of the app is dimmed. It is opened and closed by its owner alone, and keeps
 * no record of having been seen.
 */
export function WalkthroughTooltip({ ref, position = 'bottom', childViewStyle, tooltipProps = {}, children, ...content }: WalkthroughTooltipProps) {
  const [isOpen, setOpen] = useState(false);
  const { isPresent, progress } = usePresence(isOpen);
  const ground = useRef<View>(null);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), []);

  const { left = 0, top = 0, width = 0, height = 0 } = tooltipProps.frame ?? {};
  const frame = { left, right: -left - width, top: top - GROUND_REACH, bottom: -top - height - GROUND_REACH };
  const groundStyle = [styles.ground, frame, childViewStyle];
  const { borderRadius } = StyleSheet.flatten<ViewStyle>(groundStyle);
  return (
    <View collapsable={false}>
      {isPresent ? <View ref={ground} collapsable={false} style={groundStyle} /> : null}
      {children}
      {isPresent ? (
        <Overlay isOpen={isOpen} onBack={tooltipProps.onClose}>
          <WalkthroughBubble
            target={ground}
            targetRadius={typeof borderRadius === 'number' ? borderRadius : 0}
            progress={progress}
            isOpen={isOpen}
            placement={position}
            spacing={(position === 'top' ? 32 : 0) - GROUND_REACH}
            {...tooltipProps}
            {...content}
          />
        </Overlay>
      ) : null}
    </View>
  );
}

/** How far the ground reaches above and below the child. */
const GROUND_REACH = 8;

const styles = StyleSheet.create({
  ground: { position: 'absolute', zIndex: -1, borderRadius: 11, backgroundColor: Colors.white },
});
