import { lazy } from '@/navigation/core/lazy';
import { loadCallingCodes } from './callingCodes';

/** The phone field bound to the field `name` of its form, which holds a `PhoneNumber`. */
export const FormPhoneInputComponent = lazy(async () => {
  await loadCallingCodes();
  return { default: (await import('./PhoneInput')).FormPhoneInputComponent };
});
