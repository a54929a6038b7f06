import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { showToast } from '@/services/feedback';
import { Colors, Shadows, Typography } from '@/theme';

/** No card needs some of it yet: that is there for the services still to come. */
export interface IntegrationTypeCardProps {
  title: string;
  text?: string;
  icon: IconName;
  /** Stands below the text. */
  renderStatus?: ReactNode;
  /** What the switch shows. */
  connected?: boolean;
  /** The app is not offered yet. */
  unavailable?: boolean;
  unavailableMessage?: string;
  disabled?: boolean;
  disabledMessage?: string;
  isStoreEligibleForFeature?: () => boolean;
  /** Where it is connected, or what connects it. */
  route?: 'META_ONBOARDING' | 'GMB_ONBOARDING' | 'GMB_OVERVIEW';
  handleFeatureConnection?: () => void;
  handleFeatureDisconnection?: () => void;
  /** A bar below the card. */
  hasButtomInset?: boolean;
  buttomInsetIconComponent?: ReactNode;
  buttomInsetMessage?: string;
  handleButtomInsetPress?: () => void;
  hasInsetInfoSection?: boolean;
  handleInsetInfoPress?: () => void;
}

/** Connects the app or takes the connection back, unless there is a reason against it. */
function press({
  unavailable,
  unavailableMessage = 'This feature is not available yet. Stay tuned...',
  disabled,
  disabledMessage = "Can't perform this action yet. Check back later",
  connected,
  handleFeatureDisconnection,
  isStoreEligibleForFeature = () => true,
  route,
  handleFeatureConnection,
}: IntegrationTypeCardProps) {
  if (unavailable) showToast(unavailableMessage);
  else if (disabled) showToast(disabledMessage);
  else if (connected) handleFeatureDisconnection?.();
  else if (!isStoreEligibleForFeature()) return;
  else if (route) navigateToRoute(route);
  else handleFeatureConnection?.();
}

/** Another service, with a switch that shows whether the shop is connected to it. The switch moves only when that has changed. */
export function IntegrationTypeCard(card: IntegrationTypeCardProps) {
  const { title, text, icon, renderStatus, connected, unavailable, hasButtomInset, buttomInsetIconComponent, buttomInsetMessage, handleButtomInsetPress } =
    card;
  return (
    <View style={styles.card}>
      <View style={[styles.row, unavailable && styles.unavailable]}>
        <View style={styles.disc}>
          <Icon name={icon} color={Colors.primary} />
        </View>
        <View style={styles.texts}>
          <Text style={Typography.bodyBigSemiBold}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
          {renderStatus}
        </View>
        <SwitchInputComponent aria-label={title} value={connected} handleValueChange={() => press(card)} />
      </View>
      {hasButtomInset ? (
        <View style={styles.row}>
          <Pressable role="button" onPress={handleButtomInsetPress} style={({ pressed }) => [styles.inset, pressed && styles.unavailable]}>
            {buttomInsetIconComponent}
            <Text style={styles.insetText}>{buttomInsetMessage}</Text>
          </Pressable>
          {card.hasInsetInfoSection ? <IconButton icon="info" label={`About ${title}`} handlePress={() => card.handleInsetInfoPress?.()} /> : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  unavailable: { opacity: 0.6 },
  disc: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22, backgroundColor: Colors.lighterGreen },
  texts: { flex: 1 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
  inset: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
    boxShadow: Shadows.low,
  },
  insetText: { ...Typography.bodyMedium, flex: 1 },
});
