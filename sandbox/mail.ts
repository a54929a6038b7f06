import { perWorld } from './world';

export interface Mail { to: string; subject: string; text: string; code?: string; link?: string }

/** What the back end has sent by e-mail, the newest first. */
export const mailsIn = perWorld((): Mail[] => []);
