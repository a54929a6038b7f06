import { StyleSheet } from 'react-native';
import { Colors } from './colors';

const rowSpacedNoFlex = { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' } as const;

export const Layout = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rowSpaced: { ...rowSpacedNoFlex, flex: 1 },
  rowSpacedNoFlex,
  section: { padding: 16 },
  sectionHorizontal: { paddingHorizontal: 16 },
  sectionVertical: { paddingVertical: 16 },
  columnCentered: { justifyContent: 'center' },
  screen: { flex: 1, backgroundColor: Colors.white },
});

/** The values of the primary button's `config`. */
export const StyleConstants = {
  PRIMARY_BUTTON_CONFIG_DEFAULT: 'PrimaryButton/config_default',
  PRIMARY_BUTTON_CONFIG_DANGER: 'PrimaryButton/config_danger',
} as const;
