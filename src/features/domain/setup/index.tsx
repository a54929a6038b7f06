/*
 * Offers the merchant two cards, one that leads to buying a domain and one that leads to
 * connecting a domain. Both are drawn from the same small table, so a card's texts and target are
 * changed there. The screen keeps no state and loads nothing: a press only navigates.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { useOwnersPage } from '@/features/auth/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Layout, Typography } from '@/theme';

/**
 * `as const` keeps each route as its exact name, which lets navigateToRoute check it; neither
 * route takes parameters. The route is also the card's key, so two cards must not share one.
 * `notice` is written out as undefined so that every entry has the field when the cards are drawn,
 * and no box appears for it.
 */
const ways = [
  {
    title: 'Buy a new domain ',
    text: 'Buy and register a domain name.',
    route: 'SEARCH_DOMAIN',
    notice: 'Domain activation may take up to 72 hours after purchase.',
  },
  { title: 'Connect to a domain', text: 'Connect to an existing domain', route: 'DOMAIN_PROVIDER', notice: undefined },
] as const;

/** Two ways to a domain: a new one, or one that the merchant has already. */
export default function DomainSetup() {
  useOwnersPage();
  // The header sits outside the scroll view and stays in place while the cards move.
  return (
    <Screen>
      <Header title="Domains" left />
      <ScrollView style={Layout.screen} contentContainerStyle={styles.content}>
        <Text role="heading" style={Typography.header1}>
          Add a Domain
        </Text>
        <Text style={styles.text}>
          A custom domain is the address that your website can be found on. When you connect your domain to your zavlo store, it will replace the link to your
          store with your domain name.
        </Text>
        <Text style={styles.question}>Choose how you want to proceed.</Text>
        {ways.map(({ title, text, notice, route }) => (
          <PressableRow key={route} leadsOn handlePress={() => navigateToRoute(route)} style={styles.card}>
            <View style={styles.about}>
              <Text style={Typography.bodyBigSemiBold}>{title}</Text>
              <Text style={styles.explanation}>{text}</Text>
              {notice ? (
                <View style={styles.notice}>
                  <Icon name="info" size={18} color={Colors.primary} />
                  <Text style={styles.noticeText}>{notice}</Text>
                </View>
              ) : null}
            </View>
          </PressableRow>
        ))}
      </ScrollView>
    </Screen>
  );
}

/**
 * `flex: 1` on the notice's text gives it the width left beside the icon, so a long notice wraps
 * there instead of running out of its box.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  text: { color: Colors.textGrey, marginTop: 8 },
  question: { ...Typography.bodyBigMedium, marginTop: 24, marginBottom: 4 },
  card: { marginTop: 12, paddingVertical: 16, borderWidth: 1, borderRadius: 6, borderColor: Colors.smokedGrey2 },
  about: { flex: 1 },
  explanation: { ...Typography.bodyMedium, color: Colors.textGrey },
  notice: { flexDirection: 'row', gap: 8, marginTop: 12, padding: 10, borderRadius: 4, backgroundColor: Colors.lighterGreen },
  noticeText: { ...Typography.bodyMedium, flex: 1 },
});
