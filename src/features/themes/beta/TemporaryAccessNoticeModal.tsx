/*
 * Asks, before a beta theme is tried, whether to buy it with a coupon or to install it for the
 * test. Either choice closes the notice; the purchase is handed to the parent, while the install
 * is sent from here. Once the install has succeeded, a full page leads on to the theme's preview
 * or to the list of themes. The two layers have separate switches: the parent holds the one for
 * the notice, isInstalled is the one for the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { DialogCard } from '@/components/overlays/DialogCard';
import { FullPage } from '@/components/overlays/FullPage';
import { ActivityStatus } from '@/components/results/ActivityStatus';
import { Text } from '@/components/text/Text';
import { navigateToRoute, replaceRoute } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { useChange } from '@/services/useChange';
import { Colors, Typography } from '@/theme';
import { refreshThemes } from '../api/kept';
import { useSingleTheme } from '../api/queries';
import { installTheme } from '../api/requests';
import { readTheme } from '../logic/readTheme';
import { Paragraph, Point } from './parts';

interface TemporaryAccessNoticeModalProps {
  isModalVisible: boolean;
  closeModal: () => void;
  themeId: number;
  /** Buys the theme for good, at a lower price. */
  purcahseThemneWithCoupon: () => void;
}

/** Before a shop tries a theme that is not on sale yet: it has it only for a while. */
export function TemporaryAccessNoticeModal({ isModalVisible, closeModal, themeId, purcahseThemneWithCoupon }: TemporaryAccessNoticeModalProps) {
  const navigation = useNavigation();
  // Needed only for the name on the page after the install. Until it has loaded, readTheme is
  // given undefined.
  const { data: theme } = useSingleTheme(themeId);
  // Kept apart from isModalVisible, because the notice has closed by the time this turns true. The
  // parent must therefore keep this component mounted while the notice is hidden, or the page
  // would never appear.
  const [isInstalled, setInstalled] = useState(false);
  const { run: install, isBusy } = useChange({
    send: () => installTheme(themeId),
    handleDone: () => {
      refreshThemes();
      // The answer can come long after the notice has closed. If the merchant has gone to another
      // screen by then, the page doesn't cover it, but the themes are refreshed either way.
      if (navigation.isFocused()) setInstalled(true);
    },
    reload: refreshThemes,
  });
  // Sends nothing itself: the parent is told to buy first, then to hide the notice.
  const buy = () => {
    purcahseThemneWithCoupon();
    closeModal();
  };
  // The install isn't awaited. The notice closes at once, and the result arrives later in
  // handleDone above.
  const test = () => {
    void install();
    closeModal();
  };
  // Dismissing the page leads here too, so it can't be closed without going to the list. The page
  // is hidden first, since this component may stay mounted after the navigation and would go on
  // showing it.
  const showThemes = () => {
    setInstalled(false);
    navigateToRoute('NEW_STORE_THEME', { index: '0' });
  };
  const showTheme = () => {
    setInstalled(false);
    replaceRoute('MY_THEME_PREVIEW', { id: themeId });
  };
  return (
    <>
      <DialogCard isVisible={isModalVisible} label="Temporary Access Notice" handleDismiss={closeModal} margin={20} style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <Icon name="alert-circle" size={44} color={Colors.yellow} />
          <Text role="heading" style={Typography.header2}>
            Temporary Access Notice
          </Text>
          <Text style={styles.line}>You’ve chosen an exciting beta theme to test!</Text>
          <View style={styles.box}>
            <Text style={Typography.bodyMediumSemiBold}>Here’s what you need to note:</Text>
            <Point>Your store returns to the default theme by itself when the testing ends.</Point>
            <Point>As a beta tester you can buy the theme at a discount and own it for good.</Point>
            <Point>If your store runs a sale, test the theme before or after it.</Point>
          </View>
          <Text style={Typography.bodyBigSemiBold}>Want to keep the look?</Text>
          <Paragraph>
            You can own this theme forever and enjoy up to 20% discount from now till beta testing ends. Use this coupon code:{' '}
            <Text style={styles.code}>{env.THEME_SALE_CODE}</Text>
          </Paragraph>
          <PrimaryButton title="Purchase theme with coupon code" handlePress={buy} />
          <PrimaryButton title="Continue with Beta Test" mode="outlined" handlePress={test} loading={isBusy} />
        </ScrollView>
      </DialogCard>
      <FullPage isVisible={isInstalled} handleDismiss={showThemes} label="Awesome!">
        <ActivityStatus
          activityTitle="Awesome!"
          activityInformation={`You can start testing ${readTheme(theme).name} and give us feedback. Thank you!`}
          primaryButtonTitle="Apply and Customise Theme"
          handlePrimaryButtonPress={showTheme}
          hasSecondaryButton
          secondaryButtonTitle="Okay"
          handleSecondaryButtonPress={showThemes}
        />
      </FullPage>
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10 },
  content: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 32 },
  line: { textAlign: 'center', color: Colors.textGrey },
  box: { alignSelf: 'stretch', gap: 8, padding: 14, borderRadius: 6, backgroundColor: Colors.lightOrange },
  code: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
