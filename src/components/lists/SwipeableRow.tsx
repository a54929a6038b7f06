import { useContext, type ReactNode } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View, type FocusEvent } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import type { IconName } from '@/components/icons/paths';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { OpenRowContext } from './openRow';
import { useDrawAside } from './useDrawAside';

export interface RowAction {
  label: string;
  icon?: IconName;
  color: string;
  /** The row stays open unless this closes it. */
  handlePress: (close: () => void) => unknown;
}

interface SwipeableRowProps {
  /** The record's: the parts of a row go to another one when it scrolls out of sight, and that one must not be open. */
  id: number | string;
  /** From left to right. A row without any can't be drawn aside. */
  actions: RowAction[];
  handlePress: () => void;
  /** A press opens it even while a row is open; otherwise it only closes that one. */
  alwaysOpens?: boolean;
  /** Its record is being changed or deleted. */
  isBusy?: boolean;
  /** A control of its own. It stands over the row, which leaves it room. */
  control?: ReactNode;
  children: ReactNode;
}

/** For what can't be undone. */
export const deleteColor = '#D01003';

const ACTION_WIDTH = 62;
const isBrowser = Platform.OS === 'web';

interface ActionProps extends RowAction {
  close: () => void;
  disabled: boolean;
  handleFocus: (event: FocusEvent) => void;
}

function Action({ label, icon, color, handlePress, close, disabled, handleFocus }: ActionProps) {
  const press = usePressOnce(() => handlePress(close));
  return (
    <Pressable role="button" disabled={disabled} onFocus={handleFocus} onPress={press} style={[styles.action, { backgroundColor: color }]}>
      {({ pressed }) => (
        <>
          {pressed ? <View style={[StyleSheet.absoluteFill, styles.shade]} /> : null}
          {icon ? <Icon name={icon} size={20} color={Colors.white} /> : null}
          <Text style={styles.label}>{label}</Text>
        </>
      )}
    </Pressable>
  );
}

/** A tap moves the focus in a browser too, but is no reason to open or close anything. */
const isByKeyboard = ({ target }: FocusEvent) => isBrowser && (target as unknown as Element).matches(':focus-visible');

/**
 * A row that is drawn to the left to show its actions. Screen readers on phones offer them at the row itself; in a browser the
 * keyboard reaches them behind the row, which then opens.
 */
export const SwipeableRow = ({ id, ...props }: SwipeableRowProps) => <Row key={id} {...props} />;

function Row({ actions, handlePress, alwaysOpens = false, isBusy = false, control, children }: Omit<SwipeableRowProps, 'id'>) {
  const list = useContext(OpenRowContext);
  const { shift, isOpen, open, close, panHandlers, wasDrawn } = useDrawAside(actions.length * ACTION_WIDTH);
  const press = () => {
    // A browser takes the end of a drag for a press as well.
    if (wasDrawn()) return;
    if (!list.close() || alwaysOpens) handlePress();
  };
  return (
    <View aria-busy={isBusy} style={[styles.box, isBusy && styles.busy]}>
      <Animated.View {...panHandlers} style={[styles.face, { transform: [{ translateX: shift }] }]}>
        <Pressable
          role="button"
          disabled={isBusy}
          onFocus={(event) => {
            if (isByKeyboard(event)) list.close();
          }}
          onPress={press}
          accessibilityActions={actions.map(({ label }) => ({ name: label, label }))}
          onAccessibilityAction={({ nativeEvent }) => actions.find(({ label }) => label === nativeEvent.actionName)?.handlePress(close)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {children}
        </Pressable>
        {control}
      </Animated.View>
      <View aria-hidden={!isOpen && !isBrowser} style={styles.actions}>
        {actions.map((action) => (
          <Action
            key={action.label}
            {...action}
            close={close}
            disabled={isBusy}
            handleFocus={(event) => {
              if (isByKeyboard(event)) open();
            }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  busy: { opacity: 0.3 },
  // Above the actions, though it comes first for the keyboard.
  face: { zIndex: 1, backgroundColor: Colors.white },
  pressed: { backgroundColor: Colors.washedGrey },
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  action: { width: ACTION_WIDTH, alignItems: 'center', justifyContent: 'center', gap: 2 },
  shade: { backgroundColor: Colors.black, opacity: 0.1 },
  label: { ...Typography.bodySmallSemiBold, color: Colors.white },
});
