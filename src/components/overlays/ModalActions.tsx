/*
 * Renders up to three ways out of a dialog, each under its own condition and wired to its own
 * handler. It returns a fragment without a container, so the parent decides on width, alignment
 * and gaps. Nothing here hides the dialog; that is left to the handlers or the owner.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogTextAction } from './DialogTextAction';

export interface ModalActionsProps {
  /** Without one there is no main button. */
  modalButtonTitle?: string;
  /**
   * Does not dismiss by itself: a handler that should also close the dialog has to do so, as
   * DeleteDialog's confirm does when no isBusy is given.
   */
  handleModalButtonPress?: () => unknown;
  modalButtonConfig?: string | false;
  modalButtonColor?: string;
  /**
   * Disables the main button too, so a second press can't start the work again. The other two ways
   * out stay usable meanwhile.
   */
  modalButtonLoading?: boolean;
  /**
   * Combined with loading by "or": false here does not enable a button that is still loading.
   */
  modalButtonDisabled?: boolean;
  /**
   * This flag alone decides, unlike for the main button: a secondaryButtonTitle without it shows
   * nothing.
   */
  hasSecondaryButton?: boolean;
  secondaryButtonTitle?: string;
  handleSecondaryButtonPress?: () => unknown;
  secondaryButtonColor?: string;
  /**
   * Needed for the text to appear, even when secondaryText is given.
   */
  hasSecondaryText?: boolean;
  secondaryText?: string;
  handleSecondaryTextPress?: () => void;
  modalButtonContainerStyle?: StyleProp<ViewStyle>;
  modalButtonStyle?: StyleProp<ViewStyle>;
  modalButtonTitleStyle?: StyleProp<TextStyle>;
  secondaryButtonContainerStyle?: StyleProp<ViewStyle>;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonTitleStyle?: StyleProp<TextStyle>;
  /**
   * Applies to the pressable inside the wrapper that carries the top margin, so it adds to that
   * margin and doesn't replace it.
   */
  secondaryTextContainerStyle?: StyleProp<ViewStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
}

/** The ways out of a centred dialog, one above the other: a main button, a second one and a text. */
export const ModalActions = ({
  modalButtonTitle,
  handleModalButtonPress,
  modalButtonConfig,
  modalButtonColor,
  modalButtonLoading = false,
  modalButtonDisabled = false,
  hasSecondaryButton = false,
  secondaryButtonTitle,
  handleSecondaryButtonPress,
  secondaryButtonColor,
  hasSecondaryText = false,
  secondaryText,
  handleSecondaryTextPress,
  modalButtonContainerStyle,
  modalButtonStyle,
  modalButtonTitleStyle,
  secondaryButtonContainerStyle,
  secondaryButtonStyle,
  secondaryButtonTitleStyle,
  secondaryTextContainerStyle,
  secondaryTextStyle,
}: ModalActionsProps) => (
  <>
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
        <DialogTextAction text={secondaryText} handlePress={handleSecondaryTextPress} containerStyle={secondaryTextContainerStyle} style={secondaryTextStyle} />
      </View>
    ) : null}
  </>
);

/**
 * Only top margins are used, so an action that isn't shown leaves no space behind. On the two
 * buttons the caller's container style comes later and can override them.
 */
const styles = StyleSheet.create({
  mainButton: { marginTop: 22 },
  secondaryButton: { marginTop: 8 },
  secondaryText: { marginTop: 15 },
});
