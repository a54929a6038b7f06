/*
 * Turns a campaign as readCampaign gives it into the rows of a delivery report. A chosen bucket
 * filters the entries, a search then narrows the rows, and each status is given its pair of
 * colours. Buckets and colours read the raw status separately, so one bucket can hold statuses of
 * different colours.
 */
import { Colors } from '@/theme/colors';
import { holdsText, makeLowerCase } from '@/utils/text';
import type { readCampaign } from './campaigns';

/**
 * Compares exactly, capitals included: 'Sent' is not 'sent', and a status that no list names shows
 * under 'All' alone.
 */
const among =
  (...statuses: string[]) =>
  (status: string) =>
    statuses.includes(status);

/** How a message may have fared, as the merchant tells it apart. */
export const buckets = [
  { value: 'all', label: 'All', holds: () => true },
  // The back end writes this one in more than one way.
  { value: 'success', label: 'Delivered', holds: (status: string) => makeLowerCase(status) === 'success' },
  { value: 'sent', label: 'Sent', holds: among('submitted', 'sent', 'buffered') },
  { value: 'waiting', label: 'Waiting', holds: among('pending', 'waiting') },
  { value: 'failed', label: 'Failed', holds: among('failed', 'absentsubscriber', 'insufficientcredit', 'invalidlinkid', 'donotdisturb') },
  {
    value: 'expired',
    label: 'Rejected',
    holds: among(
      'rejected',
      'expired',
      'userinactive',
      'useraccountsuspended',
      'usernotsubscribedtoproduct',
      'userdoesnotexist',
      'notnetworkprovider',
      'userinblacklist',
    ),
  },
] as const;
type Bucket = (typeof buckets)[number];

export interface ReportRow {
  /**
   * The position in the whole list, given before the bucket filters, so a row keeps its id from
   * one bucket to the next.
   */
  id: number;
  text: string;
  /**
   * Missing where only the address is known; such rows pass by the buckets altogether.
   */
  status?: string;
  searched: string[];
}
type Campaign = Pick<ReturnType<typeof readCampaign>, 'entries' | 'recipients'>;

/** Whom the campaign went to: with what became of it, or the addresses alone where nothing is known. */
export const campaignData = ({ entries, recipients }: Campaign, { holds }: Bucket): ReportRow[] =>
  entries.length > 0
    ? entries
        .map(({ customer_name, recipient, status }, id) => ({ id, text: customer_name || recipient, status, searched: [customer_name, recipient, status] }))
        .filter(({ status }) => holds(status))
    : recipients.map((text, id) => ({ id, text, searched: [text] }));

/**
 * An empty search returns the same array, not a copy.
 */
export const searchReport = (search: string, rows: ReportRow[]) => (search ? rows.filter(({ searched }) => holdsText(search, ...searched)) : rows);

const faults = [Colors.wine, Colors.red] as const;
const waits = [Colors.amberLight, Colors.amber] as const;
const looks: Partial<Record<string, readonly [background: string, text: string]>> = {
  sent: [Colors.lightBlue, Colors.bluePrimary],
  success: [Colors.lighterGreen, Colors.primary],
  waiting: waits,
  pending: waits,
  failed: faults,
  expired: faults,
  rejected: faults,
};
/**
 * Goes by the exact status, not by its bucket: 'userinblacklist' has no entry and turns grey,
 * while 'expired' beside it is red.
 */
export const getStatusColor = (status: string) => looks[status] ?? ([Colors.borderGrey, Colors.textGrey] as const);
