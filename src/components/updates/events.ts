import { trackEvent } from '@/services/analytics';

export const UPDATE_FAILED = 'An unexpected error occurred while checking for updates. Please try again later';

export const reportChecked = () => {
  void trackEvent('zavlo_ota_update_checked_on_more');
};
/** An error's own fields don't show in its JSON text. */
export const reportCheckFailed = (error: unknown) => {
  void trackEvent('zavlo_ota_update_check_failed_on_more', { error: JSON.stringify(error instanceof Error ? { message: error.message } : error) });
};
