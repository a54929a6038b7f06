/** What a step of the set-up is about, in the look of the registration that it follows. */
export { SignupHeader as SetupHeader } from '@/components/text/SignupHeader';
