import { makeLowerCase } from '@/utils/text';
import type { StaffMember } from '../types';
import { readMember } from './member';

/** The roles that the staff have, in the order of their first bearers, for the list's filter. */
export const roleOptions = (staff: readonly StaffMember[]) =>
  [...new Set(staff.map((member) => readMember(member).role))].filter(Boolean).map((label, id) => ({ id, label }));

/** Everybody, or those with the role in whatever letters. */
export const withRole = (staff: StaffMember[], role: string) =>
  role ? staff.filter((member) => makeLowerCase(readMember(member).role) === makeLowerCase(role)) : staff;
