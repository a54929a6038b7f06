import { FormikProvider } from 'formik';
import { useEffect, useRef } from 'react';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { SelectInput } from '@/components/forms/SelectInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { BottomModal } from '@/components/overlays/BottomModal';
import { DialogTextAction } from '@/components/overlays/DialogTextAction';
import type { SheetRef } from '@/components/overlays/Sheet';
import { acceptedAnswer, listOf } from '@/utils/answer';
import { useKeyboard } from '@/utils/hooks';
import { areObjectsEqual } from '@/utils/object';
import { addDnsRecord, changeDnsRecord, fetchDnsRecords } from '../api/requests';
import { tellRefusal } from '../api/tellRefusal';
import { typeForSelect } from '../constants';
import { dnsRequest, dnsSchema, dnsValues, readDnsRecord, ttlForSelect, type DnsValues } from '../logic/dnsForm';
import { dnsSubject } from '../logic/domain';
import type { DnsRecord } from '../types';

interface DnsSheetProps {
  domainId: number;
  /** Of the domain. */
  name: string;
  /** The one to edit; without it a new one is added. */
  record?: DnsRecord;
  /** Loads the records again. */
  refresh: () => Promise<unknown>;
  handleClosed: () => void;
}

async function findDnsRecord(domainId: number, isMeant: (host: DnsRecord) => boolean) {
  const { data } = acceptedAnswer(await fetchDnsRecords(domainId));
  return listOf(data?.hosts).find(isMeant);
}

/** Adds a DNS record, or changes one. It opens by itself, and begins again each time that it is drawn. */
export function DnsSheet({ domainId, name, record, refresh, handleClosed }: DnsSheetProps) {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => sheet.current?.open(), []);
  const [isKeyboardShown] = useKeyboard();
  const modifyDNSRecord = (values: DnsValues) =>
    record ? changeDnsRecord(domainId, { ...dnsRequest(values), host_id: readDnsRecord(record).id }) : addDnsRecord(domainId, dnsRequest(values));
  const form = useRecordForm({
    subject: dnsSubject(name),
    record,
    valuesOf: dnsValues,
    schema: dnsSchema,
    send: modifyDNSRecord,
    // Deleted meanwhile, it is refused by the back end.
    loadNewest: record && (async () => (await findDnsRecord(domainId, (host) => readDnsRecord(host).id === readDnsRecord(record).id)) ?? record),
    // A domain has no two that are the same: one like it was made by the try whose answer was lost.
    findMade: record ? undefined : (values) => findDnsRecord(domainId, (host) => areObjectsEqual(dnsValues(host), values)),
    handleDone: refresh,
    leave: () => sheet.current?.close(),
    handleProblem: tellRefusal,
    reload: refresh,
  });
  const title = `${record ? 'Edit' : 'Add'} DNS Record`;
  return (
    <BottomModal
      ref={sheet}
      title={title}
      hasAutoHeight={!isKeyboardShown}
      hasChanges={form.hasChanges}
      isCloseDisabled={form.isLocked}
      handleModalClose={handleClosed}
      primaryButtonTitle={title}
      handlePrimaryButtonPress={form.submit}
      loading={form.isLocked}
      hasCustomFooter
      customFooterComponent={<DialogTextAction text="Cancel" handlePress={() => sheet.current?.dismiss()} />}
      bottomActionsContainerStyle={{ flexDirection: 'column', gap: 16 }}
    >
      <FormikProvider value={form}>
        <FormWrapper style={{ gap: 12 }}>
          <SelectInput name="type" label="Record Type" options={typeForSelect} />
          {/* What is typed here is compared letter by letter: no keyboard may capitalise it. */}
          <FormInput name="host" label="Host" inputType="name" autoCapitalize="none" maxLength={255} />
          <FormInput name="value" label="Value" inputType="name" autoCapitalize="none" maxLength={255} />
          <SelectInput name="ttl" label="TTL" options={ttlForSelect} />
        </FormWrapper>
      </FormikProvider>
    </BottomModal>
  );
}
