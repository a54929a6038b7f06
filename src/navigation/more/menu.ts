/*
 * Builds the More menu as plain data from a few facts and then takes out what the user may not
 * see. A fact acts in one of two ways: through `hidden`, which removes a section or an entry, or
 * by switching the route of a row that stays. The store is not read here; useMenu collects the
 * facts and hands them in together with the function for the update row. Entries of type nav name
 * a route, those of type action carry the function to run.
 */
import { openTerms } from '@/components/text/openTerms';
import { ROUTES } from '@/constants/routes';
import type { PermissionSet } from '@/features/auth/types';
import { openSupportChat } from '@/services/supportChat';
import { flagOf } from '@/utils/answer';
import { PaymentMethodListItem } from './PaymentMethodListItem';
import type { MoreMenuSection } from './types';

/**
 * useMenu lists these facts one by one as dependencies of its memo. A fact that is added here has
 * to be added there as well, or the menu stays as it was when that fact changes.
 */
export interface MenuFacts {
  /** Null for the owner. */
  permissions: PermissionSet | null;
  /** Whether the account's and the store's records are there. */
  isLoaded: boolean;
  /**
   * Decides where Bank Details leads; the row itself is there either way.
   */
  hasBankAccount: boolean;
  usesThemes: boolean;
  /**
   * When false, Customers is hidden from the owner too.
   */
  isMetaConnected: boolean;
  hasPassedAppsIntroduction: boolean;
}

/** The menu with everything that the user may open. Staff see an area if they may view it; the right to manage it is not enough here. */
export function menuFor(facts: MenuFacts, checkForUpdates: () => unknown): MoreMenuSection[] {
  const { permissions } = facts;
  // An empty permission set still means staff, because an empty object is truthy.
  const isStaff = Boolean(permissions);
  // False for the owner, whatever the permissions. For staff an area that is absent reaches flagOf
  // as undefined, and the reports stay hidden unless flagOf answers yes.
  const noAnalytics = isStaff && !flagOf(permissions?.analytics?.view);
  const noMessages = isStaff && !flagOf(permissions?.messaging?.view);
  // The order here is the order of the result, as the filters below keep it.
  const sections: MoreMenuSection[] = [
    {
      heading: 'OPERATIONS & FINANCE',
      hidden: isStaff,
      entries: [
        { type: 'nav', text: 'Bank Details', icon: 'bank', route: facts.hasBankAccount ? ROUTES.BANK_INFORMATION_SUMARRY : ROUTES.BANK_INFORMATION },
        { type: 'nav', text: 'Payment Methods', icon: 'bank', route: ROUTES.PAYMENT_METHODS, component: PaymentMethodListItem },
        { type: 'nav', text: 'KYC Tiers', icon: 'shield', route: ROUTES.SETTLEMENT_LIMIT, hidden: !facts.isLoaded },
        { type: 'nav', text: 'Shipping', icon: 'truck', route: ROUTES.SHIPPING },
        { type: 'nav', text: 'Taxes', icon: 'percent', route: ROUTES.TAX_TYPES },
        { type: 'nav', text: 'Expense & Categories', icon: 'wallet', route: ROUTES.EXPENSES },
      ],
    },
    {
      heading: 'REPORTS',
      hidden: noAnalytics,
      entries: [
        { type: 'nav', text: 'Business Analytics', icon: 'chart', route: ROUTES.ANALYTICS },
        { type: 'nav', text: 'Referrals', icon: 'gift', route: ROUTES.REFERRAL_DASHBOARD },
        { type: 'nav', text: 'Transactions', icon: 'transfer', route: ROUTES.TRANSACTIONS, hidden: isStaff },
      ],
    },
    {
      heading: 'SALES & CUSTOMERS',
      hidden: noMessages,
      entries: [
        // Without the connection the fourth tab has the customers.
        { type: 'nav', text: 'Customers', icon: 'users', route: ROUTES.CUSTOMERS, hidden: !facts.isMetaConnected },
        { type: 'nav', text: 'Discounts & Coupons', icon: 'ticket', route: ROUTES.DISCOUNTS, hidden: isStaff },
      ],
    },
    {
      heading: 'STORE SETUP',
      hidden: isStaff,
      entries: [
        { type: 'nav', text: 'Store Information', icon: 'store', route: ROUTES.STORE_INFORMATION },
        { type: 'nav', text: 'Domains', icon: 'globe', route: ROUTES.DOMAINS },
        { type: 'nav', text: 'Staff Account', icon: 'badge', route: ROUTES.ALL_ACCOUNT },
        { type: 'nav', text: 'Customize your website', icon: 'brush', route: facts.usesThemes ? ROUTES.NEW_STORE_THEME : ROUTES.STORE_THEME },
        { type: 'nav', text: 'Connected Apps', icon: 'plug', route: facts.hasPassedAppsIntroduction ? ROUTES.INTEGRATIONS : ROUTES.INTEGRATIONS_ONBOARDING },
        { type: 'nav', text: 'Maintenance Mode', icon: 'wrench', route: ROUTES.STORE_MAINTENANCE },
      ],
    },
    {
      heading: 'ACCOUNT',
      entries: [
        { type: 'nav', text: 'Profile', icon: 'user', route: ROUTES.PROFILE, hidden: isStaff },
        { type: 'nav', text: 'Change Password', icon: 'lock', route: ROUTES.CHANGE_PASSWORD },
      ],
    },
    {
      heading: 'SUPPORT',
      entries: [
        { type: 'action', text: 'Learn More about Zavlo', icon: 'help', action: () => openSupportChat('faqs') },
        { type: 'action', text: 'Chat with us', icon: 'chat', action: () => openSupportChat('conversations') },
      ],
    },
    {
      heading: 'LEGAL',
      entries: [{ type: 'action', text: 'Privacy Policy & Terms of Use', icon: 'document', action: openTerms }],
    },
    {
      heading: 'UPDATE',
      entries: [{ type: 'action', text: 'Check for updates', icon: 'refresh', action: checkForUpdates }],
    },
  ];
  // Hidden sections go first, then the hidden entries of those that remain. A section isn't
  // dropped for being empty: staff who may view messaging, in a shop without the Meta connection,
  // get SALES & CUSTOMERS with no entries.
  return sections.filter(({ hidden }) => !hidden).map((section) => ({ ...section, entries: section.entries.filter(({ hidden }) => !hidden) }));
}
