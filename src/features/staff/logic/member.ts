import { idOf, isRecord, reader, recordsOf, textOf } from '@/utils/answer';
import { makeLowerCase } from '@/utils/text';
import type { AppModule, AreaRights } from '../types';

const none: AreaRights = { view: false, manage: false };

/** Each area's with whatever else they hold: they go back whole. */
function rightsOf(permissions: unknown): Record<AppModule, AreaRights> {
  const given = isRecord(permissions) ? permissions : {};
  const of = (area: AppModule) => (isRecord(given[area]) ? given[area] : none);
  return { products: of('products'), orders: of('orders'), messaging: of('messaging'), analytics: of('analytics') };
}

export const readMember = reader((member) => ({
  id: idOf(member.id),
  name: textOf(member.name),
  email: textOf(member.email),
  /** A missing number is another fault of the form than an emptied one. */
  phone: textOf(member.phone) || undefined,
  role: textOf(member.role),
  isPending: makeLowerCase(textOf(member.status)) === 'pending',
  locationIds: recordsOf(member.locations).flatMap(({ id }) => idOf(id) ?? []),
  permissions: rightsOf(member.permissions),
  orderCount: textOf(member.order_count),
}));

/** Whether the member's name or address holds the text, in any letter case. */
export function searchStaff(member: unknown, query?: string): boolean {
  const { name, email } = readMember(member);
  return [name, email].some((text) => makeLowerCase(text).includes(makeLowerCase(query)));
}
