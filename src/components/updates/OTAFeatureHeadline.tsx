/*
 * Draws a scrolling page with a headline, a row for each entry of a fixed list, and a button that
 * stays below the scrolled part. It holds no state: `onDismiss` goes straight to the button. The
 * same component serves as a screen and as a page that somebody else closes, which is why the
 * handler is optional.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';

/**
 * The numbers set how many rows there are and serve as their keys; the rows' words don't depend on
 * them.
 */
const items = [1, 2, 3];

/** A page on new features. Opened as a screen of its own it has nothing to close. */
export default function OTAFeatureHeadline({ onDismiss }: { onDismiss?: () => void }) {
  // Added to the page and not to the scrolled content, so the text doesn't slide under the status
  // bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[Layout.screen, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          New Feature Headline 🎉
        </Text>
        <Text style={styles.subtitle}>Here’s what you can do</Text>
        {items.map((item) => (
          <View key={item} style={styles.item}>
            <Text style={styles.sign}>🚀</Text>
            <View style={styles.texts}>
              <Text style={Typography.bodyBigSemiBold}>Create Discount Codes</Text>
              <Text style={styles.text}>Create coupon codes for your customers to make discount purchases on your website.</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Ok" handlePress={onDismiss} />
      </BottomActions>
    </View>
  );
}

/**
 * `texts` takes the width that the sign leaves, so long lines wrap beside it.
 */
const styles = StyleSheet.create({
  content: { padding: 24 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 24 },
  subtitle: { color: Colors.textGrey, textAlign: 'center', marginTop: 4, marginBottom: 24 },
  item: { flexDirection: 'row', gap: 12, marginBottom: 24 },
  sign: { fontSize: 24, lineHeight: 32 },
  texts: { flex: 1 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
});
