import { RowAvatar } from '@/components/account/RowAvatar';
import { avatarOf } from '../logic/contacts';
import type { CustomerRecord } from '../types';

/** A customer's picture in a list. */
export const CustomerPicture = ({ customer }: { customer: CustomerRecord }) => <RowAvatar id={customer.id} getUri={() => avatarOf(customer)} size={32} />;
