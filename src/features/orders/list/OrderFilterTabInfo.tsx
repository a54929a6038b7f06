import { useStore } from 'react-redux';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { withViewedFlag } from '@/components/account/appFlags';
import { useAppFlags } from '@/components/account/useAppFlags';
import { InlineIconButton } from '@/components/buttons/InlineIconButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import type { RootState } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import type { OrdersTab } from '../types';
import { tabOf } from './tabs';

interface OrderFilterTabInfoProps {
  activeTab: OrdersTab;
  /** The name under which the account keeps that this was read. */
  tab_key: string;
}

/** Explains a quick tab until it is dismissed. */
export function OrderFilterTabInfo({ activeTab, tab_key }: OrderFilterTabInfoProps) {
  const store = useStore<RootState>();
  const {
    flags,
    appFlagsMutation: { mutate, variables, isPending, isError },
  } = useAppFlags();
  // What was sent counts until the account has been loaded again.
  const isSent = !isError && variables?.mobile_updates?.[tab_key] !== undefined;
  if (flags?.[tab_key] || (isSent && !isPending)) return null;
  return (
    <View style={styles.line}>
      <Icon name="info" size={18} color={Colors.primary} />
      <Text style={styles.text}>{tabOf(activeTab).info}</Text>
      {isSent ? (
        <ActivityIndicator size="small" color={Colors.primary} />
      ) : (
        <InlineIconButton
          icon="close"
          size={16}
          color={Colors.arrowGrey}
          label="Dismiss info"
          handlePress={() => mutate(withViewedFlag(getAccountDetails(store.getState()), tab_key))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginHorizontal: 16,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  text: { ...Typography.bodySmall, lineHeight: 18, flex: 1, color: Colors.textGrey },
});
