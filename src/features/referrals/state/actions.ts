import type { ActionCallback } from '@/state/slice';

export const ACTIVATE_REFERRAL_PROGRAMME = 'referral/ACTIVATE_REFERRAL_PROGRAMME';

/** The shop joins the programme; its record tells so once it was fetched again. */
export const activateRefferalProgramme = (payload: object, callback: ActionCallback) => ({ type: ACTIVATE_REFERRAL_PROGRAMME, payload, callback }) as const;
