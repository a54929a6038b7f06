/*
 * Adapts a list of labelled options to OptionListDialog and passes the other props through
 * unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { OptionListDialog } from './OptionListDialog';

interface CustomModalProps {
  isModalVisible: boolean;
  handleModalDismiss?: () => void;
  modalTitle?: string;
  /**
   * Each label doubles as its entry's key, so labels must differ within the list.
   */
  filterOptions?: readonly { label: string }[];
  /** Called with the chosen label. */
  changeOrderStatus?: (label: string) => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

/** Picks an order's next status. */
export const CustomModal = ({ filterOptions = [], changeOrderStatus, ...props }: CustomModalProps) => (
  <OptionListDialog {...props} labels={filterOptions.map(({ label }) => ({ key: label, label }))} handleChoice={changeOrderStatus} />
);
