import { useState } from 'react';
import { follow } from '@/components/forms/newerVersion';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { replaceRoute } from '@/navigation/core/navigate';
import { ShowFlashMessage } from '@/services/feedback';
import { neededFirst } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { reloadWebsite } from '../api/loadWebsite';
import { saveLayout, uploadBanner } from '../api/requests';
import { configRequest } from '../logic/config';
import { configOf, isNewWebsite, readWebsite, websiteSubject, type Website } from '../logic/website';
import type { ThemeColor } from '../types';

const refuse = (message: string) => ShowFlashMessage({ message, type: 'danger' });

async function updateStoreConfig(website: Website, before: Website, loadNewest: () => Promise<Website>) {
  const { config, colour, banner } = website;
  // A text is the address of a picture that lies there already.
  if (!banner || typeof banner === 'string') return saveLayout(configRequest(config, colour.color));
  const stored = await uploadBanner({ uri: banner.uri, base64: banner.base64 ?? '' });
  // Nothing was sent: the session had ended.
  if (stored === false) return stored;
  // Saved without its address, the website would lose its banner.
  if (!stored?.success || !stored.image_url) return { success: false };
  // On a slow line the picture took its time, in which others may have saved.
  const newest = await neededFirst(loadNewest());
  const now = follow(website, before, newest);
  return saveLayout(configRequest(now.config, now.colour.color, stored.image_url));
}

export interface WebsiteFormOptions {
  website: Website;
  colours: ThemeColor[];
  /** The website goes online with its first save. */
  launches: boolean;
}

/** Saves the website as a whole, with what others have changed of it meanwhile. */
export function useWebsiteForm({ website: opened, colours, launches }: WebsiteFormOptions) {
  const [record, setRecord] = useState(opened);
  const isNew = useAppSelector((state) => isNewWebsite(getStoreDetails(state)));
  const refreshStore = () => dispatch(fetchStoreInfo());
  const loadNewest = () => reloadWebsite(colours, isNew);
  return useRecordForm({
    subject: websiteSubject,
    record,
    valuesOf: (website = opened) => website,
    loadNewest,
    send: (website, { stored }) => updateStoreConfig(website, stored, loadNewest),
    isDone: (answer) => Boolean(answer && answer.success),
    handleDone: (answer, sent) => {
      refreshStore();
      const saved = configOf(answer && 'layout' in answer ? answer.layout : undefined);
      // A part that the answer leaves out is as it was sent.
      setRecord(saved ? readWebsite({ ...sent.config, ...saved }, colours, isNew) : sent);
      if (!launches) ShowFlashMessage({ message: 'Store customization updated successfully', backgroundColor: Colors.primary });
    },
    failed: 'Your website could not be saved',
    staysOpen: !launches,
    savesUnchanged: true,
    leave: () => replaceRoute('CUSTOMIZATION_SUCCESS'),
    handleProblem: ({ kind, status }) => {
      if (status === 403) refuse('You do not have enough permission required to customize your store');
      else if (kind !== 'told') refuse('Updating store information failed. Please try again');
      return true;
    },
    reload: refreshStore,
  });
}
