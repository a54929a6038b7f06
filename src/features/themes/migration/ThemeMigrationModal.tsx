/*
 * Covers the page with an offer to move the shop to the new themes and carries out the move. The
 * button starts the change; success closes the page, reads the store again and leads to the
 * themes, while a failure merely unlocks the way out. Visibility belongs to the parent, so this
 * component can only ask to be closed.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Icon } from '@/components/icons/Icon';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { ShowFlashMessage } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
import { Colors, Typography } from '@/theme';
import { useMigrateStoreTheme } from '../api/useMigrateStoreTheme';
import { AnimatedScrollingImage } from './AnimatedScrollingImage';

interface ThemeMigrationModalProps {
  modalVisible: boolean;
  closeModal: () => void;
}

const TITLE = "Transform Your Website with Zavlo's New Themes!";
/**
 * The sentences also serve as React keys and must differ from each other.
 */
const gains = [
  'Change the colour of your website to fit your brand',
  'Add different sections to your websites',
  'Run sales with a dedicated section and page',
  'Create engaging call-to-action buttons',
  'Implement a responsive design for mobile users',
  'Beautiful and aesthetically pleasing website UI',
];

/** Moves a shop from the single template to the themes. There is no way round it, except after it has failed. */
export function ThemeMigrationModal({ modalVisible, closeModal }: ThemeMigrationModalProps) {
  const navigation = useNavigation();
  // Once set it stays set, so the page can be left even while a second attempt is running.
  const [hasFailed, setFailed] = useState(false);
  const { run: migrate, isBusy } = useMigrateStoreTheme(
    () => {
      // Closes the page before any navigation, so that it doesn't lie over the screen that
      // follows.
      closeModal();
      ShowFlashMessage({ type: 'success', message: 'Upgrade Complete', description: 'You can now explore new themes' });
      // The store's record says which themes the shop has; without reading it again the app would
      // go on treating the shop as one that hasn't moved.
      dispatch(fetchStoreInfo());
      // The move can take a while. Someone who has gone to another screen meanwhile gets the
      // message but isn't pulled away from there.
      if (navigation.isFocused()) navigateToRoute('NEW_STORE_THEME');
    },
    () => setFailed(true),
  );
  return (
    <FullPage
      isVisible={modalVisible}
      handleDismiss={() => {
        // Until an attempt has failed, a request to dismiss is ignored, also during the first
        // attempt.
        if (hasFailed) closeModal();
      }}
      label={TITLE}
    >
      <AnimatedScrollingImage />
      <ScrollView style={styles.body} contentContainerStyle={styles.texts}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text style={styles.text}>Upgrade to stunning, high-performance themes designed to grab attention and make shopping seamless.</Text>
        <View style={styles.box}>
          <Text style={Typography.bodyMediumSemiBold}>Our new Zavlo Website Templates offer you:</Text>
          {gains.map((gain) => (
            <View key={gain} style={styles.gain}>
              <Icon name="check-circle" size={18} color={Colors.primary} />
              <Text style={styles.gainText}>{gain}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <BottomActions>
        <PrimaryButton title={isBusy ? 'Migrating Your Store…' : 'Start Upgrade'} loading={isBusy} handlePress={() => migrate()} />
      </BottomActions>
    </FullPage>
  );
}

/**
 * `body` takes the same flex as the box of the moving picture, so the two share the height above
 * the button. The picture stops at half the window, and the texts scroll in what remains.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  texts: { paddingHorizontal: 16, paddingBottom: 24 },
  title: { ...Typography.header1, fontSize: 25, lineHeight: 31, textAlign: 'center' },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center', marginTop: 8, marginBottom: 24 },
  box: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.lighterGreen },
  gain: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  gainText: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
});
