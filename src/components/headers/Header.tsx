import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { ActionButton } from './ActionButton';
import { HeaderBar } from './HeaderBar';
import { SearchRow, type SearchProps } from './SearchRow';
import type { HeaderAction, SearchBarRef } from './types';

export interface HeaderProps extends Omit<SearchProps, 'renderFilterIcon'> {
  /** In one line, cut where it is too long. */
  title?: ReactNode;
  /** Shows the back control. */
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

/** The title bar of a screen. It stands below the status bar when its screen is a `Screen`. */
export function Header({
  title, left = false, showLeft = true, leftText = 'Back', handleLeftPress, isLeftDisabled, right = left, rightComponent, rightLabel,
  handleRightPress, rightComponents = [], isRightDisabled, isNavigatorHeader = false, searchBarRef, containerStyle, topContainerStyle,
  titleContainerStyle, titleStyle, leftStyle, leftTextStyle, rightStyle, bottomContainerStyle, ...search
}: HeaderProps) {
  const actions: HeaderAction[] = rightComponents.length > 0
    ? rightComponents
    : [{ component: rightComponent, action: () => handleRightPress?.(), label: rightLabel }];
  const hasRightContent = Boolean(rightComponent) || rightComponents.length > 0;
  return (
    <HeaderBar style={containerStyle}>
      <View style={[styles.top, topContainerStyle]}>
        {showLeft && !isNavigatorHeader ? (
          <View style={styles.section}>
            {left ? (
              <ActionButton handlePress={handleLeftPress} disabled={isLeftDisabled} label={leftText || 'Back'} style={leftStyle}>
                <Icon name="chevron-left" size={16} strokeWidth={3} color={Colors.primary} />
                <Text numberOfLines={1} style={[styles.leftText, leftTextStyle]}>{leftText}</Text>
              </ActionButton>
            ) : null}
          </View>
        ) : null}
        {title ? (
          <View style={[styles.title, left && !hasRightContent && styles.wide, titleContainerStyle]}>
            <Text role="heading" numberOfLines={1} style={[styles.titleText, isNavigatorHeader && styles.largeTitle, titleStyle]}>{title}</Text>
          </View>
        ) : null}
        {right ? (
          <View style={[styles.section, styles.right]}>
            {actions.map(({ component, action, label }, index) => (
              <View key={index} style={styles.rightBox}>
                <ActionButton handlePress={action} disabled={isRightDisabled} label={label} style={rightStyle}>{component}</ActionButton>
              </View>
            ))}
          </View>
        ) : null}
      </View>
      <SearchRow {...search} searchBarRef={searchBarRef} style={bottomContainerStyle} />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  section: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  leftText: { ...Typography.bodyBigMedium, color: Colors.primary, letterSpacing: 0.16, flexShrink: 1 },
  title: { flex: 1 },
  wide: { flex: 2 },
  titleText: { ...Typography.bodyBigSemiBold, textAlign: 'center' },
  largeTitle: { ...Typography.header1, textAlign: 'left' },
  right: { justifyContent: 'flex-end' },
  rightBox: { marginLeft: 8 },
});
