import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Divider } from '@/components/display/Divider';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { besideKeyboard } from '@/platform/keyboard';
import { showAlert } from '@/services/feedback';
import { Colors, Layout, Typography } from '@/theme';
import { isRecord } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import * as rules from '../logic/optionRules';
import { OptionCard } from './OptionCard';

/** What a product comes in, such as its colours and sizes: the first step towards its variations. It saves nothing. */
export default function ProductVariant() {
  const { product, isEditScreen = false, ...params } = useParams('ADD_PRODUCT_VARIATION');
  useLeaveWhen(!isRecord(product));
  const received = product?.options;
  const [options, setOptions] = useState(() => rules.startOptions(received));
  /** Only a value that was asked for takes the keyboard. */
  const [isFocusing, setFocusing] = useState(false);
  const mayAdd = rules.mayAddOption(options, amountOf(product?.variationCount));
  const isIncomplete = rules.shouldDisableAddOption(options);
  const color = isIncomplete ? Colors.grey1 : Colors.primary;
  const addOption = () => setOptions(rules.addOption);

  const navigateToVariationsPage = () =>
    navigateToRoute('PRODUCT_VARIATION', { ...params, isEditScreen, product: { ...product, options }, previousProductOptions: received });
  const handleContinuePress = () => {
    const problem = rules.optionsProblem(options);
    if (problem) showAlert(problem);
    else navigateToVariationsPage();
  };
  return (
    <Screen>
      <Header
        title={`${isEditScreen ? 'Edit' : 'Add'} Product Options`}
        left
        rightComponent={mayAdd ? <Icon name="plus" color={Colors.primary} /> : undefined}
        rightLabel="Add option"
        handleRightPress={addOption}
        isRightDisabled={isIncomplete}
      />
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        <ScrollView {...besideKeyboard} style={Layout.screen}>
          <FormWrapper style={styles.content}>
            {options.map((option, place) => (
              <OptionCard
                key={place}
                option={option}
                isLocked={rules.isOptionLocked(received, place, option)}
                isValueLocked={(valuePlace, value) => rules.isValueLocked(received, place, valuePlace, value)}
                isFocusing={isFocusing}
                updateTitle={(name) => setOptions((before) => rules.updateOptionTitle(before, place, name))}
                remove={place === 1 ? () => setOptions((before) => rules.removeOption(before, place)) : undefined}
                addValue={() => {
                  setFocusing(true);
                  setOptions((before) => rules.addOptionValue(before, place));
                }}
                updateValue={(valuePlace, text) => setOptions((before) => rules.updateOptionValue(before, place, valuePlace, text))}
                removeValue={(valuePlace) => setOptions((before) => rules.removeOptionValue(before, place, valuePlace))}
              />
            ))}
            {mayAdd ? (
              <>
                <Divider style={{ backgroundColor: isIncomplete ? Colors.grey8 : Colors.primary }} />
                <Pressable
                  role="button"
                  aria-disabled={isIncomplete}
                  disabled={isIncomplete}
                  onPress={addOption}
                  style={({ pressed }) => [styles.add, pressed && styles.pressed]}
                >
                  <Icon name="plus-circle" size={20} color={color} />
                  <Text style={[Typography.bodyBigMedium, { color }]}>Add Another Option</Text>
                </Pressable>
              </>
            ) : null}
          </FormWrapper>
        </ScrollView>
        <BottomActions>
          <PrimaryButton title="Continue" handlePress={handleContinuePress} />
        </BottomActions>
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  pressed: { opacity: 0.6 },
});
