import { queryText } from '@/utils/url';

/** What the forms are opened for. */
export const SCREEN_ADD_EXPENSE = 'expenses/SCREEN_ADD_EXPENSE';
export const SCREEN_EDIT_EXPENSE = 'expenses/SCREEN_EDIT_EXPENSE';
export const SCREEN_ADD_EXPENSE_CATEGORY = 'expenses/SCREEN_ADD_EXPENSE_CATEGORY';
export const SCREEN_EDIT_EXPENSE_CATEGORY = 'expenses/SCREEN_EDIT_EXPENSE_CATEGORY';

/** The size of every page of expenses. */
export const EXPENSES_PAGINATION_LIMIT = 20;

type Id = number | string;
export const GET_EXPENSES_URL = (parameters: object = {}) => `expenses?${queryText({ ...parameters, orderByField: 'created_at', orderBy: 'desc' })}`;
export const ADD_EXPENSE_URL = () => 'expenses';
export const UPDATE_EXPENSE_URL = (id: Id) => `expenses/${id}`;
export const REMOVE_EXPENSE_URL = (id: Id) => `expenses/${id}`;
export const UPLOAD_RECEIPT_URL = (id: Id) => `expenses/${id}/upload/receipts`;

export const GET_EXPENSE_CATEGORIES_URL = () => 'categories';
export const ADD_EXPENSE_CATEGORY_URL = () => 'categories';
export const UPDATE_EXPENSE_CATEGORY_URL = (id: Id) => `categories/${id}`;
export const REMOVE_EXPENSE_CATEGORY_URL = (id: Id) => `categories/${id}`;
