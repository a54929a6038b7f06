import { useEffect, useState } from 'react';
import { Avatar } from '@/components/account/Avatar';
import { avatarOf } from '../logic/contacts';
import type { CustomerRecord } from '../types';

const REST_MS = 300;

/** A customer's picture in a list. A row that flies by asks for none: those would be thousands, and the next page would wait for them. */
export function CustomerPicture({ customer }: { customer: CustomerRecord }) {
  const [restedId, setRestedId] = useState<CustomerRecord['id']>();
  useEffect(() => {
    const timer = setTimeout(() => setRestedId(customer.id), REST_MS);
    return () => clearTimeout(timer);
  }, [customer.id]);
  return <Avatar uri={restedId === customer.id ? avatarOf(customer) : undefined} size={32} />;
}
