import { isValidElement, type ReactElement } from 'react';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StatusSuccess } from '@/assets/pictures/StatusSuccess';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TextLink } from '@/components/text/TextLink';
import { goBack } from '@/navigation/core/navigate';
import { useBackButton } from '@/navigation/core/useBackButton';
import { Colors, Layout } from '@/theme';
import { StatusMessage } from './StatusMessage';

/** Handed on in memory: the screen shows nothing that isn't among them, except the picture. */
export interface ActivityStatusParams {
  statusIcon?: ReactElement;
  activityTitle?: string;
  activityInformation?: string;
  hasPrimaryButton?: boolean;
  primaryButtonTitle?: string;
  handlePrimaryButtonPress?: () => unknown;
  hasSecondaryCTA?: boolean;
  secondaryCTATitle?: string;
  handleSecondaryCTAPress?: () => unknown;
}

declare module '@/navigation/core/params' {
  interface RouteParams {
    ACTIVITY_STATUS: ActivityStatusParams | undefined;
  }
}

// A link or a push can open the screen too, with anything in the place of a function or a text.
const handler = (value: unknown) => (typeof value === 'function' ? (value as () => unknown) : undefined);
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * The end of a flow as a screen of its own. It goes nowhere by itself: every way on is its caller's. The phone's back button does what its
 * own does, for what lies beneath is done.
 */
export default function ActivityStatusScreen({ route }: { route: { params?: ActivityStatusParams } }) {
  const params = route.params ?? {};
  const goOn = handler(params.handlePrimaryButtonPress);
  useBackButton(goOn ?? goBack);
  return (
    <View style={Layout.screen}>
      <StatusBar style="dark" />
      <ScrollView contentContainerStyle={styles.content}>
        <StatusMessage
          icon={isValidElement(params.statusIcon) ? params.statusIcon : <StatusSuccess />}
          title={text(params.activityTitle)}
          information={text(params.activityInformation)}
        />
      </ScrollView>
      {params.hasPrimaryButton || params.hasSecondaryCTA ? (
        <BottomActions containerStyle={styles.bar} mainContainerStyle={styles.actions}>
          {params.hasPrimaryButton ? <PrimaryButton title={text(params.primaryButtonTitle)} handlePress={goOn} containerStyle={styles.button} /> : null}
          {params.hasSecondaryCTA ? (
            <TextLink linkText={text(params.secondaryCTATitle)} handleLinkPress={handler(params.handleSecondaryCTAPress)} linkStyle={styles.link} />
          ) : null}
        </BottomActions>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20 },
  bar: { boxShadow: 'none' },
  actions: { flexDirection: 'column' },
  button: { marginBottom: 20 },
  link: { color: Colors.textGrey },
});
