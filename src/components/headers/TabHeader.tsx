import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { showAlert } from '@/services/feedback';
import { Colors } from '@/theme';
import { ActionButton } from './ActionButton';
import { HeaderBar } from './HeaderBar';
import { SearchRow, type SearchProps } from './SearchRow';
import { TabTray, type TabEntry, type TabTrayStyles } from './TabTray';
import type { HeaderAction } from './types';
import { useWayBack } from './useWayBack';

interface TabHeaderProps extends SearchProps, TabTrayStyles {
  tabEntries?: TabEntry[];
  /** The header follows it whenever it changes. */
  currentTabIndex?: number;
  /** Gets the selected tab when the header first shows and after every change. */
  handleTabChange?: (index: number) => void;
  /** Only the search row, for a list inside a tabbed screen. */
  isEmbedded?: boolean;
  /** As in `Header`. */
  left?: boolean;
  handleLeftPress?: () => unknown;
  isLeftDisabled?: boolean;
  /** Buttons in the search row. Holding any, the list takes the place of `cta`. */
  ctas?: HeaderAction[];
  cta?: HeaderAction | false | null;
  /** Disables those buttons, and only them. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  topContainerStyle?: StyleProp<ViewStyle>;
  bottomContainerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<ViewStyle>;
}

const placeholderEntries: TabEntry[] = ['First', 'Second', 'Third'].map((title) => ({ title, onPress: () => showAlert({ title: `${title} tab` }) }));

/** Switches between the lists of one screen, with a search row like that of `Header`. */
export function TabHeader({
  tabEntries = placeholderEntries,
  currentTabIndex = 0,
  handleTabChange,
  isEmbedded = false,
  left = false,
  handleLeftPress,
  isLeftDisabled,
  ctas = [],
  cta,
  disabled = false,
  containerStyle,
  topContainerStyle,
  bottomContainerStyle,
  leftContainerStyle,
  leftIconStyle,
  ripplecolor,
  underlayColor,
  tabContainerStyle,
  tabCardStyle,
  tabActiveCardStyle,
  tabEntryContainerStyle,
  tabEntryTitleStyle,
  tabEntryTextActive,
  searchBarPlaceholder,
  ...search
}: TabHeaderProps) {
  const width = useWindowDimensions().width - 32;
  const leave = useWayBack(handleLeftPress);
  const [selected, setSelected] = useState(currentTabIndex);
  const [given, setGiven] = useState(currentTabIndex);
  if (given !== currentTabIndex) {
    setGiven(currentTabIndex);
    setSelected(currentTabIndex);
  }
  const tell = useEffectEvent((index: typeof selected) => handleTabChange?.(index));
  useEffect(() => {
    tell(selected);
  }, [selected]);

  const look = {
    ripplecolor,
    underlayColor,
    tabContainerStyle,
    tabCardStyle,
    tabActiveCardStyle,
    tabEntryContainerStyle,
    tabEntryTitleStyle,
    tabEntryTextActive,
  };
  const actions = ctas.length > 0 ? ctas : cta ? [cta] : [];
  return (
    <HeaderBar style={[isEmbedded && styles.embedded, containerStyle]}>
      {isEmbedded ? null : (
        <View style={[styles.top, left && styles.topWithLeft, topContainerStyle]}>
          {left && leave ? (
            <View style={[styles.left, leftContainerStyle]}>
              <ActionButton handlePress={leave} disabled={isLeftDisabled} label="Back" style={leftIconStyle}>
                <Icon name="chevron-left" color={Colors.primary} />
              </ActionButton>
            </View>
          ) : null}
          <TabTray entries={tabEntries} selected={selected} select={setSelected} room={width - (left ? 2 * BESIDE_LEFT : 0)} {...look} />
        </View>
      )}
      <SearchRow
        {...search}
        searchBarPlaceholder={searchBarPlaceholder || 'Search'}
        style={[isEmbedded ? styles.embeddedRow : styles.row, bottomContainerStyle]}
      >
        {actions.map(({ component, action, label, style, containerStyle: areaStyle }, index) => (
          <ActionButton key={index} handlePress={action} disabled={disabled} label={label} style={areaStyle}>
            <View style={style}>{component}</View>
          </ActionButton>
        ))}
      </SearchRow>
    </HeaderBar>
  );
}

/** The tabs stay in the middle and clear of the back chevron. */
const BESIDE_LEFT = 30;

const styles = StyleSheet.create({
  embedded: { paddingTop: 0 },
  top: { alignItems: 'center' },
  topWithLeft: { paddingHorizontal: BESIDE_LEFT },
  // Level with the titles.
  left: { position: 'absolute', left: 4, top: 14 },
  // As high as the search row of a list inside a tabbed screen.
  row: { marginTop: 16 },
  embeddedRow: { marginTop: 0 },
});
