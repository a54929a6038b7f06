import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Icon } from '@/components/icons/Icon';
import { RetryLine } from '@/components/lists/RetryLine';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { Text } from '@/components/text/Text';
import { useChange } from '@/services/useChange';
import { Colors, Layout, Typography } from '@/theme';
import type { useDnsRecords } from '../api/queries';
import { deleteDNSRecord } from '../api/requests';
import { tellRefusal } from '../api/tellRefusal';
import { readDnsRecord } from '../logic/dnsForm';
import { dnsSubject } from '../logic/domain';
import type { DnsRecord } from '../types';
import { renderDnsRecordTypeCard } from './DnsRecordCard';
import { DnsSheet } from './DnsSheet';

interface DnsSectionProps {
  domainId: number;
  /** Of the domain. */
  name: string;
  records: ReturnType<typeof useDnsRecords>;
  canManage: boolean;
  /** Loads them again after a change. */
  refresh: () => Promise<unknown>;
}

/** The domain's DNS records. Where they are kept elsewhere there is nothing to add to. */
export function DnsSection({ domainId, name, records, canManage, refresh }: DnsSectionProps) {
  const [edited, edit] = useState<{ record?: DnsRecord }>();
  const [unwanted, setUnwanted] = useState<DnsRecord>();
  const close = () => setUnwanted(undefined);
  const { run: remove, isBusy } = useChange({
    subject: dnsSubject(name),
    send: (record: DnsRecord) => deleteDNSRecord(domainId, readDnsRecord(record).id),
    isDeletion: true,
    handleDone: () => {
      close();
      return refresh();
    },
    handleFailed: close,
    handleProblem: tellRefusal,
    reload: refresh,
  });
  if (records.isError && !records.data && !records.isFetching) {
    return (
      <View style={styles.section}>
        <RetryLine text="The DNS records could not be loaded" retry={() => records.refetch()} />
      </View>
    );
  }
  if (!records.data || (records.data.length === 0 && !canManage)) return null;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          Domain DNS Record
        </Text>
        {canManage ? (
          <CustomButton
            text="Add DNS record"
            ButtonIcon={<Icon name="plus" size={16} color={Colors.primary} />}
            onPress={() => edit({})}
            buttonStyle={styles.add}
          />
        ) : null}
      </View>
      {records.data.map((record) =>
        renderDnsRecordTypeCard(record, canManage ? { edit: () => edit({ record }), remove: () => setUnwanted(record) } : undefined),
      )}
      {edited ? <DnsSheet domainId={domainId} name={name} record={edited.record} refresh={refresh} handleClosed={() => edit(undefined)} /> : null}
      <DeleteDialog
        isVisible={unwanted !== undefined}
        title="Delete Record"
        body="Are you sure you want to delete this record?"
        buttonTitle="Confirm"
        handleDelete={() => unwanted && remove(unwanted)}
        handleDismiss={close}
        isBusy={isBusy}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 24 },
  head: Layout.rowSpacedNoFlex,
  title: { ...Typography.bodyBigSemiBold, flexShrink: 1 },
  // Its text ends with the cards below.
  add: { backgroundColor: 'transparent', marginRight: -12 },
});
