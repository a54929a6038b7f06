/*
 * Draws a search field that holds no text of its own: `value` comes in, and typing and the cross
 * both answer through `handleChange`. The parent has to hand the new text back, or the field keeps
 * showing the old one. The only state here is the focus, which colours the frame. While a search
 * runs, a spinner takes the place of the search icon.
 */
import { useState, type Ref } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { TextInput } from '@/components/text/TextInput';
import { Colors } from '@/theme';

interface SearchFieldProps {
  ref?: Ref<NativeTextInput>;
  /**
   * The cross shows for anything but ''. `SearchRow` passes `searchQuery || typed`, so with a
   * query of '' and a typed 'ab' the field shows 'ab' and the cross with it.
   */
  value: string;
  handleChange: (text: string) => void;
  /**
   * Also names the field for a screen reader; when it is empty, the name is 'Search'.
   */
  placeholder: string;
  isSearching: boolean;
  /** Of its frame and icon, to show how the search went. */
  color?: string;
}

/** The field of a search row, with a cross that empties it. */
export function SearchField({ ref, value, handleChange, placeholder, isSearching, color }: SearchFieldProps) {
  // Later styles win in the frame's list: focus turns the border primary, but a given `color`
  // overrides that too.
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.box, isFocused && styles.focused, color ? { borderColor: color } : null]}>
      <View style={styles.lead}>
        {isSearching ? (
          <ActivityIndicator size={18} color={Colors.primary} aria-label="Searching" />
        ) : (
          <Icon name="search" size={18} color={color ?? Colors.grey} />
        )}
      </View>
      <TextInput
        ref={ref}
        role="searchbox"
        aria-label={placeholder || 'Search'}
        value={value}
        onChangeText={handleChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        placeholder={placeholder}
        placeholderTextColor={Colors.textDeepGrey}
        selectionColor={Colors.primary}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.input}
      />
      {value === '' ? null : (
        <Pressable role="button" aria-label="Clear search" onPress={() => handleChange('')} style={styles.clear}>
          <Icon name="close-circle" size={18} color={Colors.grey1} />
        </Pressable>
      )}
    </View>
  );
}

/** What takes taps is higher than the field is drawn. */
const TOUCH_HEIGHT = 44;

/**
 * The box is 36 high with a border of 1, which leaves 34 inside, so the input and the cross at 44
 * reach 5 beyond it above and below. The cross's icon of 18 has 13 free on each side; the margin
 * of -6 brings it to 7 from the frame.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.grey,
    borderRadius: 4,
  },
  focused: { borderColor: Colors.primary },
  lead: { width: 34, alignItems: 'center', pointerEvents: 'none' },
  input: { flex: 1, minWidth: 0, height: TOUCH_HEIGHT, paddingVertical: 0, paddingHorizontal: 0, lineHeight: undefined },
  clear: { width: TOUCH_HEIGHT, height: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center', marginRight: -6 },
});
