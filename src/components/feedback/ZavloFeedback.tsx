/*
 * Draws an error notice from its props alone: an icon, a title if there is one, the trimmed body
 * and, with `hasInfoScreen`, a link. A tap on the link runs the caller's `handleCta`, opens the
 * info page with the `infoScreen...` props as its parameters, and answers `toastPromiseResolver`
 * with true. It keeps no state and takes no toast away itself.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { BlockTextLink } from '@/components/text/BlockTextLink';
import { Text } from '@/components/text/Text';
import { ROUTES } from '@/constants/routes';
import { navigateToRoute } from '@/navigation/core/navigate';
import { openExternally } from '@/platform/browser';
import { env } from '@/platform/env';
import type { FeedbackViewProps } from '@/services/feedback';
import { NETWORK_ERROR_TROUBLESHOOTING_STEPS, type InfoBodyPart } from '@/services/troubleshooting';
import { Colors, Typography } from '@/theme';

interface InfoPageParams {
  title: string;
  subtitle?: string;
  body: InfoBodyPart[];
  cta?: string;
  /**
   * A function among route parameters can't be serialized, and React Navigation warns of it.
   */
  handleCta?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<TextStyle>;
  bodyTextStyle?: StyleProp<TextStyle>;
}

/**
 * Merges the page's parameters into the shared `RouteParams`; `undefined` stands for opening the
 * page without any.
 */
declare module '@/navigation/core/params' {
  interface RouteParams {
    SINGLE_PAGE_INFO: InfoPageParams | undefined;
  }
}

const openBlog = () => {
  void openExternally(`${env.WEBSITE_URL}/blog`);
};

/** Explains a failure in white on a toast's dark ground; its link opens a page with what the user can do. */
export function ZavloFeedback({
  customIcon,
  title,
  body = '',
  hasInfoScreen = false,
  ctaText = 'How can I fix this issue?',
  handleCta,
  infoScreenTitle = 'Troubleshooting Network/Internet    Connection Issues',
  infoScreenSubtitle = '',
  infoScreenBody = NETWORK_ERROR_TROUBLESHOOTING_STEPS,
  infoScreenCta = 'Learn More About Zavlo',
  infoScreenHandleCta = openBlog,
  toastPromiseResolver,
}: FeedbackViewProps) {
  // `handleCta` runs first, so if it throws, neither the page opens nor the resolver is called.
  const openInfo = () => {
    handleCta?.();
    navigateToRoute(ROUTES.SINGLE_PAGE_INFO, {
      title: infoScreenTitle,
      subtitle: infoScreenSubtitle,
      body: infoScreenBody,
      cta: infoScreenCta,
      handleCta: infoScreenHandleCta,
    });
    toastPromiseResolver?.(true);
  };
  // `box-none` outside and `none` inside let touches on the icon and texts fall through, while the
  // link still takes its own.
  return (
    <View pointerEvents="box-none" style={styles.view}>
      <View pointerEvents="none" style={styles.view}>
        {customIcon ?? <Icon name="alert-circle" size={24} color={Colors.yellowDark} />}
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Text style={styles.body}>{body.trim()}</Text>
      </View>
      {hasInfoScreen ? <BlockTextLink linkText={ctaText} handleLinkPress={openInfo} linkStyle={styles.link} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 8 },
  title: { ...Typography.header1, color: Colors.white, textAlign: 'center' },
  body: { ...Typography.bodyBigger, color: Colors.white, textAlign: 'center' },
  link: { ...Typography.bodyBiggerMedium, color: Colors.white, textDecorationLine: 'underline' },
});
