import { flagOf } from '@/utils/answer';
import { APPMODULES } from '../constants';
import type { AppModule, AreaRights, StaffMember, StaffRequest } from '../types';
import { readMember } from './member';

interface MemberValues extends Record<AppModule, AreaRights> {
  role: string;
  name: string;
  email: string;
  /** Missing until it is typed: the form then says that it is required. */
  phone?: string;
  locations: readonly number[];
}

/** An area is one field: closed here and given to manage elsewhere, it would otherwise go out as something that nobody has chosen. */
export const wholeAreas = Object.values(APPMODULES).map((area) => [area] as const);

/** Whoever manages an area sees it too. */
const withImpliedView = (rights: AreaRights): AreaRights => (flagOf(rights.manage) && !flagOf(rights.view) ? { ...rights, view: true } : rights);

export function memberValues(member: StaffMember | undefined): MemberValues {
  const { role, name, email, phone, locationIds, permissions } = readMember(member);
  const { products, orders, messaging, analytics } = permissions;
  return {
    role,
    name,
    email,
    phone,
    locations: locationIds,
    products: withImpliedView(products),
    orders: withImpliedView(orders),
    messaging: withImpliedView(messaging),
    analytics: withImpliedView(analytics),
  };
}

/** Turns one right over; whatever else the back end keeps beside it stays. */
export function flipRight(given: AreaRights, area: AppModule, right: keyof AreaRights): AreaRights {
  const rights = { ...given, [right]: !flagOf(given[right]) };
  // Nothing on the screen turns this one off: left on, it would bring the view back for good.
  if (area === APPMODULES.ANALYTICS && flagOf(rights.manage)) rights.manage = false;
  return withImpliedView(rights);
}

export const memberRequest = ({ role, name, email, phone = '', locations, ...permissions }: MemberValues): StaffRequest => ({
  role,
  name,
  email: email.trim(),
  phone,
  permissions,
  location_ids: [...locations],
});
