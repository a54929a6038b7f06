/*
 * Loads the plans once and feeds them to both the price table and the select field. The choice is
 * kept as an id, from which the plan is found on each render; Continue hands that whole plan to
 * the confirmation, so the next screen need not load it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MessagingCredits } from '@/assets/pictures/MessagingCredits';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SelectInputComponent } from '@/components/forms/SelectInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Layout, Typography } from '@/theme';
import { useMessagingCreditPlans } from '../../api/queries';
import { PlanTable } from './PlanTable';

/** Chooses how many messaging credits to buy. */
export default function PurchaseMessagingCredits() {
  // The table also gets the loading and failed states and the retry, while the select field needs
  // just the rows and stays disabled as long as there are none.
  const plans = useMessagingCreditPlans();
  // An empty string stands for no choice yet.
  const [chosen, setChosen] = useState<number | ''>('');
  // Undefined while nothing is chosen, and also when the chosen id is no longer among the rows
  // after a refresh. Continue is then disabled, so no plan that has left the list can be passed
  // on.
  const plan = plans.rows.find(({ id }) => id === chosen);
  return (
    <Screen>
      <Header title="Purchase Messaging Credits" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <MessagingCredits />
          <Text role="heading" style={styles.title}>
            Purchase Messaging Credits
          </Text>
          <Text style={styles.text}>See messaging credits and equivalent prices below</Text>
        </View>
        <PlanTable plans={plans} />
        <Text style={Typography.bodyBigMedium}>How many credits do you want to purchase?</Text>
        <SelectInputComponent
          label="Select number of messaging credits"
          options={plans.rows.map(({ id, name }) => ({ value: id, label: name }))}
          value={chosen}
          disabled={plans.rows.length === 0}
          handleValueChange={setChosen}
        />
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Continue" disabled={!plan} handlePress={() => plan && navigateToRoute('CONFIRM_PURCHASE_MESSAGING_CREDIT', { plan })} />
      </BottomActions>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  head: { alignItems: 'center', gap: 4 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 8 },
  text: { color: Colors.textGrey, textAlign: 'center' },
});
