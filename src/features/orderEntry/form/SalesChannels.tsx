import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { SalesChannelCard } from '@/components/display/SalesChannelCard';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { SALES_CHANNEL_VALUES_ITEMS } from '@/constants/salesChannels';
import { trackEvent } from '@/services/analytics';
import { Colors, Typography } from '@/theme';
import type { ChangeDraft } from './useOrderForm';

interface SalesChannelsProps {
  origin: string;
  disabled: boolean;
  changeDraft: ChangeDraft;
}

const FIRST = 8;

/** Where the sale was made. */
export const SalesChannels = memo(({ origin, disabled, changeDraft }: SalesChannelsProps) => {
  const [isExpanded, setExpanded] = useState(false);
  const choose = (selectedValue: string) => {
    changeDraft(() => ({ origin: selectedValue }));
    void trackEvent(AnalyticsConstants.ZAVLO_ORDER_SALES_CHANNEL_SELECTED, { selectedValue }, 'uxcam');
  };
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        Select Sales Channel
      </Text>
      <Divider style={styles.divider} />
      <View role="radiogroup" aria-label="Select Sales Channel" style={styles.grid}>
        {SALES_CHANNEL_VALUES_ITEMS.slice(0, isExpanded ? undefined : FIRST).map((channel) => (
          <SalesChannelCard
            key={channel.origin}
            items={channel}
            title={channel.title}
            columnWidth="22%"
            selected={channel.origin === origin}
            disabled={disabled}
            onPress={choose}
          />
        ))}
      </View>
      <Pressable
        role="button"
        aria-label={isExpanded ? 'Fewer channels' : 'More channels'}
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
      >
        <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.primary} />
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: 1, borderColor: Colors.borderGrey },
  title: { ...Typography.bodyBigSemiBold, padding: 12 },
  divider: { backgroundColor: Colors.borderGrey },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 9, paddingTop: 12 },
  toggle: { height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
