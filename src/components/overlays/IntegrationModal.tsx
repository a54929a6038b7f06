/*
 * Fills at least most of the window's height with a DialogCard, with a scrolling message in the
 * upper part and the actions at the bottom of the lower one. Visibility belongs to the owner, and
 * the picked action props travel on to ModalActions untouched.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';
import { ModalActions, type ModalActionsProps } from './ModalActions';

/**
 * Leaves out the loading and disabled flags and the outlined second button, so ModalActions keeps
 * its defaults for them: not loading, enabled and no second button.
 */
type Actions = Pick<
  ModalActionsProps,
  | 'modalButtonTitle'
  | 'modalButtonColor'
  | 'modalButtonConfig'
  | 'handleModalButtonPress'
  | 'hasSecondaryText'
  | 'secondaryText'
  | 'handleSecondaryTextPress'
  | 'modalButtonContainerStyle'
  | 'modalButtonStyle'
  | 'modalButtonTitleStyle'
  | 'secondaryTextContainerStyle'
  | 'secondaryTextStyle'
>;

interface IntegrationModalProps extends Actions {
  isModalVisible?: boolean;
  /**
   * Reached by the cross, a tap outside and the back button alike, since DialogCard's defaults for
   * these are left in place.
   */
  handleModalDismiss?: () => void;
  ModalIcon?: ReactNode;
  modalTitle?: string;
  modalBody?: ReactNode;
  modalMainContainerStyle?: StyleProp<ViewStyle>;
  modalBodyTextContainer?: StyleProp<ViewStyle>;
  modalBodyBottonContainerStyle?: StyleProp<ViewStyle>;
}

/** A tall centred dialog that presents one thing and offers to go on with it. No screen uses it so far. */
export function IntegrationModal({
  isModalVisible = false,
  handleModalDismiss,
  ModalIcon,
  modalTitle,
  modalBody,
  modalMainContainerStyle,
  modalBodyTextContainer,
  modalBodyBottonContainerStyle,
  ...actions
}: IntegrationModalProps) {
  // Read on render so that the minimum follows the window: 800 points give a card of at least 640.
  const { height } = useWindowDimensions();
  return (
    <DialogCard
      isVisible={isModalVisible}
      label={modalTitle}
      handleDismiss={handleModalDismiss}
      margin={18}
      style={[styles.panel, { minHeight: height * 0.8 }, modalMainContainerStyle]}
    >
      <ScrollView style={styles.upper} contentContainerStyle={[styles.message, modalBodyTextContainer]}>
        <DialogMessage ModalIcon={ModalIcon} modalTitle={modalTitle} modalBody={modalBody} />
      </ScrollView>
      <View style={[styles.lower, modalBodyBottonContainerStyle]}>
        <ModalActions {...actions} />
      </View>
    </DialogCard>
  );
}

/**
 * The growth factors divide only the height left over after both parts have their content: of 100
 * spare points the upper part gets 60 and the lower 40. The gap of 5 adds to the margins that
 * ModalActions sets, as its elements are direct children of the lower part.
 */
const styles = StyleSheet.create({
  panel: { paddingVertical: 40 },
  upper: { flexGrow: 6 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  lower: { flexGrow: 4, width: '85%', alignSelf: 'center', alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
});
