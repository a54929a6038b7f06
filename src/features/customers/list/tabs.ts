import { navigateToRoute } from '@/navigation/core/navigate';
import { SCREEN_ADD_CUSTOMER } from '../constants';

/** The two lists, with what each says while it has no rows. */
export const tabs = [
  {
    title: 'Customer',
    name: 'customers',
    noMatch: ['No customers match your search terms', 'Change your search terms, or click on the + button above to add a new customer'],
    none: ['You have no customers yet', 'Start by adding your first customer'],
    addTitle: 'Add Customer',
    add: () => navigateToRoute('CUSTOMER', { action: SCREEN_ADD_CUSTOMER }),
  },
  {
    title: 'Customer Group',
    name: 'customer groups',
    noMatch: ['No customer group match your search terms', 'Change your search terms, or click on the + button above to add a new customer group'],
    none: ['You have no customer groups yet', 'Start by adding your first customer group'],
    addTitle: 'Add Customer Group',
    add: () => navigateToRoute('CREATE_CUSTOMER_GROUP'),
  },
] as const;
export type Tab = (typeof tabs)[number];
