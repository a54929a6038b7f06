import type { PermissionSet } from '@/features/auth/types';
import type { InvitationRequest, PendingStaffInvite } from '../types';

/**
 * Six digits or more, which spaces, hyphens and backslashes may part into groups; no code of a country. A group takes all the digits
 * there are, so that a long text which fails does so at once.
 */
export const PHONEREGEXP = /^(\d{2,}[ \\-]+)*(\d{6,}|\d{3,}[ \\-]+\d{3,4})$/;

export const invitationOf = (people: PendingStaffInvite[], permissions: PermissionSet): InvitationRequest => ({
  staff: people.map(({ full_name, email, phone_number, locations }) => ({ name: full_name, email, phone: phone_number, location_ids: locations })),
  role: people[0]?.role_label ?? '',
  permissions,
});

/** What the back end says of single people, by their addresses: it names them by their place, as in "staff.2.email". */
export const refusedPeople = (fields: Record<string, string>, staff: InvitationRequest['staff']): Record<string, string> =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([field, text]) => {
      const person = staff[Number(/^staff\.(\d+)\./.exec(field)?.[1] ?? NaN)];
      return person ? [[person.email, text]] : [];
    }),
  );
