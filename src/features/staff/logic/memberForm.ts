import { flagOf } from '@/utils/answer';
import { APPMODULES } from '../constants';
import type { AppModule, AreaRights, StaffMember, StaffRequest } from '../types';
import { readMember } from './member';

interface MemberValues {
  role: string;
  name: string;
  email: string;
  /** Missing until it is typed: the form then says that it is required. */
  phone?: string;
  locations: readonly number[];
  permissions: Record<AppModule, AreaRights>;
}

/** Whoever manages an area sees it too. */
const withImpliedView = (rights: AreaRights): AreaRights => (flagOf(rights.manage) && !flagOf(rights.view) ? { ...rights, view: true } : rights);

export const withImpliedViews = ({ products, orders, messaging, analytics }: MemberValues['permissions']): MemberValues['permissions'] => ({
  products: withImpliedView(products),
  orders: withImpliedView(orders),
  messaging: withImpliedView(messaging),
  analytics: withImpliedView(analytics),
});

export function memberValues(member: StaffMember | undefined): MemberValues {
  const { role, name, email, phone, locationIds, permissions } = readMember(member);
  return { role, name, email, phone, locations: locationIds, permissions: withImpliedViews(permissions) };
}

/** Turns one right over; whatever else the back end keeps beside it stays. */
export function flipRight(permissions: MemberValues['permissions'], area: AppModule, right: keyof AreaRights): MemberValues['permissions'] {
  const rights = { ...permissions[area], [right]: !flagOf(permissions[area][right]) };
  // Nothing on the screen turns this one off: left on, it would bring the view back for good.
  if (area === APPMODULES.ANALYTICS && flagOf(rights.manage)) rights.manage = false;
  return { ...permissions, [area]: withImpliedView(rights) };
}

export const memberRequest = ({ role, name, email, phone = '', permissions, locations }: MemberValues): StaffRequest => ({
  role,
  name,
  email: email.trim(),
  phone,
  permissions: withImpliedViews(permissions),
  location_ids: [...locations],
});
