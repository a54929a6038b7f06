import { queryText } from '@/utils/url';

/** What the customer form is opened for. */
export const SCREEN_ADD_CUSTOMER = 'customers/SCREEN_ADD_CUSTOMER';
export const SCREEN_EDIT_CUSTOMER = 'customers/SCREEN_EDIT_CUSTOMER';

/** What is said while one customer is loaded, or when none comes. */
export const customerTexts = { loading: 'Fetching customer...', gone: 'Customer no longer exists', failed: 'An error occured while fetching customer' };

/** The size of every page of customers, of groups and of invalid contacts. */
export const CUSTOMER_PAGINATION_LIMIT = 15;

const newestFirst = { orderByField: 'created_at', orderBy: 'desc' };

export const GET_CUSTOMERS_URL = (parameters: object = {}) => `customers?${queryText({ ...parameters, ...newestFirst })}`;
export const GET_CUSTOMER_BY_ID_URL = (id: number | string) => `customers/${id}`;
export const ADD_CUSTOMER_URL = () => 'customers';
export const UPDATE_CUSTOMER_URL = (id: number | string) => `customers/${id}`;
export const REMOVE_CUSTOMER_URL = (id: number | string) => `customers/${id}`;

export const FETCH_CUSTOMER_GROUPS_V2_URL = (parameters: object = {}) => `v2/customers/groups?${queryText({ ...parameters, ...newestFirst })}`;
export const FETCH_CUSTOMER_GROUP_BY_ID_URL = (id: number | string, parameters: object) => `customers/groups/${id}?${queryText(parameters)}`;
export const DELETE_CUSTOMER_GROUP_BY_ID_URL = (id: number | string) => `customers/groups/${id}`;
export const CREATE_UPDATE_CUSTOMER_GROUP_URL = () => 'customers/groups/addcustomers';
export const FETCH_CUSTOMER_WITH_INVALID_CONTACTS = (parameters: object = {}) => `customers/invalid-contacts?${queryText(parameters)}`;
