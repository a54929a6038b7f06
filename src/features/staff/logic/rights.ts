/*
 * Turns the rights of a member into the sentences and rows of the rights table. permissionRows
 * goes through the areas in APPMODULES and asks describeRights for each sentence. hasAnyView looks
 * at view alone, so an area with only manage doesn't count there.
 */
import { flagOf } from '@/utils/answer';
import { APPMODULES } from '../constants';
import type { AppModule, AreaRights, PermissionRow } from '../types';

const descriptions: Record<AppModule, { both: string; manage: string; view: string }> = {
  products: { both: 'Staff can view, add and edit Products', manage: 'Staff can add and edit Products', view: 'Staff can view Products' },
  orders: { both: 'Staff can view, create and edit Order', manage: 'Staff can add and edit Orders', view: 'Staff can view Orders' },
  messaging: { both: 'Staff can view, send and receive  message', manage: 'Staff can send and receive message', view: 'Staff can view message' },
  analytics: { both: 'Staff can view analytics', manage: 'Staff can view analytics', view: 'Staff can view analytics' },
};

export function describeRights(area: AppModule, { view, manage }: AreaRights): string {
  // Manage is asked first, and view then picks between two wordings: { manage: 1 } for orders
  // gives "Staff can add and edit Orders".
  if (flagOf(manage)) return descriptions[area][flagOf(view) ? 'both' : 'manage'];
  return flagOf(view) ? descriptions[area].view : '';
}

/** The table of rights, one row per area. */
export const permissionRows = (permissions: Partial<Record<AppModule, AreaRights>>): PermissionRow[] =>
  Object.values(APPMODULES).map((title) => {
    // An area that is missing still gets its row, with no rights and an empty description.
    const rights = permissions[title] ?? {};
    return { title, permissions: rights, permissionDescription: describeRights(title, rights) };
  });

/** Whether somebody with these rights would see anything at all. */
export const hasAnyView = (permissions: Partial<Record<AppModule, AreaRights>>) => Object.values(APPMODULES).some((area) => flagOf(permissions[area]?.view));
