/*
 * Hands signOut to an alert as okPress, so it waits for the answer Yes.
 */
import { showAlert } from '@/services/feedback';
import { signOut } from '@/services/rest';

export const askToSignOut = () =>
  showAlert({
    title: 'Sign Out',
    desc: 'Are you sure you want to sign out?',
    showCancel: true,
    cancelText: 'No',
    okText: 'Yes',
    okPress: signOut,
  });
