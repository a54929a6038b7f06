/*
 * Shows a page of text made wholly from its route parameters: a title, an optional subtitle, a
 * scrolling body and an optional button. The body is a list of pieces nested in one Text, so links
 * and plain pieces run on as one flowing text.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Text } from '@/components/text/Text';
import { ROUTES } from '@/constants/routes';
import { openExternally } from '@/platform/browser';
import { NETWORK_ERROR_TROUBLESHOOTING_STEPS_TYPE_LINK } from '@/services/troubleshooting';
import { listOf } from '@/utils/answer';
import { Colors, Fonts, Typography } from '@/theme';
import { useParams } from './core/useParams';

/** A page to read: its opener gives the title, the flowing text with its links, and a button where one is wanted. */
export default function SinglePageInfo() {
  // The back button depends on canGoBack, as nothing may lie beneath this page.
  const navigation = useNavigation();
  // The button needs both cta and a handleCta that is a function; with one of them alone none is
  // drawn.
  const { title, subtitle, body, bodyStyle, bodyTextStyle, containerStyle, cta, handleCta } = useParams(ROUTES.SINGLE_PAGE_INFO);
  // A link piece shows its placeholder, or its data when that is empty, and a press opens data
  // outside the app. For other pieces the later style wins: one with both isSubheading and isBold
  // takes what bold sets over subheading, and bodyTextStyle overrides both.
  return (
    <Screen style={containerStyle}>
      <Header
        title="Zavlo Learn"
        left={navigation.canGoBack()}
        showLeft={navigation.canGoBack()}
        handleLeftPress={() => navigation.goBack()}
        containerStyle={styles.header}
      />
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Text style={bodyStyle}>
          {listOf(body).map(({ type, data, placeholder, isSubheading, isBold }, index) =>
            type === NETWORK_ERROR_TROUBLESHOOTING_STEPS_TYPE_LINK ? (
              <Text key={index} role="link" style={styles.link} onPress={() => openExternally(data)}>
                {placeholder || data}
              </Text>
            ) : (
              <Text key={index} style={[styles.text, isSubheading && styles.subheading, isBold && styles.bold, bodyTextStyle]}>
                {data}
              </Text>
            ),
          )}
        </Text>
      </ScrollView>
      {cta && typeof handleCta === 'function' ? (
        <BottomActions>
          <PrimaryButton title={cta} handlePress={handleCta} />
        </BottomActions>
      ) : null}
    </Screen>
  );
}

/**
 * The body's flex of 1 gives it the height left over, which keeps the button below the scrolling
 * text.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: 'transparent' },
  head: { paddingHorizontal: 16, paddingBottom: 16 },
  title: Typography.header1,
  subtitle: { fontFamily: Fonts.CalibreItalic, marginTop: 4 },
  body: { flex: 1, backgroundColor: Colors.white },
  content: { padding: 16 },
  text: Typography.bodyBigger,
  subheading: Typography.bodyBiggerSemiBold,
  bold: Typography.bodyBiggerMedium,
  link: { ...Typography.bodyBiggerSemiBold, color: Colors.primary },
});
