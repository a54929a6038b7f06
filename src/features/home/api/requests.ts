/*
 * Posts a connection's socket id and a channel's name to the back end, and returns the record it
 * answers with or throws.
 */
import { Request } from '@/services/rest';
import { isRecord } from '@/utils/answer';
import { AUTHORIZE_CHANNEL_URL } from '../constants';

/** Lets a connection hear one of the shop's channels. */
export async function authorizeChannel(socket_id: string, channel_name: string) {
  const answer = await Request.post<{ auth: string }>({ path: AUTHORIZE_CHANNEL_URL(), body: { socket_id, channel_name } });
  if (!isRecord(answer)) throw new Error('The answer holds no permission');
  return answer;
}
