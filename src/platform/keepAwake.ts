import { useKeepAwake as keepAwake } from 'expo-keep-awake';

/** The screen stays on while the component is there. A browser may refuse; then there is nothing to take back either. */
export const useKeepAwake = () => keepAwake(undefined, { suppressDeactivateWarnings: true });
