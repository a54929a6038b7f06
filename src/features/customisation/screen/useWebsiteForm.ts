import { useState } from 'react';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { replaceRoute } from '@/navigation/core/navigate';
import { ShowFlashMessage } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
import { Colors } from '@/theme';
import { saveLayout, uploadBanner } from '../api/requests';
import { configRequest } from '../logic/config';
import { configOf, type Website } from '../logic/website';

const refuse = (message: string) => ShowFlashMessage({ message, type: 'danger' });

async function saveWebsite({ config, colour, banner }: Website) {
  // A text is the address of a picture that lies there already.
  if (!banner || typeof banner === 'string') return saveLayout(configRequest(config, colour.color));
  const stored = await uploadBanner({ uri: banner.uri, base64: banner.base64 ?? '' });
  // Saved without its address, the website would lose its banner.
  if (!stored || !stored.success || !stored.image_url) return { success: false };
  return saveLayout(configRequest(config, colour.color, stored.image_url));
}

/** Saves the website as a whole. `launches` it: the website goes online with its first save. */
export function useWebsiteForm(opened: Website, launches: boolean) {
  const [record, setRecord] = useState(opened);
  const refreshStore = () => dispatch(fetchStoreInfo());
  return useRecordForm({
    record,
    valuesOf: (website = opened) => website,
    send: saveWebsite,
    isDone: (answer) => Boolean(answer?.success),
    handleDone: (answer, sent) => {
      refreshStore();
      const layout = answer && 'layout' in answer ? answer.layout : undefined;
      // A part that the answer leaves out is as it was sent: missing, it would go with the next save.
      setRecord({ ...sent, config: { ...sent.config, ...configOf(layout) } });
      if (!launches) ShowFlashMessage({ message: 'Store customization updated successfully', backgroundColor: Colors.primary });
    },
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
