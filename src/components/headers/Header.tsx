import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { ActionButton } from './ActionButton';
import { HeaderBar } from './HeaderBar';
import { SearchRow, type SearchProps } from './SearchRow';
import type { HeaderAction, SearchBarRef } from './types';
import { useWayBack } from './useWayBack';

export interface HeaderProps extends Omit<SearchProps, 'renderFilterIcon'> {
  /** In one line, cut where it is too long. */
  title?: ReactNode;
  /** Right after the title: a small control that explains it. */
  titleEnd?: ReactNode;
  /** Shows the back control. Without a handler of its own it goes back, and is missing where there is nothing to go back to. */
  left?: boolean;
  /** False gives the place of the back control to the title. */
  showLeft?: boolean;
  leftText?: string;
  handleLeftPress?: () => unknown;
  isLeftDisabled?: boolean;
  /** Shows the right section; as `left` unless given. */
  right?: boolean;
  rightComponent?: ReactNode;
  /** What a screen reader calls `rightComponent`; needed where it holds no text. */
  rightLabel?: string;
  handleRightPress?: () => unknown;
  /** Takes the place of `rightComponent` when it holds any. */
  rightComponents?: HeaderAction[];
  isRightDisabled?: boolean;
  /** The large title of a tab's first screen, without a back control. */
  isNavigatorHeader?: boolean;
  searchBarRef?: Ref<SearchBarRef>;
  containerStyle?: StyleProp<ViewStyle>;
  topContainerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  bottomContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * The title bar of a screen: `<Header title="Taxes" left />`. It stands below the status bar when its screen is a `Screen`. The title
 * keeps to the middle while there is room, and is cut only where it would meet what stands beside it.
 */
export function Header({
  title,
  titleEnd,
  left = false,
  showLeft = true,
  leftText = 'Back',
  handleLeftPress,
  isLeftDisabled,
  right = left,
  rightComponent,
  rightLabel,
  handleRightPress,
  rightComponents = [],
  isRightDisabled,
  isNavigatorHeader = false,
  searchBarRef,
  containerStyle,
  topContainerStyle,
  titleContainerStyle,
  titleStyle,
  leftStyle,
  leftTextStyle,
  rightStyle,
  bottomContainerStyle,
  ...search
}: HeaderProps) {
  const actions: HeaderAction[] =
    rightComponents.length > 0 ? rightComponents : [{ component: rightComponent, action: () => handleRightPress?.(), label: rightLabel }];
  const leave = useWayBack(handleLeftPress);
  const hasLeftEnd = showLeft && !isNavigatorHeader;
  return (
    <HeaderBar style={containerStyle}>
      <View style={[styles.top, topContainerStyle]}>
        {hasLeftEnd ? (
          <End>
            {left && leave ? (
              <ActionButton handlePress={leave} disabled={isLeftDisabled} label={leftText || 'Back'} style={leftStyle}>
                <View style={styles.chevron}>
                  <Icon name="chevron-left" size={16} strokeWidth={3} color={Colors.primary} />
                </View>
                <Text numberOfLines={1} style={[styles.leftText, leftTextStyle]}>
                  {leftText}
                </Text>
              </ActionButton>
            ) : null}
          </End>
        ) : null}
        {title ? (
          <View style={[styles.title, titleEnd ? styles.beside : null, !(hasLeftEnd && right) && styles.aside, titleContainerStyle]}>
            <Text role="heading" numberOfLines={1} style={[styles.titleText, isNavigatorHeader && styles.largeTitle, titleStyle]}>
              {title}
            </Text>
            {titleEnd}
          </View>
        ) : null}
        {right ? (
          <End style={hasLeftEnd ? styles.right : styles.alone}>
            {actions.map(({ component, action, label, disabled }, index) => (
              <ActionButton key={index} handlePress={action} disabled={isRightDisabled || disabled} label={label} style={rightStyle}>
                {component}
              </ActionButton>
            ))}
          </End>
        ) : null}
      </View>
      <SearchRow {...search} searchBarRef={searchBarRef} style={bottomContainerStyle} />
    </HeaderBar>
  );
}

/** What stands at one end of the bar. Both ends share the room that the title leaves, and neither gets less than it needs. */
function End({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const [needed, setNeeded] = useState(0);
  return (
    <View style={[styles.end, style, { minWidth: needed }]}>
      <View onLayout={({ nativeEvent }) => setNeeded(Math.ceil(nativeEvent.layout.width))} style={styles.held}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 28, gap: 8 },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  alone: { flexGrow: 0, flexBasis: 'auto' },
  // Each button's area reaches 10 beyond what is seen of it.
  held: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 20 },
  // Its point, not its empty box, stands above the edge of the page.
  chevron: { marginLeft: -5 },
  leftText: { ...Typography.bodyBigMedium, color: Colors.primary, letterSpacing: 0.16 },
  title: { flexShrink: 1 },
  beside: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  // With one end alone there is no middle.
  aside: { flex: 1 },
  titleText: { ...Typography.bodyBigSemiBold, flexShrink: 1, textAlign: 'center' },
  largeTitle: { ...Typography.header1, textAlign: 'left' },
});
