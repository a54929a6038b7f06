import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/state/rootState';
import { Colors } from '@/theme';
import { getProviderNotice } from '../state/selectors';
import { QuickFeatureInfo } from './QuickFeatureInfo';

const texts = {
  restored: 'The KYC verification service has been restored. You can proceed to upgrade your account.',
  down: 'We are currently experiencing downtime on KYC from our service providers. We apologize for the inconvenience. Please try again in a few hours.',
};

/** Says that identities can't be verified at present, or can be again, until it is tapped or the state changes. */
export function ProviderNotice({ style }: { style?: StyleProp<ViewStyle> }) {
  const notice = useAppSelector(getProviderNotice);
  const [seen, setSeen] = useState({ notice, isClosed: false });
  if (seen.notice !== notice) setSeen({ notice, isClosed: false });
  if (!notice || (seen.isClosed && seen.notice === notice)) return null;
  const isRestored = notice === 'restored';
  return (
    <QuickFeatureInfo
      contentDesc={texts[notice]}
      handlePress={() => setSeen({ notice, isClosed: true })}
      infoIconColor={isRestored ? Colors.primary : undefined}
      wrapperStyle={[isRestored && styles.restored, style]}
    />
  );
}

const styles = StyleSheet.create({ restored: { backgroundColor: Colors.white, borderColor: Colors.grey9 } });
