/*
 * Adapts options with ids to OptionListDialog and passes the other props through unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { OptionListDialog } from './OptionListDialog';

interface FilterModalProps {
  isModalVisible: boolean;
  handleModalDismiss?: () => void;
  modalTitle?: string;
  /**
   * The id becomes the key, 7 giving "7", so ids must be unique. Equal labels can't be told apart
   * by the callback.
   */
  filterOptions?: readonly { id: number; label: string }[];
  /** Called with the chosen label. */
  setFilterRoleByValue?: (label: string) => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const FilterModal = ({ filterOptions = [], setFilterRoleByValue, ...props }: FilterModalProps) => (
  <OptionListDialog {...props} labels={filterOptions.map(({ id, label }) => ({ key: String(id), label }))} handleChoice={setFilterRoleByValue} />
);
