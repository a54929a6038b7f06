import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { UnderlinedTabs } from '@/components/headers/UnderlinedTabs';
import { backToStart } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { isRecord } from '@/utils/answer';
import { usePaymentMethods } from '../api/queries';
import type { PaymentMethodsAnswer } from '../types';
import { Offline } from './Offline';
import { Online } from './Online';
import { OtherPaymentMethods } from './OtherPaymentMethods';

const failed = 'An error occured while fetching order';
const texts = { loading: 'Fetching Payment Methods', gone: failed, failed };

/** How customers can pay the shop, and who bears what it costs. */
export default function PaymentMethods() {
  const { defaultTab, from } = useParams('PAYMENT_METHODS');
  const query = usePaymentMethods();
  return (
    <RecordScreen title="Payment Methods" query={query} record={query.data} texts={texts} leave={from === 'terminal_setup' ? backToStart : undefined}>
      {({ data }) => <Groups groups={isRecord(data) ? data : {}} opensOffline={defaultTab === 'offline'} />}
    </RecordScreen>
  );
}

type Methods = NonNullable<PaymentMethodsAnswer['data']>;

/** A tab for each group that the shop has. */
function Groups({ groups, opensOffline }: { groups: Methods; opensOffline: boolean }) {
  const tabs = [
    { title: 'Online', isThere: 'online' in groups, content: <Online methods={groups.online} /> },
    { title: 'Offline', isThere: 'offline' in groups, content: <Offline methods={groups.offline} /> },
    { title: 'Others', isThere: 'others' in groups, content: <OtherPaymentMethods /> },
  ].filter(({ isThere }) => isThere);
  const [selected, select] = useState(() => Math.max(0, opensOffline ? tabs.findIndex(({ title }) => title === 'Offline') : 0));
  return (
    <>
      <UnderlinedTabs titles={tabs.map(({ title }) => title)} selected={selected} select={select} />
      <ScrollView key={selected} contentContainerStyle={styles.content}>
        {tabs[selected]?.content}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: 16, paddingBottom: 32 } });
