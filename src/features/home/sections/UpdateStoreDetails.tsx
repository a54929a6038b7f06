import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { ProgressBar } from '@/components/display/ProgressBar';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { getCurrentStepToActivate, STEPS_TO_COMPLETE_ONBOARDING } from '@/features/storeSetup/public';
import { replaceRoute } from '@/navigation/core/navigate';
import type { StoreMeta } from '@/state/settings/types';
import { Colors, Typography } from '@/theme';

const { ADD_BANK_DETAILS, COMPLETE_STORE_INFORMATION, ADD_SHIPPING_PRICE, ADD_PRODUCT_TO_STORE } = STEPS_TO_COMPLETE_ONBOARDING;
const labels = {
  [ADD_BANK_DETAILS]: 'Add bank details to receive payments',
  [COMPLETE_STORE_INFORMATION]: 'Complete Store Information',
  [ADD_SHIPPING_PRICE]: 'Add shipping prices on your website',
  [ADD_PRODUCT_TO_STORE]: 'Add products to your store',
};
const COUNT = 4;

/** How far the owner has come on the way to the website's launch, and the way on. */
export function UpdateStoreDetails({ onboardingMetadata = {} }: { onboardingMetadata?: StoreMeta['onBoard'] }) {
  const { number_of_steps_completed, current_step_to_activate } = getCurrentStepToActivate(onboardingMetadata);
  const press = usePressOnce(() => replaceRoute('STEP_TO_ACTIVATE_WEBSITE'));
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <View style={styles.column}>
        <Text style={styles.intro}>Complete the next steps to launch your website</Text>
        {current_step_to_activate === null ? null : <Text style={styles.step}>{labels[current_step_to_activate]}</Text>}
        <View style={styles.progress}>
          <View style={styles.bar}>
            <ProgressBar
              currentStep={number_of_steps_completed}
              totalNumberOfSteps={COUNT}
              stepHeaderProgressContainerStyles={styles.thick}
              stepHeaderProgressBarStyles={styles.thick}
            />
          </View>
          <Text style={styles.count}>{`${number_of_steps_completed}/${COUNT}`}</Text>
        </View>
      </View>
      <Icon name="arrow-right" size={20} color={Colors.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: Colors.greyLight },
  column: { flex: 1 },
  intro: { ...Typography.bodySmall, color: Colors.textGrey },
  step: Typography.bodyBigSemiBold,
  progress: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  bar: { width: '50%' },
  thick: { height: 8 },
  count: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
