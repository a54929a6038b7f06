import {
  CREATE_MESSAGING_CAMPAIGN_URL,
  FETCH_MESSAGING_CAMPAIGNS_URL,
  FETCH_MESSAGING_CREDIT_BUY_AUTH_URL,
  FETCH_MESSAGING_CREDIT_PLANS_URL,
  MESSAGE_CREDIT_LIMIT,
} from '@/features/messaging/constants';
import * as constants from '../constants';

export * as CustomerActions from './actions';
export const CustomerConstants = {
  ...constants,
  CREATE_MESSAGING_CAMPAIGN_URL,
  FETCH_MESSAGING_CAMPAIGNS_URL,
  FETCH_MESSAGING_CREDIT_BUY_AUTH_URL,
  FETCH_MESSAGING_CREDIT_PLANS_URL,
  MESSAGE_CREDIT_LIMIT,
};
export { CustomerReducer } from './reducer';
export * as CustomerUtils from '../logic/names';
