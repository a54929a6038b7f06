import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Icon } from '@/components/icons/Icon';
import { BottomModal } from '@/components/overlays/BottomModal';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { messagingCredits } from '../../logic/credits';
import { CampaignContent } from '../CampaignContent';
import type { Preview } from './usePreview';

/** Shows a campaign as it will arrive and what it costs. It stays open while the merchant buys credits. */
export function PreviewCampaignModal({ preview: { sheet, estimated, isSending, confirm, handleClosing } }: { preview: Preview }) {
  const balance = messagingCredits(useAppSelector(getStoreDetails));
  const title = (
    <View style={styles.title}>
      <Text role="heading" style={Typography.header1}>
        Send Message
      </Text>
      <View style={styles.chip}>
        <Icon name="wallet" size={14} color={Colors.primary} />
        <Text style={styles.chipText}>Credit: {balance}</Text>
      </View>
    </View>
  );
  return (
    <BottomModal
      ref={sheet}
      label="Send Message"
      titleComponent={title}
      hasCustomHeight
      customHeight={1 / 1.1}
      primaryButtonTitle="Send Campaign"
      handlePrimaryButtonPress={confirm}
      loading={isSending}
      isCloseDisabled={isSending}
      handleModalClosing={handleClosing}
    >
      <View style={styles.cost}>
        <Icon name="info" size={18} color={Colors.primary} />
        <Text style={styles.costText}>
          This campaign message would cost {estimated?.credits} messaging credits.{'\n'}
          <Text role="link" onPress={() => navigateToRoute('PURCHASE_MESSAGING_CREDIT')} style={styles.link}>
            Get more credits
          </Text>
        </Text>
      </View>
      <Divider style={styles.divider} />
      {estimated ? (
        <>
          <Text style={styles.name}>{estimated.request.name}</Text>
          <CampaignContent {...estimated.request} />
        </>
      ) : null}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: Colors.lighterGreen,
  },
  chipText: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  cost: { flexDirection: 'row', gap: 8 },
  costText: { ...Typography.bodyMedium, flex: 1 },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary, textDecorationLine: 'underline' },
  divider: { marginVertical: 16 },
  name: { ...Typography.bodyBiggerSemiBold, marginBottom: 8 },
});
