/*
 * Fills a DialogCard with a message that can scroll and a block of actions below it. Nothing is
 * stored here: visibility comes in from the owner, and wishes to leave go back through
 * handleModalDismiss. Props not picked out by name pass on to ModalActions, whose presses reach
 * only their own handlers.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';
import { ModalActions, type ModalActionsProps } from './ModalActions';

interface CenterModalProps extends ModalActionsProps {
  isModalVisible?: boolean;
  /**
   * Called by the cross and, while dismissable, by a tap outside or the back button. The actions
   * don't call it, so their handlers must see to hiding the dialog.
   */
  handleModalDismiss?: () => void;
  /** False makes a tap outside and the back button do nothing. */
  dismissable?: boolean;
  /**
   * Independent of dismissable: the cross still works when that is false. With both false, the
   * actions are the only way out.
   */
  hasDismissButton?: boolean;
  ModalIcon?: ReactNode;
  modalTitle?: string;
  /** A text, or text elements. */
  modalBody?: ReactNode;
  mainContainerStyle?: StyleProp<ViewStyle>;
  modalTitleStyle?: StyleProp<TextStyle>;
  modalBodyStyle?: StyleProp<TextStyle>;
  buttonContainerstyle?: StyleProp<ViewStyle>;
}

/** The app's centred dialog, for confirmations and notices. Its owner hides it. */
export const CenterModal = ({
  isModalVisible = false,
  handleModalDismiss,
  dismissable = true,
  hasDismissButton = true,
  ModalIcon,
  modalTitle,
  modalBody,
  mainContainerStyle,
  modalTitleStyle,
  modalBodyStyle,
  buttonContainerstyle,
  secondaryTextStyle,
  ...actions
}: CenterModalProps) => (
  <DialogCard
    isVisible={isModalVisible}
    label={modalTitle}
    handleDismiss={handleModalDismiss}
    dismissable={dismissable}
    hasCloseButton={hasDismissButton}
    margin={40}
    style={[styles.card, mainContainerStyle]}
  >
    {/* A long text scrolls; the buttons stay in reach. */}
    <ScrollView style={styles.message} contentContainerStyle={styles.centred}>
      <DialogMessage ModalIcon={ModalIcon} modalTitle={modalTitle} modalBody={modalBody} titleStyle={modalTitleStyle} bodyStyle={modalBodyStyle} />
    </ScrollView>
    <View style={[styles.buttons, buttonContainerstyle]}>
      <ModalActions {...actions} secondaryTextStyle={[styles.bigger, secondaryTextStyle]} />
    </View>
  </DialogCard>
);

/**
 * Without growth the message is only as high as its text, so a short dialog stays small. The size
 * of 18 comes before the caller's secondaryTextStyle, which can therefore replace it.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 22, paddingVertical: 40 },
  message: { flexGrow: 0, width: '100%' },
  centred: { alignItems: 'center' },
  buttons: { width: '100%', alignItems: 'center' },
  bigger: { fontSize: 18 },
});
