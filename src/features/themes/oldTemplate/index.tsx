/*
 * Lets a shop without themes take the single template. The switch mirrors the template in the
 * store's record: a tap sends the change, and only after the back end agrees is the record
 * updated, which turns the switch on and brings up the customise button and the praise. Failures
 * leave the record alone, so the switch stays off. On opening, the page also passes on how far the
 * onboarding of the customisation has come.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { WebsiteTemplate } from '@/assets/pictures/WebsiteTemplate';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { CenterModal } from '@/components/overlays/CenterModal';
import { Text } from '@/components/text/Text';
import { ONBOARDING_STATUS_INCOMPLETE } from '@/constants/values';
import { useOwnersPage } from '@/features/auth/public';
import { changeTemplate, syncCustomizationOnboardingStatus } from '@/features/customisation/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { openExternally } from '@/platform/browser';
import { showAlert } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo, updateStoreInfo } from '@/state/settings/actions';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import { Colors, Layout, Typography } from '@/theme';

/**
 * Both sent to the back end and compared with the store's record, so the two uses must stay the
 * same value.
 */
const TEMPLATE = 'zavlo';
const customize = () => navigateToRoute('CUSTOMIZATION');

/** For shops that have no themes yet: the one template that they can take. */
export default function OldStoreCustomisation() {
  useOwnersPage();
  // Without a `url_link` the button for visiting the website does nothing.
  const { template, url_link } = useAppSelector(getStoreDetails);
  const flag = useAppSelector((state) => getAccountDetails(state).app_flags?.customization_onboarding_status);
  const [isPraised, praise] = useState(false);
  // An effect event reads the `flag` of the moment without making it a dependency. The effect
  // below therefore runs once per mount and not again when the flag changes, which the sync itself
  // might bring about. A shop without the flag counts as incomplete.
  const sync = useEffectEvent(() => {
    dispatch(syncCustomizationOnboardingStatus(flag ?? ONBOARDING_STATUS_INCOMPLETE));
  });
  useEffect(() => sync(), []);

  // Derived rather than kept in state, so the switch can't claim a template that the record
  // doesn't have.
  const hasTemplate = template === TEMPLATE;
  const { run: change, isBusy } = useChange({
    send: () => changeTemplate(TEMPLATE),
    handleDone: () => {
      // Writes the template into the local record at once, so the switch and the customise button
      // follow without another request.
      dispatch(updateStoreInfo({ template: TEMPLATE }));
      praise(true);
    },
    // Two cases stay silent: the kind 'told', and a refusal without a `status`. A 422 is a refusal
    // with a status and raises the alert; a body of { status: 403 } in an answer that came through
    // raises none.
    handleProblem: ({ kind, status }) => {
      // An answer that came through and refuses is silent: the switch shows that nothing has changed.
      if (kind !== 'told' && (kind !== 'refused' || status !== undefined)) showAlert({ title: 'An error occurred', desc: 'Please try again' });
      return true;
    },
    // Brings the record back in line with the back end when it is unclear whether the change took
    // hold.
    reload: () => dispatch(fetchStoreInfo()),
  });
  return (
    <Screen>
      <Header title="Store Website" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
        <Text role="heading" style={Typography.header2}>
          Store Themes
        </Text>
        <Text style={styles.text}>Choose your preferred store theme</Text>
        <View style={styles.row}>
          <Text style={Typography.bodyBigSemiBold}>Zavlo</Text>
          <View style={styles.thumbnail}>
            <WebsiteTemplate width={36} height={48} />
          </View>
          <View style={styles.switch}>
            {isBusy ? <ActivityIndicator size="small" color={Colors.primary} /> : null}
            <SwitchInputComponent
              aria-label="Zavlo"
              value={hasTemplate}
              disabled={isBusy}
              setFieldValue={() => {
                // The template can be taken but not given back: with it in place a tap sends
                // nothing, and `value` keeps the switch on.
                if (!hasTemplate) void change();
              }}
            />
          </View>
        </View>
        <View style={styles.picture}>
          <WebsiteTemplate width="100%" height="100%" />
        </View>
      </ScrollView>
      {hasTemplate ? (
        <BottomActions>
          <PrimaryButton
            title="Customize Storefront"
            mode="outlined"
            ButtonIcon={<Icon name="brush" size={20} color={Colors.green} />}
            handlePress={customize}
          />
        </BottomActions>
      ) : null}
      <CenterModal
        isModalVisible={isPraised}
        handleModalDismiss={() => praise(false)}
        ModalIcon={<Icon name="check-circle" size={48} color={Colors.primary} />}
        modalTitle="Awesome!"
        modalBody="Your store theme has been successfully changed."
        modalButtonTitle="Customize your store"
        handleModalButtonPress={() => {
          // Closed first, or the praise would still be open on return from customising. The second
          // button leaves it open, so the website can be visited and customising chosen
          // afterwards.
          praise(false);
          customize();
        }}
        hasSecondaryButton
        secondaryButtonTitle="Visit your website"
        handleSecondaryButtonPress={() => url_link && openExternally(url_link)}
      />
    </Screen>
  );
}

/**
 * The large picture has the same 3:4 shape as the 36 by 48 thumbnail: in a window 360 wide it is
 * 360 - 2 * 16 = 328 wide and about 437 high.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  text: { ...Typography.bodyMedium, fontSize: 14, color: Colors.textGrey, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  thumbnail: { width: 48, height: 48, alignItems: 'center', borderRadius: 6, backgroundColor: Colors.greyLight, overflow: 'hidden' },
  switch: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
  picture: { marginTop: 8, aspectRatio: 3 / 4, borderWidth: 1, borderRadius: 8, borderColor: Colors.smokedGrey2, overflow: 'hidden' },
});
