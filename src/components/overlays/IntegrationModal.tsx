import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { DialogCard } from './DialogCard';
import { DialogMessage } from './DialogMessage';
import { DialogTextAction } from './DialogTextAction';

interface IntegrationModalProps {
  isModalVisible?: boolean;
  handleModalDismiss?: () => void;
  ModalIcon?: ReactNode;
  modalTitle?: string;
  modalBody?: ReactNode;
  /** Without one there is no button. */
  modalButtonTitle?: string;
  modalButtonColor?: string;
  modalButtonConfig?: string | false;
  handleModalButtonPress?: () => unknown;
  hasSecondaryText?: boolean;
  secondaryText?: string;
  handleSecondaryTextPress?: () => void;
  modalMainContainerStyle?: StyleProp<ViewStyle>;
  modalBodyTextContainer?: StyleProp<ViewStyle>;
  modalBodyBottonContainerStyle?: StyleProp<ViewStyle>;
  modalButtonContainerStyle?: StyleProp<ViewStyle>;
  modalButtonStyle?: StyleProp<ViewStyle>;
  modalButtonTitleStyle?: StyleProp<TextStyle>;
  secondaryTextContainerStyle?: StyleProp<ViewStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
}

/** A tall centred dialog that presents one thing and offers to go on with it. */
export function IntegrationModal({
  isModalVisible = false, handleModalDismiss, ModalIcon, modalTitle, modalBody, modalButtonTitle, modalButtonColor, modalButtonConfig,
  handleModalButtonPress, hasSecondaryText = false, secondaryText, handleSecondaryTextPress, modalMainContainerStyle, modalBodyTextContainer,
  modalBodyBottonContainerStyle, modalButtonContainerStyle, modalButtonStyle, modalButtonTitleStyle, secondaryTextContainerStyle, secondaryTextStyle,
}: IntegrationModalProps) {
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
        {modalButtonTitle ? (
          <PrimaryButton
            title={modalButtonTitle}
            handlePress={handleModalButtonPress}
            config={modalButtonConfig}
            color={modalButtonColor}
            containerStyle={[styles.button, modalButtonContainerStyle]}
            buttonStyle={modalButtonStyle}
            titleStyle={modalButtonTitleStyle}
          />
        ) : null}
        {hasSecondaryText ? (
          <View style={styles.secondaryText}>
            <DialogTextAction text={secondaryText} handlePress={handleSecondaryTextPress} containerStyle={secondaryTextContainerStyle} style={secondaryTextStyle} />
          </View>
        ) : null}
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 40 },
  upper: { flexGrow: 6 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  lower: { flexGrow: 4, width: '85%', alignSelf: 'center', alignItems: 'center', justifyContent: 'flex-end' },
  button: { marginTop: 22 },
  secondaryText: { marginTop: 20 },
});
