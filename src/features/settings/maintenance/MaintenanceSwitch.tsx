import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { SwitchInput } from '@/components/forms/SwitchInput';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { RetryLine } from '@/components/lists/RetryLine';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface MaintenanceSwitchProps {
  /** Above it, in capitals. */
  title: string;
  isOn: boolean;
  /** Of the switch; the row still answers. */
  isSwitchDisabled: boolean;
  /** While nobody knows how things stand. */
  isLocked: boolean;
  /** While that is being learnt: until then the switch stands as it was. */
  isBusy: boolean;
  /** Where that could not be learnt. */
  retry?: () => void;
  handlePress: () => void;
}

/** Closes the shop's website and opens it again. A press counts once, wherever in the row it falls. */
export function MaintenanceSwitch({ title, isOn, isSwitchDisabled, isLocked, isBusy, retry, handlePress }: MaintenanceSwitchProps) {
  const press = usePressOnce(handlePress);
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-disabled={isLocked}
          disabled={isLocked}
          onPress={press}
          style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
        >
          <Text style={Typography.bodyBigMedium}>Maintenance mode</Text>
          <Text style={styles.text}>Set your website to inactive</Text>
        </Pressable>
        {isBusy ? <ActivityIndicator aria-label="Loading" color={Colors.primary} /> : null}
        <View>
          <SwitchInput aria-label="Maintenance mode" value={isOn} disabled={isSwitchDisabled || isLocked} handleValueChange={press} />
          {isSwitchDisabled && !isLocked ? <Pressable tabIndex={-1} aria-hidden accessible={false} onPress={press} style={StyleSheet.absoluteFill} /> : null}
        </View>
      </View>
      {retry ? <RetryLine text="Whether your website is open could not be loaded" retry={retry} /> : null}
    </View>
  );
}

interface MaintenanceQuestionProps {
  isVisible: boolean;
  handleDismiss: () => void;
  handleConfirm: () => void;
}

export const MaintenanceQuestion = ({ isVisible, handleDismiss, handleConfirm }: MaintenanceQuestionProps) => (
  <CenterModal
    isModalVisible={isVisible}
    handleModalDismiss={handleDismiss}
    modalTitle="Turn on maintenance mode"
    modalBody="Your website will no longer be available on the internet, until you turn off maintenance mode"
    modalButtonTitle="Switch to Maintenance"
    handleModalButtonPress={handleConfirm}
    hasSecondaryText
    secondaryText="Cancel"
    handleSecondaryTextPress={handleDismiss}
  />
);

const styles = StyleSheet.create({
  title: { ...Typography.bodySmallMedium, color: Colors.red, letterSpacing: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minHeight: 56, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
});
