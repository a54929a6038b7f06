import { env } from '@/platform/env';
import type { StoreInfo } from '@/state/settings/types';
import { META_INTEGRATION_SCOPES } from '../constants';

/** The page on which the merchant lets the app read and answer the messages of the shop's own page. */
export const getFbeV2Url = ({ id }: Pick<StoreInfo, 'id'>) =>
  `${env.META_DIALOG_URL}?${[
    `client_id=${env.META_APP_ID}`,
    'display=page',
    `redirect_uri=${encodeURIComponent(env.META_CALLBACK_URL)}`,
    `state=${id}`,
    'response_type=token',
    `scope=${META_INTEGRATION_SCOPES.join(',')}`,
  ].join('&')}`;
