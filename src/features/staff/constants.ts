import type { AppModule } from './types';

/** The areas that staff may be given rights to, in the order in which they are offered. */
export const APPMODULES = {
  PRODUCTS: 'products',
  ORDERS: 'orders',
  MESSAGING: 'messaging',
  ANALYTICS: 'analytics',
} as const satisfies Record<Uppercase<AppModule>, AppModule>;

export const UI_STATE_FETCHING_STAFFS = 'staffaccount/UI_STATE_FETCHING_STAFFS';
export const UI_STATE_FETCHING_STAFFS_DONE = 'staffaccount/UI_STATE_FETCHING_STAFFS_DONE';

type Id = number | string;
export const GET_STAFFS_URL = () => 'settings/staff';
export const INVITE_STAFF_URL = () => 'settings/staff';
export const UPDATE_STAFF_URL = (id: Id) => `settings/staff/${id}`;
export const DELETE_STAFF_URL = (id: Id) => `settings/staff/${id}`;
export const RESEND_INVITE_URL = () => 'settings/staff/resend_email';
export const GET_STAFF_ACTIVITY_URL = (id: Id) => `settings/staff/${id}/activities`;
