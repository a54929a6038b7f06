import { useEffect, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import type { FormikHelpers } from 'formik';
import { useStore } from 'react-redux';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { fieldErrors, problemOf, tellProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { isRecord } from '@/utils/answer';
import type { RootState } from '@/state/rootState';
import { reload } from '@/state/reload';
import { fetchStoreInfo, setStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import type { ActionCallback } from '@/state/slice';
import { useIsOpen } from '@/utils/hooks';
import { areObjectsEqual } from '@/utils/object';
import { basicSetupRequest } from '../../logic/basicSetup';
import { basicSetupUpdate, onboardingBasicSetupData, prevalidateStoreSetupData, resetStoreSetupData } from '../../state/actions';
import { getOboardingSetupData } from '../../state/selectors';
import type { BasicSetupData } from '../../types';

type Outcome = Parameters<ActionCallback>;
type Command = ReturnType<typeof prevalidateStoreSetupData | typeof basicSetupUpdate>;

/** Saves the business details, and goes on to the congratulations. */
export function useBasicSetup() {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const [isSaved, setSaved] = useState(false);
  const isOpen = useIsOpen();
  // Not from within the answer: the merchant may be reading a page of help above this one.
  useEffect(() => {
    if (isSaved && isFocused) navigateToRoute('BASIC_STORE_SET_UP_SUCCESS');
  }, [isSaved, isFocused]);

  const run = (command: (callback: ActionCallback) => Command) =>
    new Promise<Outcome>((resolve) => {
      dispatch(command((...outcome) => resolve(outcome)));
    });

  const finish = () => {
    void trackEvent(AnalyticsConstants.ZAVLO_SIGNUP_COMPLETE, undefined, ['mixpanel', 'customer_io']);
    dispatch(resetStoreSetupData());
    // A merchant who has gone back meanwhile is done with the set-up all the same: the goals' page sees it.
    setSaved(true);
  };
  const finishIfSaved = async () => {
    await reload(fetchStoreInfo());
    const isDone = Boolean(getStoreDetails(store.getState()).meta?.onBoard?.basic_setup);
    if (isDone) finish();
    return isDone;
  };
  const onBasicSetupUpdate = async (status: Outcome[0], answer: unknown) => {
    if (status === 'success' && isRecord(answer) && isRecord(answer.store)) {
      dispatch(setStoreInfo(answer.store));
      finish();
      return;
    }
    const problem = problemOf(answer);
    if (problem.isUnsure && (await finishIfSaved())) return;
    tellProblem(problem, 'something went wrong');
  };

  return async (values: BasicSetupData, { setErrors }: FormikHelpers<BasicSetupData>) => {
    // Sent before, also from a page that was left, it may be saved: a second try would be refused, since the shop has its address by now.
    const sent = getOboardingSetupData(store.getState())?.basic_data;
    if (sent && (await finishIfSaved())) {
      const desc = 'Your first try was saved: your store has the name and the address that stood here then.';
      if (!areObjectsEqual(sent, values)) showAlert({ title: 'Done already', desc });
      return;
    }
    const [status, refusal] = await run((callback) => prevalidateStoreSetupData(values, callback));
    // Whoever goes back may want to choose other goals: nothing is saved behind their back.
    if (!isOpen.current) return;
    if (status !== 'success') {
      const errors = fieldErrors(refusal);
      setErrors(errors);
      // A refusal that no field of the form can show would leave the merchant without a word.
      if (!Object.keys(errors).some((name) => name in values)) tellProblem(problemOf(refusal));
      return;
    }
    dispatch(onboardingBasicSetupData(values));
    void trackEvent('weekly_order', { weekly_order: values.orders_per_week }, 'customer_io');
    void trackEvent('staff_no', { staff_no: values.staff_number }, 'customer_io');
    void trackEvent('physical_store', { physical_store: values.number_of_stores }, 'customer_io');
    await onBasicSetupUpdate(...(await run((callback) => basicSetupUpdate(basicSetupRequest(store.getState().storeSetup), callback))));
  };
}
