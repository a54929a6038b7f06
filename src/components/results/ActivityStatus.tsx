/*
 * Draws a scrolling view from its props alone: a picture sized here, the message through
 * StatusMessage, whatever the caller adds, then the actions. It keeps no state and doesn't
 * navigate; presses go to the caller's handlers and the loading flags come from the caller too.
 * StatusOverlay wraps it and sets the props of the link itself, to open its question about
 * cancelling.
 */
import type { ComponentType, ReactNode } from 'react';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusError } from '@/assets/pictures/StatusError';
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { StatusWarning } from '@/assets/pictures/StatusWarning';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TextLink } from '@/components/text/TextLink';
import { Colors } from '@/theme';
import { StatusMessage } from './StatusMessage';

/**
 * A component rather than an element, because the size is set where it is drawn: 150 by 150.
 */
type Picture = ComponentType<{ width?: number; height?: number }>;

interface ActivityStatusProps {
  /** Picks the picture; with any other value it is `customIcon`. */
  type?: 'success' | 'error' | 'warn' | (string & {});
  /**
   * Counts only when `type` is given and is none of the three known ones. Left out, `type` becomes
   * 'success', and that picture wins over this one.
   */
  customIcon?: Picture;
  /**
   * Left out, it reads "Success", whatever the `type`; an empty string stays empty, and
   * StatusMessage then draws no heading.
   */
  activityTitle?: string;
  activityInformation?: string;
  /** Draws something under the text. */
  renderInfo?: () => ReactNode;
  /**
   * On by default: a caller that wants no button has to pass false.
   */
  hasPrimaryButton?: boolean;
  primaryButtonTitle?: string;
  handlePrimaryButtonPress?: () => unknown;
  primaryLoading?: boolean;
  hasSecondaryButton?: boolean;
  secondaryButtonTitle?: string;
  handleSecondaryButtonPress?: () => unknown;
  secondaryLoading?: boolean;
  hasSecondaryCTA?: boolean;
  secondaryCTATitle?: string;
  handleSecondaryCTAPress?: () => unknown;
  /** Gives the link the look of a bordered button. */
  makeCTAButton?: boolean;
}

/**
 * The value type includes undefined, so that a lookup with an unknown `type` has to be given a
 * fallback.
 */
const pictures: Record<string, Picture | undefined> = { success: StatusSuccess, error: StatusError, warn: StatusWarning };

/** The end of a flow, in place of a screen's content: how it went, and up to three ways on. */
export function ActivityStatus({
  type = 'success',
  customIcon,
  activityTitle = 'Success',
  activityInformation,
  renderInfo,
  hasPrimaryButton = true,
  primaryButtonTitle = 'Done',
  handlePrimaryButtonPress,
  primaryLoading,
  hasSecondaryButton = false,
  secondaryButtonTitle = '',
  handleSecondaryButtonPress,
  secondaryLoading,
  hasSecondaryCTA = false,
  secondaryCTATitle = 'Dismiss',
  handleSecondaryCTAPress,
  makeCTAButton = false,
}: ActivityStatusProps) {
  const { top, bottom } = useSafeAreaInsets();
  // With 'error' this is StatusError even if a `customIcon` is passed; with 'custom' it is
  // `customIcon`, or StatusSuccess when there is none.
  const Shown = pictures[type] ?? customIcon ?? StatusSuccess;
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: 20 + top, paddingBottom: 20 + bottom }]}>
      <StatusBar style="dark" hidden={false} />
      <StatusMessage icon={<Shown width={150} height={150} />} title={activityTitle} information={activityInformation} />
      {renderInfo?.()}
      <View style={styles.actions}>
        {hasPrimaryButton ? (
          <PrimaryButton title={primaryButtonTitle} handlePress={handlePrimaryButtonPress} loading={primaryLoading} containerStyle={styles.button} />
        ) : null}
        {hasSecondaryButton ? (
          <PrimaryButton
            mode="outlined"
            title={secondaryButtonTitle}
            handlePress={handleSecondaryButtonPress}
            loading={secondaryLoading}
            containerStyle={styles.secondary}
          />
        ) : null}
        {hasSecondaryCTA ? (
          <TextLink
            linkText={secondaryCTATitle}
            handleLinkPress={handleSecondaryCTAPress}
            linkStyle={makeCTAButton ? styles.borderedLink : styles.link}
            containerStyle={makeCTAButton && styles.border}
          />
        ) : null}
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` centres short content on the page and still lets long content scroll. The bordered
 * link takes two styles: `border` draws the box around it, `borderedLink` colours its text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20 },
  actions: { alignItems: 'center', marginTop: 18 },
  button: { marginBottom: 20 },
  secondary: { marginBottom: 20, elevation: 0 },
  link: { color: Colors.textGrey },
  borderedLink: { color: Colors.green, textAlign: 'center' },
  border: { width: '100%', height: 50, justifyContent: 'center', borderWidth: 1, borderColor: Colors.green, borderRadius: 5 },
});
