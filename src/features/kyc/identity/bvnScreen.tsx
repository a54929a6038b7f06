/*
 * Opens the bank number check alone, closing after the account reloads.
 */
import { BvnVerification } from './BvnVerification';
import { StepAlone } from './StepAlone';

export default () => <StepAlone Step={BvnVerification} />;
