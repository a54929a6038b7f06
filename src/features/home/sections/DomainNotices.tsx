import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { openDomain } from '@/features/domain/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAwaited } from '@/navigation/core/useAwaited';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { expiredNotice, expiringNotice, type DomainNotice } from '../logic/domains';

interface NoticeProps extends DomainNotice {
  isBusy: boolean;
  handlePress: () => void;
}

function Notice({ text, isBusy, handlePress }: NoticeProps) {
  const isOwner = useIsOwner();
  const press = usePressOnce(handlePress);
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.notice, pressed && styles.pressed]}>
      <View style={styles.sign}>
        {isBusy ? <ActivityIndicator size={14} color={Colors.primary} /> : <Icon name="alert-circle" size={16} color={Colors.red} />}
      </View>
      <Text style={styles.text}>
        {text} <Text style={styles.link}>{isOwner ? 'click to renew' : 'see details'}</Text>
      </Text>
    </Pressable>
  );
}

/** Domains of the shop that run out, or have done so. Each leads to where the owner renews them. */
export function DomainNotices() {
  const expiring = expiringNotice(useAppSelector((state) => getStoreDetails(state).about_to_expire));
  const expired = expiredNotice(useAppSelector((state) => getStoreDetails(state).expired_domains));
  const { awaited, begin } = useAwaited<number>();
  const open = ({ id }: DomainNotice) => {
    if (id === undefined) navigateToRoute('DOMAINS');
    else openDomain(id, begin(id));
  };
  return [expiring, expired].map(
    (notice) => notice && <Notice key={notice.text} {...notice} isBusy={awaited !== undefined} handlePress={() => open(notice)} />,
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: 8, paddingVertical: 11 },
  pressed: { opacity: 0.6 },
  sign: { width: 16, height: Typography.bodyMedium.lineHeight, alignItems: 'center', justifyContent: 'center' },
  text: { ...Typography.bodyMedium, flex: 1 },
  link: { ...Typography.bodyMediumMedium, color: Colors.primary, textDecorationLine: 'underline' },
});
