import * as Yup from 'yup';

/** Keyboards like to put a blank behind a completed address; it is no part of it. */
export const emailRule = (missing = 'Please enter your email address') => Yup.string().trim().required(missing).email('Please enter a valid email address');
export const passwordRule = Yup.string().required('Please enter your password').min(8, 'Password length should be 8 letters or more');
