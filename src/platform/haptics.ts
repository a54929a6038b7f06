import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A short buzz of the phone. Some have no motor for it: they stay still. */
export function mediumImpact(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => {});
}
