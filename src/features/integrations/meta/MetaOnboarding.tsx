/*
 * Shows what the integration offers, a foldable list of requirements and two ways out: on to
 * META_ONBOARDING_STEP1, or away by Dismiss. The steps come from requirements.ts and are drawn by
 * RequirementStep, while the address behind Learn More comes from guides.ts. The fold is the only
 * state kept here. Where Dismiss leads is decided by useFirstSignIn from the route's params: the
 * main tabs on the first steps, the integrations otherwise.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { openPage } from '@/services/openPage';
import { Colors, Layout, Typography } from '@/theme';
import { guides } from './guides';
import { RequirementStep } from './RequirementStep';
import { requirements } from './requirements';
import { useFirstSignIn } from './useFirstSignIn';

/** What a connection with Meta brings, and what it needs. */
export default function MetaOnboarding() {
  const { dismiss } = useFirstSignIn();
  // Folded at first. While it is, the steps are not rendered at all, so neither a screen reader
  // nor a test finds them.
  const [isOpen, setOpen] = useState(false);
  // The event is sent before the page is left, but nothing waits for it: void drops the promise,
  // so slow statistics can't hold the merchant back.
  const leave = () => {
    // The second argument is for properties, of which there are none; undefined keeps its place,
    // so that the list of services comes third.
    void trackEvent(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_STAGE_2_DISMISS, undefined, ['customer_io', 'mixpanel', 'uxcam']);
    dismiss();
  };
  // Numbers start at 1 although index starts at 0, so the six requirements show 1 to 6. The header
  // is the key of a step, hence two requirements must not share one. The second card has its row
  // inside a Pressable instead of taking the row style itself: the steps then unfold below that
  // row, and a tap on a step doesn't fold the card.
  return (
    <Screen style={styles.plain}>
      <ScrollView style={Layout.screen} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <View style={styles.disc}>
            <Icon name="meta" size={36} color={Colors.primary} />
          </View>
          <Text role="heading" style={styles.title}>
            Connect to Meta
          </Text>
          <Text style={styles.text}>Here’s what you can do</Text>
        </View>
        <View style={[styles.card, styles.feature]}>
          <SalesChannelLogo origin="instagram" size={40} />
          <View style={styles.texts}>
            <Text style={Typography.bodyBigSemiBold}>Instagram Integration</Text>
            <Text numberOfLines={2} style={styles.small}>
              Take IG messaging to a new level, add CTA to profile & Complete orders in the chat.
            </Text>
            <Pressable role="link" onPress={() => openPage(guides.integration)} style={({ pressed }) => [styles.more, pressed && styles.pressed]}>
              <Text style={styles.link}>Learn More</Text>
              <Icon name="arrow-right" size={14} color={Colors.primary} />
            </Pressable>
          </View>
        </View>
        <View style={styles.card}>
          <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={({ pressed }) => [styles.feature, pressed && styles.pressed]}>
            <View style={styles.texts}>
              <Text style={Typography.bodyBigSemiBold}>Meta Connection Requirements</Text>
              <Text style={styles.small}>Here’s what you have to do to successfully connect to Meta</Text>
            </View>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.arrowGrey} />
          </Pressable>
          {isOpen ? (
            <View style={styles.steps}>
              {requirements.map((step, index) => (
                <RequirementStep key={step.stepHeader} stepNumber={index + 1} step={step} />
              ))}
            </View>
          ) : null}
        </View>
      </ScrollView>
      <BottomActions mainContainerStyle={styles.actions}>
        <PrimaryButton title="Connect to Meta" handlePress={() => navigateToRoute('META_ONBOARDING_STEP1')} />
        <TextLink linkText="Dismiss" handleLinkPress={leave} linkStyle={styles.dismiss} />
      </BottomActions>
    </Screen>
  );
}

/**
 * The link row is at least 44 high to be easy to touch; its bottom margin of -12 lets it reach
 * into the card's padding of 16, which leaves 4 below it. The disc is round because its radius,
 * 36, is half of 72.
 */
const styles = StyleSheet.create({
  plain: { backgroundColor: Colors.white },
  page: { gap: 16, padding: 16 },
  head: { alignItems: 'center', gap: 4, paddingVertical: 16 },
  disc: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', borderRadius: 36, backgroundColor: Colors.lighterGreen },
  title: { ...Typography.header, marginTop: 8 },
  text: { color: Colors.textGrey },
  card: { padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  small: { ...Typography.bodyMedium, color: Colors.textGrey },
  more: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: -12 },
  pressed: { opacity: 0.6 },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  steps: { gap: 20, marginTop: 20 },
  actions: { flexDirection: 'column', gap: 16 },
  dismiss: { color: Colors.textGrey },
});
