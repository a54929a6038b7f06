import { perWorld } from './world';

export interface Mail {
  to: string;
  subject: string;
  text: string;
  code?: string;
  link?: string;
}

/** What the back end has sent by e-mail, the newest first. */
export const mailsIn = perWorld((): Mail[] => [
  {
    to: 'invited@example.com',
    subject: 'Join Adunni Fabrics',
    text: 'You are invited to work with us. Follow the link to choose a password.',
    link: '{origin}/?action=VerifyStaff&email=invited@example.com&store=Adunni%20Fabrics&token=welcome',
  },
]);
