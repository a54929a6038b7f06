import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { env } from '@/platform/env';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { formatUrl } from '../logic/addresses';
import { copyIPAddress } from '../logic/copyIPAddress';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

/** The second step: where the domain has to lead. */
export default function ConnectDomain() {
  const domain = textOf(useParams('CONNECT_DOMAIN').domain).trim();
  useLeaveWhen(!domain);
  const [isDone, finish] = useStep();
  const goOn = () => {
    finish();
    navigateToRoute('DNS_RECORDS', { domain: formatUrl(domain) });
  };
  const handleCopyUrlButtonPress = () => copyIPAddress(env.STOREFRONT_IP_ADDRESS);
  return (
    <StepPage step={2} isDone={isDone} title="Copy and paste the IP address below in your A-record on your domain registrar" handlePress={goOn}>
      <View style={styles.box}>
        <Text selectable style={styles.address}>
          {env.STOREFRONT_IP_ADDRESS}
        </Text>
        <CustomButton
          text="Copy"
          ButtonIcon={<Icon name="copy" size={18} color={Colors.primary} />}
          onPress={handleCopyUrlButtonPress}
          buttonStyle={styles.copy}
        />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, paddingVertical: 24, borderRadius: 6, backgroundColor: Colors.greyLighter },
  address: Typography.headerLarge,
  copy: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.primary },
});
