import type { Subject } from '@/services/recordChanges';
import { readMember } from './member';

/** What changes of a member belong to. */
export const memberSubject = (member: unknown): Subject => {
  const { id, name } = readMember(member);
  return { key: `staff ${id}`, name: name || 'Staff' };
};

/** The queue is sent as a whole. */
export const invitationSubject: Subject = { key: 'staff invitation', name: 'Staff invitation' };
