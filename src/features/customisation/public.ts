export { changeTemplate } from './api/requests';
export { syncCustomizationOnboardingStatus } from './state/actions';
