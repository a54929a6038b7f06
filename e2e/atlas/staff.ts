/*
 * Describes one member of staff and one invited person for the staff screens. The two records
 * differ in shape: the member has name, phone and whole locations, the invited person full_name,
 * phone_number and mere location ids.
 */
import type { Samples } from './samples';

const view = { view: true, manage: false };
/**
 * Orders share the view-only rights, and analytics has no right to manage at all.
 */
const permissions = { products: { view: true, manage: true }, orders: view, messaging: { view: false, manage: false }, analytics: { view: false } };
const staff = {
  id: 41,
  name: 'Amaka Adeyemi',
  email: 'amaka@example.com',
  phone: '08031234567',
  role: 'Manager',
  status: 'active',
  locations: [{ id: 1, name: 'Main shop' }],
  permissions,
  order_count: 123,
};
const invited = { full_name: 'Sam Ade', email: 'sam@example.com', phone_number: '08031234567', locations: [1], role_label: 'Manager' };

export const samples: Samples = {
  EDIT_STAFF_INVITE: { params: { staff: invited } },
  CONFIRM_INVITE: {
    params: { lastStaffEmail: invited.email, featuresList: [{ title: 'orders', permissions: view, permissionDescription: 'Staff can view Orders' }] },
  },
  EDIT_STAFF_ACCOUNT: { params: { staff } },
  STAFF_PROFILE: { params: { staff } },
  STAFF_LOGIN_ACTIVITY: { params: { staff } },
  STAFF_RECENT_ACTIVITY: { params: { staff } },
};
