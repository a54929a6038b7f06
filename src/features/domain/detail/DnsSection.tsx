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
import { deleteDnsRecord } from '../api/requests';
import { tellRefusal } from '../api/tellRefusal';
import { readDnsRecord } from '../logic/dnsForm';
import type { DnsRecord } from '../types';
import { DnsRecordCard } from './DnsRecordCard';
import { DnsSheet } from './DnsSheet';

interface DnsSectionProps {
  domainId: number;
  records: ReturnType<typeof useDnsRecords>;
  canManage: boolean;
  /** Loads them again after a change. */
  refresh: () => void;
}

/** The domain's DNS records. Those of a domain that has none are kept elsewhere. */
export function DnsSection({ domainId, records, canManage, refresh }: DnsSectionProps) {
  const [edited, edit] = useState<{ record?: DnsRecord }>();
  const [unwanted, setUnwanted] = useState<DnsRecord>();
  const close = () => setUnwanted(undefined);
  const { run: remove, isBusy } = useChange({
    send: (record: DnsRecord) => deleteDnsRecord(domainId, readDnsRecord(record).id),
    handleDone: () => {
      close();
      refresh();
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
  if (!records.data?.length) return null;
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
      {records.data.map((record) => (
        <DnsRecordCard
          key={readDnsRecord(record).id}
          record={record}
          edit={canManage ? () => edit({ record }) : undefined}
          remove={canManage ? () => setUnwanted(record) : undefined}
        />
      ))}
      {edited ? <DnsSheet domainId={domainId} record={edited.record} refresh={refresh} handleClosed={() => edit(undefined)} /> : null}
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
