/*
 * Opens the national number check alone; without a tier, success reads "NIN Verified".
 */
import { NinVerification } from './NinVerification';
import { StepAlone } from './StepAlone';

export default () => <StepAlone Step={NinVerification} />;
