import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';
import { DialogTextAction } from './DialogTextAction';

interface CenterModalProps {
  isModalVisible?: boolean;
  handleModalDismiss?: () => void;
  /** False makes a tap outside and the back button do nothing. */
  dismissable?: boolean;
  hasDismissButton?: boolean;
  ModalIcon?: ReactNode;
  modalTitle?: string;
  /** A text, or text elements. */
  modalBody?: ReactNode;
  /** Without one there is no main button. */
  modalButtonTitle?: string;
  handleModalButtonPress?: () => unknown;
  modalButtonConfig?: string | false;
  modalButtonColor?: string;
  modalButtonLoading?: boolean;
  modalButtonDisabled?: boolean;
  hasSecondaryButton?: boolean;
  secondaryButtonTitle?: string;
  handleSecondaryButtonPress?: () => unknown;
  secondaryButtonColor?: string;
  hasSecondaryText?: boolean;
  secondaryText?: string;
  handleSecondaryTextPress?: () => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
  modalTitleStyle?: StyleProp<TextStyle>;
  modalBodyStyle?: StyleProp<TextStyle>;
  buttonContainerstyle?: StyleProp<ViewStyle>;
  modalButtonContainerStyle?: StyleProp<ViewStyle>;
  modalButtonStyle?: StyleProp<ViewStyle>;
  modalButtonTitleStyle?: StyleProp<TextStyle>;
  secondaryButtonContainerStyle?: StyleProp<ViewStyle>;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonTitleStyle?: StyleProp<TextStyle>;
  secondaryTextContainerStyle?: StyleProp<ViewStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
}

/** The app's centred dialog, for confirmations and notices. Its owner hides it. */
export function CenterModal({
  isModalVisible = false, handleModalDismiss, dismissable = true, hasDismissButton = true, ModalIcon, modalTitle, modalBody,
  modalButtonTitle, handleModalButtonPress, modalButtonConfig, modalButtonColor, modalButtonLoading = false, modalButtonDisabled = false,
  hasSecondaryButton = false, secondaryButtonTitle, handleSecondaryButtonPress, secondaryButtonColor,
  hasSecondaryText = false, secondaryText, handleSecondaryTextPress,
  mainContainerStyle, modalTitleStyle, modalBodyStyle, buttonContainerstyle, modalButtonContainerStyle, modalButtonStyle, modalButtonTitleStyle,
  secondaryButtonContainerStyle, secondaryButtonStyle, secondaryButtonTitleStyle, secondaryTextContainerStyle, secondaryTextStyle,
}: CenterModalProps) {
  return (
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
        {modalButtonTitle ? (
          <PrimaryButton
            title={modalButtonTitle}
            handlePress={handleModalButtonPress}
            config={modalButtonConfig}
            color={modalButtonColor}
            loading={modalButtonLoading}
            disabled={modalButtonLoading || modalButtonDisabled}
            containerStyle={[styles.mainButton, modalButtonContainerStyle]}
            buttonStyle={modalButtonStyle}
            titleStyle={modalButtonTitleStyle}
          />
        ) : null}
        {hasSecondaryButton ? (
          <PrimaryButton
            mode="outlined"
            title={secondaryButtonTitle}
            handlePress={handleSecondaryButtonPress}
            color={secondaryButtonColor}
            containerStyle={[styles.secondaryButton, secondaryButtonContainerStyle]}
            buttonStyle={secondaryButtonStyle}
            titleStyle={secondaryButtonTitleStyle}
          />
        ) : null}
        {hasSecondaryText ? (
          <View style={styles.secondaryText}>
            <DialogTextAction
              text={secondaryText}
              handlePress={handleSecondaryTextPress}
              containerStyle={secondaryTextContainerStyle}
              style={[styles.bigger, secondaryTextStyle]}
            />
          </View>
        ) : null}
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 22, paddingVertical: 40 },
  message: { flexGrow: 0, width: '100%' },
  centred: { alignItems: 'center' },
  buttons: { width: '100%', alignItems: 'center' },
  mainButton: { marginTop: 22 },
  secondaryButton: { marginTop: 8 },
  secondaryText: { marginTop: 15 },
  bigger: { fontSize: 18 },
});
