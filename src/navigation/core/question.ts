import { ALERT_BUTTON_MODE_OK_DESTRUCTIVE, alerts, showAlert, type AlertRequest } from '@/services/feedback';

/** The question about a form's changes: there is one at a time, about the newest way out of the form. */
interface Question {
  alert: AlertRequest;
  /** What the merchant was on the way to, once the form is gone. */
  next: (() => void)[];
}
let question: Question | undefined;
/** Whether the merchant is being asked just now. */
const isAskingToLeave = () => question !== undefined && alerts.items().includes(question.alert);

/** Takes the question back: another way was taken meanwhile, or the form closed by itself. Answered later, it would close the next screen. */
export function withdrawQuestion(asked = question) {
  if (asked) alerts.remove(asked.alert);
  if (asked === question) question = undefined;
}

const aboutChanges = {
  title: 'Discard Changes',
  desc: 'Your changes would be discarded if you leave without saving',
  showCancel: true,
  cancelText: 'Continue Editing',
  okText: 'Discard',
  buttonMode: ALERT_BUTTON_MODE_OK_DESTRUCTIVE,
};
/** What is on its way can't be taken back. */
const aboutSaving = {
  title: 'Still Saving',
  desc: 'Your changes are on their way to your store. If you leave now, you will be told whether they were saved.',
  showCancel: true,
  cancelText: 'Stay',
  okText: 'Leave',
};

/** Asks in place of any question before; `leave` runs when the merchant gives the changes up, or need not see how their save ends. */
export function askToLeave(leave: () => void, isSaving = false): Question {
  withdrawQuestion();
  const okPress = () => {
    question = undefined;
    leave();
    for (const step of asked.next) onceLeft(step);
  };
  showAlert({ ...(isSaving ? aboutSaving : aboutChanges), okPress });
  const asked: Question = { alert: alerts.items().at(-1)!, next: [] };
  question = asked;
  return asked;
}

/** Goes on after a step that may have to close a form: at once, or when the merchant agrees to lose the form's changes. */
export function onceLeft(next: () => void) {
  if (isAskingToLeave()) question!.next.push(next);
  else next();
}
