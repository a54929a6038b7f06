import { useState } from 'react';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useAppSelector } from '@/state/rootState';
import { idOf, isRecord } from '@/utils/answer';
import type { StaffMember } from '../types';

/**
 * The member whom a screen was opened for, as the list knows them by now: an older record would give back a right that was taken away since.
 * A screen that a link opened for nobody closes, and so does one of somebody who was removed since; a form stays, with what was typed.
 */
export function useMember(opened: unknown, isForm = false): StaffMember | undefined {
  const id = isRecord(opened) ? idOf(opened.id) : undefined;
  const listed = useAppSelector(({ staffaccount }) => staffaccount.storeStaffs.find((member) => idOf(member.id) === id));
  const [wasListed] = useState(listed !== undefined);
  useLeaveWhen(id === undefined || (wasListed && !listed && !isForm));
  return id === undefined ? undefined : (listed ?? (opened as StaffMember));
}
