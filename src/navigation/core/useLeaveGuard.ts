import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { ALERT_BUTTON_MODE_OK_DESTRUCTIVE, alerts, showAlert, type AlertRequest } from '@/services/feedback';

/** A question about a form's changes, and what follows once the merchant has given them up. */
interface Question { alert: AlertRequest; next?: () => void }
let newest: Question | undefined;

/** Goes on after a step that may have to close a form: at once, or when the merchant agrees to lose the form's changes. */
export function onceLeft(next: () => void) {
  if (newest && alerts.items().includes(newest.alert)) newest.next = next;
  else next();
}

/**
 * Asks before a form's changes are lost, however the merchant leaves it. `hasChanges` is asked only then, so that typing needs no
 * redraw for it. Gives a function that lets the screen go without a question from then on: call it once the form is saved, before
 * leaving.
 */
export function useLeaveGuard(hasChanges: () => boolean) {
  const navigation = useNavigation();
  // Read at the moment of leaving: a form covered by another screen may go before it is drawn again.
  const isFree = useRef(false);
  // A form that closes by itself takes its question along: answered later, it would close the next screen.
  const question = useRef<Question>(undefined);
  useEffect(() => () => { if (question.current) alerts.remove(question.current.alert); }, []);
  usePreventRemove(true, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (isFree.current || action.type === 'REPLACE' || !hasChanges()) leave();
    else {
      showAlert({
        title: 'Discard Changes',
        desc: 'Your changes would be discarded if you leave without saving',
        showCancel: true,
        cancelText: 'Continue Editing',
        okText: 'Discard',
        okPress: () => {
          const next = question.current?.next;
          question.current = undefined;
          leave();
          next?.();
        },
        buttonMode: ALERT_BUTTON_MODE_OK_DESTRUCTIVE,
      });
      newest = { alert: alerts.items().at(-1)! };
      question.current = newest;
    }
  });
  return useCallback(() => { isFree.current = true; }, []);
}
