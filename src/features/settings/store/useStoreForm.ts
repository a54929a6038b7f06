/*
 * Sets up the shared record form for the store's information: where the newest record comes from,
 * how it turns into form values and how these are sent. A save uploads a new logo first and sends
 * the rest only once that has succeeded. What was saved is then kept for the next form, and
 * leaving leads back or to the main tabs.
 */
import { useRecordForm } from '@/components/forms/useRecordForm';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage } from '@/services/feedback';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { hasSucceeded } from '@/utils/answer';
import { reloadStore, useKeptSettings } from '../api/kept';
import { fetchStore, saveStoreInformation, uploadStoreLogo } from '../api/requests';
import { isLogoRelative, storeFormValues, storeSchema, type StoreFormValues } from '../logic/storeForm';
import { storeInformationRequest } from '../logic/storeInformation';
import { storeSubject } from '../logic/subjects';

const failed = 'Updating store information failed. Please try again';

/**
 * Returns the answer that decides the save. If the upload answers `{}`, that answer is returned
 * and `isDone` fails on it, with the information never sent. If only the information is refused,
 * the logo has already been uploaded.
 */
async function save({ logo, ...information }: StoreFormValues) {
  const uploaded = logo ? await uploadStoreLogo(logo) : undefined;
  return logo && !hasSucceeded(uploaded) ? uploaded : saveStoreInformation(storeInformationRequest(information));
}

/** `isLaunching`: on the way to the shop's website, which counts how many come this far. */
export function useStoreForm(isLaunching: boolean) {
  // The record from the state, from which the form can start before a newer one is loaded.
  const store = useAppSelector(selectStore);
  const { keepStore } = useKeptSettings();
  return useRecordForm({
    subject: storeSubject,
    record: store,
    loadNewest: fetchStore,
    valuesOf: storeFormValues,
    schema: storeSchema,
    together: [['country', 'state']],
    savesUnchanged: isLogoRelative(store),
    send: save,
    isDone: hasSucceeded,
    // The logo went up by itself and is no part of the request, so it is left out of what is kept.
    handleDone: (_, { logo: _logo, ...information }) => {
      void trackEvent(AnalyticsConstants.ZAVLO_STORE_INFO_EDIT);
      keepStore(storeInformationRequest(information));
      ShowFlashMessage({ message: 'Store information updated successfully', type: 'success', backgroundColor: Colors.primary });
    },
    // The launch step is counted here and not in `handleDone`, because an unchanged form is left
    // without a save and counts too.
    leave: () => {
      if (isLaunching) {
        void trackEvent(AnalyticsConstants.ZAVLO_ONBOARDING_STORE_INFORMATION_ADDED, { store_information_added: true }, ['mixpanel', 'customer_io']);
      }
      goBack(resetToMainTabs);
    },
    failed: 'Updating store information failed',
    // Returning false leaves the problem to the shared form. A 422 with `errors.name` fills
    // `fields`, so it is shown at the field and not here. Otherwise the server's own text goes
    // first, and the fallback depends on whether the save was refused or failed in another way.
    handleProblem: ({ kind, text, fields }) => {
      if (kind === 'told' || kind === 'aborted' || Object.keys(fields).length > 0) return false;
      ShowFlashMessage({ message: text || (kind === 'undone' ? failed : 'An error occured. Please try again'), type: 'danger', icon: 'danger' });
      return true;
    },
    reload: reloadStore,
  });
}
