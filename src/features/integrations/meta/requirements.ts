/*
 * Holds the two lists behind the Meta pages: requirements, which MetaOnboarding unfolds for
 * reading, and the checklist, which MetaOnboardingStep2 wants ticked off before it enables its
 * button. Both are plain data in the order of display, with links taken from guides.ts.
 */
import type { IconName } from '@/components/icons/Icon';
import { guides } from './guides';

interface Requirement {
  /**
   * Also the key of the step in its list, so it must be unique.
   */
  stepHeader: string;
  stepSubText: string;
  /** Drawn below, joined to each other. */
  stepIcon: readonly ('facebook' | 'instagram' | IconName)[];
  /**
   * Where it is set, RequirementStep adds a sentence with the link right after stepSubText, in the
   * same paragraph.
   */
  link?: string;
}

/** What a shop needs before it can be connected, in order. */
export const requirements: Requirement[] = [
  { stepHeader: 'A Facebook account', stepSubText: 'You should already have a facebook account.', stepIcon: ['facebook', 'user'] },
  {
    stepHeader: 'A “Facebook Business Page” linked to the \nFacebook account.',
    stepSubText: "You should have a facebook page that's linked \nto the facebook account",
    stepIcon: ['facebook', 'store'],
  },
  {
    stepHeader: 'Instagram Business Profile',
    stepSubText: 'Your Instagram profile must be a business profile.\nDon’t have a instagram business account?\n',
    stepIcon: ['instagram', 'badge'],
    link: guides.businessProfile,
  },
  {
    stepHeader: 'The “Facebook Business Page” linked to the \nbusiness Instagram profile',
    stepSubText: 'Ensure your business facebook page is linked to \nyour business Instagram profile.',
    stepIcon: ['facebook', 'instagram'],
    link: guides.linkedPage,
  },
  {
    stepHeader: 'Access to messages toggle turned under \nconnected tools in Instagram settings',
    stepSubText: 'Turn on toggle for the section “Connected Tools” \nin your Instagram settings.',
    stepIcon: ['instagram', 'chat'],
    link: guides.messagesToggle,
  },
  {
    stepHeader: 'Instagram Notification settings turned on',
    stepSubText: 'Turn on Instagram Notification in your Instagram settings\n',
    stepIcon: ['instagram', 'bell'],
  },
];

interface ChecklistItem {
  /**
   * Serves as the key and as the mark of a tick, so it must be unique. If two of the five items
   * shared an id, one tap would tick both and the set could hold four at most: the button would
   * stay disabled.
   */
  id: number;
  stepSubText: string;
  link?: string;
}

/** What the merchant ticks off just before. */
export const checklist: ChecklistItem[] = [
  { id: 1, stepSubText: 'Switch your Instagram account to a \n professional account.', link: guides.professionalAccount },
  { id: 2, stepSubText: 'Connect your Instagram account to your \n Facebook account.', link: guides.connectedAccounts },
  { id: 3, stepSubText: 'Enable Instagram notifications.' },
  { id: 4, stepSubText: 'Grant access to messages on Instagram. ', link: guides.messages },
  { id: 5, stepSubText: 'Create/Connect a business Facebook Page to your Instagram account.', link: guides.facebookPage },
];
