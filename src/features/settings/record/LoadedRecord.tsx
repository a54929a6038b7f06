import { useEffect, useState, type ReactNode } from 'react';
import { RecordScreen } from '@/components/headers/RecordScreen';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import { reloadAccount, reloadStore } from '../api/kept';

const records = {
  account: {
    getId: (state: Parameters<typeof getAccountDetails>[0]) => getAccountDetails(state).id,
    load: reloadAccount,
    texts: { loading: 'Fetching your profile...', gone: '', failed: 'An error occured while fetching your profile' },
  },
  store: {
    getId: (state: Parameters<typeof getStoreDetails>[0]) => getStoreDetails(state).id,
    load: reloadStore,
    texts: { loading: 'Fetching store information...', gone: '', failed: 'An error occured while fetching your store information' },
  },
};

interface LoadedRecordProps {
  of: keyof typeof records;
  /** While it loads. */
  title?: string;
  children: ReactNode;
}

/**
 * Holds a form of the shop's record, or of the user's own, until that has come: after a first sign-in or a lost connection there is none yet, and
 * an empty form would be saved over it.
 */
export function LoadedRecord({ of, title, children }: LoadedRecordProps) {
  const { getId, load, texts } = records[of];
  const id = useAppSelector(getId);
  const [hasFailed, setFailed] = useState(false);
  const isMissing = id === undefined;
  useEffect(() => {
    if (isMissing) void load().then(() => setFailed(true));
  }, [isMissing, load]);
  const record = isMissing ? undefined : { id };
  const query = { data: record, isEnabled: true, isFetching: isMissing && !hasFailed, isError: isMissing && hasFailed, error: null };
  return (
    <RecordScreen title={title} query={query} record={record} texts={texts} hasOwnPage>
      {() => children}
    </RecordScreen>
  );
}
