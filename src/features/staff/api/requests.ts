import { internalAPIResource, Request } from '@/services/rest';
import { idOf, listOf } from '@/utils/answer';
import { DELETE_STAFF_URL, GET_STAFF_ACTIVITY_URL, GET_STAFFS_URL, INVITE_STAFF_URL, RESEND_INVITE_URL, UPDATE_STAFF_URL } from '../constants';
import type { InvitationRequest, StaffActivity, StaffMember, StaffRequest } from '../types';

/** It was done only if the answer says so. */
interface Outcome {
  success?: boolean;
}
interface ActivityQuery {
  type?: 'login';
  page: number;
  limit: number;
}

export const fetchStaff = (signal?: AbortSignal) => internalAPIResource().get<{ staff?: StaffMember[] }>(GET_STAFFS_URL(), { signal });
/** One of them as the back end has them now; nothing where that can't be learnt. */
export const fetchMember = async (id: number): Promise<StaffMember | undefined> => {
  const answer = await fetchStaff().catch(() => undefined);
  return listOf(answer?.staff).find((member) => idOf(member.id) === idOf(id));
};
export const fetchStaffActivity = (id: number, queryParams: ActivityQuery, signal?: AbortSignal) =>
  Request.get<{ success?: boolean; activities?: { data?: StaffActivity[] } }>({ path: GET_STAFF_ACTIVITY_URL(id), queryParams: { ...queryParams }, signal });

export const inviteStaff = (body: InvitationRequest) => Request.post<Outcome>({ path: INVITE_STAFF_URL(), body });
export const updateStaff = (id: number, body: StaffRequest) => Request.put<Outcome>({ path: UPDATE_STAFF_URL(id), body });
export const deleteStaff = (id: number) => Request.delete<Outcome>({ path: DELETE_STAFF_URL(id) });
export const ResendInviteAPI = (body: { email: string }) => internalAPIResource().post<unknown>(RESEND_INVITE_URL(), body);
