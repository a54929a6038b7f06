import { useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Menu, type MenuItem } from './Menu';
import { SelectView, type SelectViewProps } from './SelectView';

interface ActionMenuProps extends Pick<SelectViewProps, 'label' | 'labelStyle' | 'labelIcon' | 'labelIconStyle' | 'hasLeftIcon' | 'mainContainerStyle'> {
  items?: readonly MenuItem[];
  disabled?: boolean;
  doBeforeShowingMenu?: () => void;
  hasCustomAnchor?: boolean;
  CustomAnchor?: ReactNode;
  /** Not shown: what a screen reader calls an anchor without a text. */
  title?: string;
  /** Of the custom anchor. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A drop-down menu of actions, under a label or any other element. */
export function ActionMenu({
  items = [],
  disabled = false,
  doBeforeShowingMenu,
  hasCustomAnchor = false,
  CustomAnchor,
  title,
  containerStyle,
  ...labelProps
}: ActionMenuProps) {
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    doBeforeShowingMenu?.();
    setOpen(true);
  };
  return (
    <View ref={anchor} collapsable={false} style={styles.box}>
      {hasCustomAnchor ? (
        <Pressable
          role="button"
          aria-label={labelProps.label ?? title}
          aria-expanded={isOpen}
          aria-disabled={disabled}
          disabled={disabled}
          onPress={open}
          style={({ pressed }) => [pressed && styles.pressed, containerStyle]}
        >
          {CustomAnchor}
        </Pressable>
      ) : (
        <SelectView {...labelProps} aria-expanded={isOpen} disabled={disabled} handlePress={open} />
      )}
      <Menu isVisible={isOpen} anchor={anchor} items={items} handleClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
