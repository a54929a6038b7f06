/*
 * Shows the page that explains why an identity is verified, and opens the review sheet from its
 * Continue button. The page saves nothing itself: the sheet sits beside the content, is opened
 * through a ref, and picks the next route from the two parameters handed on to it.
 */
import { useRef } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IdentityCheck } from '@/assets/pictures/IdentityCheck';
import { IconButton } from '@/components/buttons/IconButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { LoadedRecord } from '@/features/settings/public';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { flagOf } from '@/utils/answer';
import { ReviewProfileModal } from './ReviewProfileModal';

/** Says what the verification is for, and begins it. */
function KycPromptModal() {
  // A link delivers parameters as text, and 'false' is a truthy string, so the flag goes through
  // flagOf before it is used. The tier falls back to 'tierTwo' when it is undefined, which matters
  // just where the choice of a tier is skipped.
  const { skipTierSelectionScreen, verificationTier = 'tierTwo' } = useParams('KYC_PROMPT');
  // The default stands in for an undefined name, on which toUpperCase would throw.
  const { name = '' } = useAppSelector(getAccountDetails);
  // Applied as padding inside the coloured page, so that the colour reaches the screen's edges
  // while the content keeps clear of them.
  const { top, bottom } = useSafeAreaInsets();
  const review = useRef<SheetRef>(null);
  // The hook inside the markup still runs on every render, as hooks must, since nothing is
  // returned before it. The light status bar is tied to focus because a screen lower in the stack
  // stays mounted and would otherwise keep its style in force.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      {useIsFocused() ? <StatusBar style="light" /> : null}
      <View style={styles.close}>
        <IconButton icon="close" label="Close" size={24} color={Colors.white} handlePress={() => goBack(resetToMainTabs)} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {'Let’s verify your \nIdentity'} {name.toUpperCase()}
        </Text>
        <Text style={styles.text}>{'We’re required by law to verify your identity before you can get settled and  start using Zavlo fully.'}</Text>
        <View style={styles.picture}>
          <IdentityCheck />
        </View>
      </ScrollView>
      <PrimaryButton
        title="Continue"
        color={Colors.white}
        titleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        handlePress={() => review.current?.open()}
      />
      <ReviewProfileModal sheet={review} skipTierSelectionScreen={flagOf(skipTierSelectionScreen)} verificationTier={verificationTier} />
    </View>
  );
}

/**
 * Without the wait the review form could start from an empty account and be saved over the real
 * one.
 */
export default () => (
  <LoadedRecord of="account">
    <KycPromptModal />
  </LoadedRecord>
);

/**
 * With flexGrow the content fills a tall screen, where the picture takes the height left over, and
 * can still scroll on a short one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  close: { alignItems: 'flex-end', paddingHorizontal: 8, paddingTop: 8 },
  content: { flexGrow: 1, paddingHorizontal: 24, gap: 12 },
  title: { ...Typography.headerLarge, lineHeight: 38, color: Colors.white },
  text: { color: Colors.white },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  button: { width: 'auto', marginHorizontal: 24, marginBottom: 24, boxShadow: 'none' },
  buttonTitle: { color: Colors.primary },
});
