import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Something to tap in a bar: a glyph or a short text. */
export interface HeaderAction {
  component: ReactNode;
  action: () => unknown;
  /** What a screen reader calls it; needed where `component` holds no text. */
  label?: string;
  /** Only in a header. */
  disabled?: boolean;
  /** For the box round the element; only beside a search field. */
  style?: StyleProp<ViewStyle>;
  /** For the area that takes the tap; only beside a search field. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The handle of a header's search field. */
export interface SearchBarRef {
  /** Empties the field without telling `setSearchQuery`: whoever calls it resets its own search. */
  clear: () => void;
  focus: () => void;
  blur: () => void;
}
