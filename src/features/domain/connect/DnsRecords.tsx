import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { findDomain } from '../api/findDomain';
import { reloadDomains } from '../api/kept';
import { connectDomain } from '../api/requests';
import { tellRefusal } from '../api/tellRefusal';
import { handleConnectionSuccess } from '../end/showEnd';
import { domainSubject } from '../logic/domain';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

const example = ['Record Type: CName', 'Host Name: www', 'Address: yourstore.example.com', 'TTL: Automatic'];

/** The last step: the website's name at the registrar, then the connection itself. */
export default function DnsRecords() {
  const navigation = useNavigation();
  const domain = textOf(useParams('DNS_RECORDS').domain);
  useLeaveWhen(!domain);
  const storeId = useAppSelector(getStoreId);
  const [isDone, finish] = useStep();
  const { run: sendConnectionRequest, isBusy } = useChange({
    subject: domainSubject(domain),
    send: () => connectDomain(domain),
    findMade: async () => {
      const data = await findDomain(storeId, domain);
      return data && { data };
    },
    handleDone: (answer) => {
      const { data } = answer || {};
      if (!data || (typeof data === 'object' && Object.keys(data).length === 0)) return;
      if (navigation.isFocused()) handleConnectionSuccess();
      else reloadDomains();
    },
    handleProblem: tellRefusal,
    reload: reloadDomains,
  });
  const handleConnect = () => {
    finish();
    return sendConnectionRequest();
  };
  return (
    <StepPage
      step={3}
      isDone={isDone}
      title="Fill in your domain CNAME details in your domain registrar. This is what your CNAME details should look like."
      buttonTitle="Connect Domain"
      isBusy={isBusy}
      handlePress={handleConnect}
    >
      <View style={styles.box}>
        <Text style={Typography.bodyBigSemiBold}>Example</Text>
        {example.map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ box: { gap: 8, padding: 16, borderRadius: 6, backgroundColor: Colors.whitishGrey } });
