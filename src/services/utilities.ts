// The helpers by topic, each set under one name. Nothing uses the sets so far: single helpers are taken from their own files.
// `SharingUtils` stands with the orders, whose documents it shares.
import * as text from '@/utils/text';
import { handleNetworkError, NETWORK_ERROR_MESSAGE_NOT_CONNECTED, NETWORK_ERROR_MESSAGE_NOT_REACHABLE } from './network';
import { copyToClipboard } from './sharing';
import * as troubleshooting from './troubleshooting';

export * as ArrayUtils from '@/utils/array';
export * as DateUtils from '@/utils/date';
export * as ImageUtils from './images/ImageUtils';
export const NetworkConstants = { ...troubleshooting, NETWORK_ERROR_MESSAGE_NOT_CONNECTED, NETWORK_ERROR_MESSAGE_NOT_REACHABLE };
export const NetworkUtils = { handleNetworkError };
export * as NotificationUtils from './feedback';
export * as NumberUtils from '@/utils/money';
export * as ObjectUtils from '@/utils/object';
export const TextUtils = { ...text, copyToClipboard };
export * as UrlUtils from '@/utils/url';
