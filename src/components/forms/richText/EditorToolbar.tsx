/*
 * Draws a row of icon buttons from a list of actions and hands the pressed action back to the
 * caller. It keeps no state: which buttons look active follows from the `active` commands given on
 * each render.
 */
import { Pressable, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Colors } from '@/theme';
import { editorStyles } from './editorStyles';

export interface EditorAction {
  name: string;
  icon: IconName;
  /** One of the system's editing commands. */
  command: string;
}

/**
 * What a caller of the editor may change. `actions` is optional here because the editor brings its
 * own list; the toolbar itself requires one.
 */
export interface ToolbarSettings {
  actions?: readonly EditorAction[];
  iconSize?: number;
  color?: string;
  activeColor?: string;
}

interface EditorToolbarProps extends ToolbarSettings {
  actions: readonly EditorAction[];
  /** The commands that hold where the cursor is. */
  active: readonly string[];
  handleAction: (action: EditorAction) => void;
  disabled?: boolean;
}

const ACTIVE_COLOR = '#873c1e';

/** The editor's buttons, in the order of the list. */
export const EditorToolbar = ({
  actions,
  active,
  handleAction,
  disabled = false,
  iconSize = 18,
  color = Colors.green,
  activeColor = ACTIVE_COLOR,
}: EditorToolbarProps) => (
  <View role="toolbar" style={editorStyles.toolbar}>
    {actions.map((action) => {
      // Matched by command, which is also the key of the button, so two actions in one list must
      // not share a command.
      const isActive = active.includes(action.command);
      return (
        <Pressable
          key={action.command}
          role="button"
          aria-label={action.name}
          aria-selected={isActive}
          aria-disabled={disabled}
          disabled={disabled}
          onPress={() => handleAction(action)}
          style={editorStyles.place}
        >
          <View style={editorStyles.button}>
            <Icon name={action.icon} size={iconSize} color={isActive ? activeColor : color} />
          </View>
        </Pressable>
      );
    })}
  </View>
);
