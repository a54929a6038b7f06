import { useEffect, useRef, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import type { FormikHelpers } from 'formik';
import { useStore } from 'react-redux';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { fieldErrors, problemOf, tellProblem } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { isRecord } from '@/utils/answer';
import type { RootState } from '@/state/rootState';
import { reload } from '@/state/reload';
import { fetchStoreInfo, setStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import type { ActionCallback } from '@/state/slice';
import { useIsOpen } from '@/utils/hooks';
import { basicSetupRequest } from '../../logic/basicSetup';
import { basicSetupUpdate, onboardingBasicSetupData, prevalidateStoreSetupData, resetStoreSetupData } from '../../state/actions';
import type { BasicSetupData } from '../../types';

type Outcome = Parameters<ActionCallback>;
type Command = ReturnType<typeof prevalidateStoreSetupData | typeof basicSetupUpdate>;

/** Saves the business details, and goes on to the congratulations. */
export function useBasicSetup() {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const [step, setStep] = useState<'typing' | 'saving' | 'saved'>('typing');
  const isOpen = useIsOpen();
  /** The answer to a save was lost: a second one might be refused, since the shop has its address by now. */
  const isUnsure = useRef(false);
  // Not from within the answer: the merchant may be reading a page of help above this one.
  useEffect(() => {
    if (step === 'saved' && isFocused) navigateToRoute('BASIC_STORE_SET_UP_SUCCESS');
  }, [step, isFocused]);

  const run = (command: (callback: ActionCallback) => Command) =>
    new Promise<Outcome>((resolve) => {
      dispatch(command((...outcome) => resolve(outcome)));
    });

  const finish = () => {
    void trackEvent(AnalyticsConstants.ZAVLO_SIGNUP_COMPLETE, undefined, ['mixpanel', 'customer_io']);
    dispatch(resetStoreSetupData());
    // A merchant who has gone back meanwhile is done with the set-up all the same: the goals' page sees it.
    setStep('saved');
  };
  const finishIfSaved = async () => {
    await reload(fetchStoreInfo());
    const isSaved = Boolean(getStoreDetails(store.getState()).meta?.onBoard?.basic_setup);
    if (isSaved) finish();
    return isSaved;
  };
  const onBasicSetupUpdate = async (status: Outcome[0], answer: unknown) => {
    if (status === 'success' && isRecord(answer) && isRecord(answer.store)) {
      dispatch(setStoreInfo(answer.store));
      finish();
      return;
    }
    const problem = problemOf(answer);
    isUnsure.current = problem.isUnsure;
    if (problem.isUnsure && (await finishIfSaved())) return;
    setStep('typing');
    tellProblem(problem, 'something went wrong');
  };

  const submit = async (values: BasicSetupData, { setErrors }: FormikHelpers<BasicSetupData>) => {
    if (isUnsure.current && (await finishIfSaved())) return;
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
    setStep('saving');
    void trackEvent('weekly_order', { weekly_order: values.orders_per_week }, 'customer_io');
    void trackEvent('staff_no', { staff_no: values.staff_number }, 'customer_io');
    void trackEvent('physical_store', { physical_store: values.number_of_stores }, 'customer_io');
    await onBasicSetupUpdate(...(await run((callback) => basicSetupUpdate(basicSetupRequest(store.getState().storeSetup), callback))));
  };
  return { submit, isSaving: step === 'saving' };
}
