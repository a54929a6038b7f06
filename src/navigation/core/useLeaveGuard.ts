import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { askToLeave, withdrawQuestion } from './question';

/**
 * Asks before a form's changes are lost, however the merchant leaves it. `hasChanges` is asked only then, so that typing needs no
 * redraw for it. Gives a function that lets the screen go without a question from then on: call it once the form is saved, before
 * leaving. `losesChanges` is true for a form whose changes may go, "back" for one that still asks when something else than the way back
 * closes it, as the push of a new order does. While the form `isSaving` there is nothing to discard: the question says so, and goes when the
 * save ends.
 */
export function useLeaveGuard(hasChanges: () => boolean, losesChanges: boolean | 'back' = false, isSaving = false) {
  const navigation = useNavigation();
  // Read at the moment of leaving: a form covered by another screen may go before it is drawn again.
  const isFree = useRef(false);
  // A form that is come back to after its save may get new changes.
  const isShown = useIsFocused();
  useEffect(() => {
    if (isShown) isFree.current = false;
  }, [isShown]);
  const question = useRef<ReturnType<typeof askToLeave>>(undefined);
  // It isn't true any more once the save begins or ends.
  useEffect(
    () => () => {
      if (question.current) withdrawQuestion(question.current);
    },
    [isSaving],
  );
  usePreventRemove(losesChanges !== true, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (isFree.current || (losesChanges && isBack) || !hasChanges()) leave();
    else question.current = askToLeave(leave, isSaving);
  });
  return useCallback(() => {
    isFree.current = true;
  }, []);
}
