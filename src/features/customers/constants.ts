/** What the customer form is opened for. */
export const SCREEN_EDIT_CUSTOMER = 'customers/SCREEN_EDIT_CUSTOMER';
