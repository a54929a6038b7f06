import { useEffect, useRef } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { walkByArrows } from '@/platform/focus';
import { Colors, Typography } from '@/theme';
import { BottomPanel } from './BottomPanel';

export interface Option<Value> {
  label: string;
  value: Value;
  /** Of the label; for an entry that stands for "nothing chosen". */
  color?: string;
}

interface OptionListProps<Value> {
  isVisible: boolean;
  /** Above the options, and what a screen reader calls the list. */
  title?: string;
  /** False where the first entry says the same. */
  hasTitle?: boolean;
  options: readonly Option<Value>[];
  value?: Value | null;
  /** Called once with the pressed option's value. The owner hides the list, as after a dismissal. */
  handleSelect: (value: Value) => void;
  /** By the back button or a tap outside. */
  handleDismiss: () => void;
}

const ROW_HEIGHT = 52;

/** The options of a picker, in a panel at the bottom of the screen, with the chosen one marked and in sight. */
export function OptionList<Value extends string | number | boolean>({
  isVisible,
  title,
  hasTitle = Boolean(title),
  handleDismiss,
  ...list
}: OptionListProps<Value>) {
  const { height } = useWindowDimensions();
  const header = () => (
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
  );
  return (
    <BottomPanel isVisible={isVisible} label={title} header={hasTitle ? header : undefined} handleDismiss={handleDismiss} style={{ maxHeight: height * 0.7 }}>
      <Rows title={title} {...list} />
    </BottomPanel>
  );
}

function Rows<Value>({ title, options, value, handleSelect }: Pick<OptionListProps<Value>, 'title' | 'options' | 'value' | 'handleSelect'>) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<View>(null);
  useEffect(() => walkByArrows(list.current, 'radio'), []);
  const chosen = options.findIndex((option) => option.value === value);
  return (
    <View ref={list} role="radiogroup" aria-label={title} style={styles.list}>
      <FlatList
        data={options}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={20}
        // Two rows above the chosen one show that the list goes on there.
        initialScrollIndex={chosen > 6 ? chosen - 2 : undefined}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        contentContainerStyle={{ paddingBottom: 8 + bottom }}
        renderItem={({ item, index }) => (
          <Pressable
            role="radio"
            aria-checked={index === chosen}
            onPress={() => handleSelect(item.value)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text numberOfLines={2} style={[styles.label, index === chosen && styles.chosen, item.color ? { color: item.color } : null]}>
              {item.label}
            </Text>
            {index === chosen ? <Icon name="check" size={20} color={Colors.primary} /> : null}
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.bodyMediumMedium, color: Colors.textGrey, paddingTop: 28, paddingBottom: 8, paddingHorizontal: 16 },
  list: { flexShrink: 1, minHeight: 0 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  pressed: { backgroundColor: Colors.greyLight },
  label: { flex: 1, lineHeight: 21 },
  chosen: { ...Typography.bodyBigMedium, lineHeight: 21, color: Colors.primary },
});
