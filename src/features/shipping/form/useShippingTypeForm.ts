/*
 * Sets up the shared record form for a shipping type and decides between adding and updating. An
 * update loads the newest record first, since it sends all fields. An addition has nothing to
 * load, but can look for a type that was made although its answer was lost. After either, the kept
 * list is brought up to date.
 */
import { useRecordForm } from '@/components/forms/useRecordForm';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage } from '@/services/feedback';
import { alertProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { fetchStoreInfo } from '@/state/settings/actions';
import { Colors } from '@/theme';
import { hasSucceeded } from '@/utils/answer';
import { findMadeShippingType } from '../api/findMade';
import { forgetDeletedShippingType, refreshShippingTypes } from '../api/kept';
import { newestShippingType, performAddShippingType, performUpdateShippingType } from '../api/requests';
import { readShippingType } from '../logic/readShippingType';
import { shippingTypeRequest, shippingTypeSchema, shippingTypeValues } from '../logic/shippingTypeForm';
import type { ShippingTypeRecord } from '../types';

/** Changes a shipping type, or adds one: from nothing or from a sample. */
export function useShippingTypeForm(record: ShippingTypeRecord | undefined) {
  // A sample's id must never reach the back end: the sample "FLAT RATE" has id 2, and an update
  // with it would go to whichever shipping type has that id. Without an id it is added as a new
  // one.
  const id = record?.isSample ? undefined : record?.id;
  const isNew = id === undefined;
  // May be undefined while no location is known. The form still saves then, but without loading
  // the newest record or looking for a lost one, as both need the location's list.
  const locationId = useAppSelector(getCurrentLocation)?.id;
  return useRecordForm({
    record,
    subject: isNew ? undefined : { key: `shipping type ${id}`, name: readShippingType(record).name },
    nameOf: ({ name }) => name,
    valuesOf: shippingTypeValues,
    schema: shippingTypeSchema,
    savesUnchanged: record?.isSample,
    loadNewest: isNew || !record || locationId === undefined ? undefined : () => newestShippingType(record, locationId),
    // Both requests are built by the same function, so `findMade` compares exactly what an
    // addition has sent.
    send: (values) => (isNew ? performAddShippingType(shippingTypeRequest(values)) : performUpdateShippingType(id, shippingTypeRequest(values))),
    findMade: isNew && locationId !== undefined ? (values) => findMadeShippingType(shippingTypeRequest(values), locationId) : undefined,
    isDone: hasSucceeded,
    // `findMadeShippingType` answers in the same shape as a save, so a type that was found again
    // can be treated like one just added.
    handleDone: (answer) => {
      // The answer may be missing or hold no record; undefined is passed on then.
      refreshShippingTypes(answer ? answer.shippingType : undefined, isNew);
      if (!isNew) return;
      void trackEvent(AnalyticsConstants.ZAVLO_ONBOARDING_SHIPPING_ADDED, { shipping_added: true }, ['mixpanel', 'customer_io']);
      ShowFlashMessage({ message: 'Shipping method added', type: 'success', backgroundColor: Colors.primary });
      // It holds the steps towards the shop's website, of which this is one.
      dispatch(fetchStoreInfo());
    },
    failed: `${isNew ? 'Adding' : 'Updating'} shipping type failed`,
    // Only a refused addition gets its own message, with the server's reason as its description.
    // Everything else goes to `alertProblem`. For an existing type that also gets a way to drop it
    // from the kept list, which an addition can't have as it has no id.
    handleProblem: (problem) => {
      if (!isNew || problem.kind !== 'undone')
        return alertProblem(problem, 'Updating shipping type failed', isNew ? undefined : () => forgetDeletedShippingType(id));
      ShowFlashMessage({ message: 'Adding shipping type failed. Please try again', description: problem.text, type: 'danger' });
      return true;
    },
    reload: refreshShippingTypes,
  });
}
