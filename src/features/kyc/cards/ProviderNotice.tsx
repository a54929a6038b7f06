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

interface ProviderNoticeProps {
  /** For a page that has no room kept for it: where there was nothing to say at first, nothing comes up later. */
  isFirstOnly?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says that identities can't be verified at present, or can be again, until it is tapped or the state changes. */
export function ProviderNotice({ isFirstOnly = false, style }: ProviderNoticeProps) {
  const notice = useAppSelector(getProviderNotice);
  const [seen, setSeen] = useState({ notice, isClosed: isFirstOnly && !notice });
  if (seen.notice !== notice) setSeen({ notice, isClosed: isFirstOnly && seen.isClosed });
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
