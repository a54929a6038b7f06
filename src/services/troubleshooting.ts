import { env } from '@/platform/env';

export const NETWORK_ERROR_TROUBLESHOOTING_STEPS_TYPE_TEXT = 0;
export const NETWORK_ERROR_TROUBLESHOOTING_STEPS_TYPE_LINK = 1;

/** One piece of the information page's flowing text. A piece may begin or end in the middle of a sentence. */
export interface InfoBodyPart {
  type: number;
  /** The text itself, or the address that a link opens. */
  data: string;
  /** A link's label; without one it shows its address. */
  placeholder?: string;
  isSubheading?: boolean;
  isBold?: boolean;
}

const text = (data: string, marks: Pick<InfoBodyPart, 'isSubheading' | 'isBold'> = {}): InfoBodyPart => ({
  type: NETWORK_ERROR_TROUBLESHOOTING_STEPS_TYPE_TEXT,
  data,
  ...marks,
});
const link = (data: string, placeholder?: string): InfoBodyPart => ({ type: NETWORK_ERROR_TROUBLESHOOTING_STEPS_TYPE_LINK, data, placeholder });

const TIPS = `    ● Check that your mobile data is turned on or that your Wi-Fi is connected.

    ● Confirm that your data plan is active and has not expired or been used up. If it has, buy more data.

    ● Turn your data or Wi-Fi off and wait about 10 seconds. Turn it on again, wait about 5 seconds and try again.

    ● Switch to another network or Wi-Fi altogether, for example from MTN to Airtel, Glo or 9mobile.

If the error persists, please do the following:

        ● Make a screen record of yourself trying all of the tips above.
`;

/** What a merchant can do about a failing connection, and how to reach support with what it takes to help. */
export const NETWORK_ERROR_TROUBLESHOOTING_STEPS: InfoBodyPart[] = [
  text("We're sorry that you are having a network issue while using Zavlo. Here is a list of steps to help you resolve it quickly."),
  text('\n\nQuick Tips to resolve this issue:\n\n', { isSubheading: true }),
  text(TIPS),
  text('\nNOTE', { isBold: true }),
  text(': Please do not skip any tip, and do them all in the order in which they stand.'),
  link(env.SCREEN_RECORDING_GUIDE_URL, ' Click on this link'),
  text(' to see how to make a screen record.\n\n        ● Go to → '),
  link(env.SPEED_TEST_URL),
  text(` and press the "GO" button on that page to run a speed test. Take a screenshot of the result.

        ● In the Zavlo app, switch to the "More" tab at the bottom right, scroll to the end of the page and take a screenshot.

        ● Send the screen record and the screenshots to our support team at `),
  link(`mailto:${env.SUPPORT_EMAIL}`, env.SUPPORT_EMAIL),
  text('.\n\nWe will reply promptly. Zavlo wishes your business all the best! 💚🚀🎉'),
];
