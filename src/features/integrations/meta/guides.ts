/*
 * Collects the addresses of help pages, some built from the website's address and a slug, others
 * set whole in the environment.
 */
import { env } from '@/platform/env';

/**
 * The slug 'instagram-integration' gives an address that ends in /blog/instagram-integration. A
 * slash at the end of WEBSITE_URL would be doubled.
 */
const article = (slug: string) => `${env.WEBSITE_URL}/blog/${slug}`;

/** Pages that help a merchant to connect the shop with Instagram. */
export const guides = {
  integration: article('instagram-integration'),
  businessProfile: env.INSTAGRAM_BUSINESS_GUIDE_URL,
  linkedPage: env.INSTAGRAM_PAGE_GUIDE_URL,
  messagesToggle: env.INSTAGRAM_MESSAGES_GUIDE_URL,
  tutorial: env.META_TUTORIAL_URL,
  professionalAccount: article('switch-to-a-professional-instagram-account'),
  connectedAccounts: article('connect-your-facebook-and-instagram-accounts'),
  messages: article('grant-access-to-instagram-messages'),
  facebookPage: article('connect-a-facebook-page-to-instagram'),
};
