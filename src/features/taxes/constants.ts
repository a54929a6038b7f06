/** What the tax form is opened for. */
export const SCREEN_ADD_TAX_TYPE = 'tax/SCREEN_ADD_TAX_TYPE';
export const SCREEN_EDIT_TAX_TYPE = 'tax/SCREEN_EDIT_TAX_TYPE';

export const GET_TAX_TYPES_URL = () => 'taxes';
export const ADD_TAX_TYPE_URL = () => 'taxes';
export const UPDATE_TAX_TYPE_URL = (id: number | string) => `taxes/${id}`;
export const REMOVE_TAX_TYPE_URL = (id: number | string) => `taxes/${id}`;
