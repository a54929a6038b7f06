// The helpers by topic, each set under one name. Nothing uses the sets so far: single helpers are taken from their own files.
export * as ArrayUtils from '@/utils/array';
export * as DateUtils from '@/utils/date';
export * as NumberUtils from '@/utils/money';
export * as ObjectUtils from '@/utils/object';
export * as TextUtils from '@/utils/text';
export * as UrlUtils from '@/utils/url';
export * as NotificationUtils from './feedback';
export * as NetworkConstants from './feedbackTexts';
export * as SharingUtils from './sharing';
