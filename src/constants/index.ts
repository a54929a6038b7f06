export * from './analyticsEvents';
export * from './countries';
export * from './currencies';
export * from './queryKeys';
export * from './values';
