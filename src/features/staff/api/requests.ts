/*
 * Sends the requests about staff and their activities. A single member and the fate of a lost
 * invitation are both worked out from the whole staff list, which is fetched anew for each.
 * Changes resolve to an `Outcome` that the caller has to check, because an answer that arrives is
 * no proof of success.
 */
import { internalAPIResource, Request, type ApiErrorResponse } from '@/services/rest';
import { idOf, listOf } from '@/utils/answer';
import { makeLowerCase } from '@/utils/text';
import { DELETE_STAFF_URL, GET_STAFF_ACTIVITY_URL, GET_STAFFS_URL, INVITE_STAFF_URL, RESEND_INVITE_URL, UPDATE_STAFF_URL } from '../constants';
import { readMember } from '../logic/member';
import type { InvitationRequest, StaffActivity, StaffMember, StaffRequest } from '../types';

/** It was done only if the answer says so. */
interface Outcome {
  success?: boolean;
}
interface ActivityQuery {
  /**
   * Left out for activities; only the query for sign-ins sets it.
   */
  type?: 'login';
  page: number;
  limit: number;
}

export const fetchStaff = (signal?: AbortSignal) => internalAPIResource().get<{ staff?: StaffMember[] }>(GET_STAFFS_URL(), { signal });
async function fetchWholeStaff(): Promise<StaffMember[]> {
  const answer = await fetchStaff();
  // An answer without a list must not pass for a shop without staff: a member would then seem
  // gone, and an invitation not sent.
  if (!Array.isArray(answer?.staff)) throw new Error('The answer holds no staff');
  return listOf(answer.staff);
}

/** As for a record that is asked for by itself. */
const gone: ApiErrorResponse = { status: 404, data: {}, headers: new Headers() };
/** One of them as the back end has them now. */
export const fetchMember = async (id: number): Promise<StaffMember> =>
  (await fetchWholeStaff()).find((member) => idOf(member.id) === idOf(id)) ?? Promise.reject(gone);

/** For an invitation whose answer was lost: nobody is invited twice under the same address. */
export async function findInvited({ staff }: InvitationRequest): Promise<Outcome | undefined> {
  const known = new Set((await fetchWholeStaff()).map((member) => makeLowerCase(readMember(member).email)));
  return staff.every(({ email }) => known.has(makeLowerCase(email))) ? { success: true } : undefined;
}
export const fetchStaffActivity = (id: number, queryParams: ActivityQuery, signal?: AbortSignal) =>
  Request.get<{ success?: boolean; activities?: { data?: StaffActivity[] } }>({ path: GET_STAFF_ACTIVITY_URL(id), queryParams: { ...queryParams }, signal });

export const inviteStaff = (body: InvitationRequest) => Request.post<Outcome>({ path: INVITE_STAFF_URL(), body });
export const performUpdateStaff = (id: number, body: StaffRequest) => Request.put<Outcome>({ path: UPDATE_STAFF_URL(id), body });
export const deleteStaffAction = (id: number) => Request.delete<Outcome>({ path: DELETE_STAFF_URL(id) });
/**
 * The answer is typed as unknown, so callers can't read a `success` from it without a check.
 */
export const ResendInviteAPI = (body: { email: string }) => internalAPIResource().post<unknown>(RESEND_INVITE_URL(), body);
