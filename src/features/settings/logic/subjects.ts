import type { Subject } from '@/services/recordChanges';

// What the shop has once, and what changes of it belong to, wherever they are made.
export const storeSubject: Subject = { key: 'store information', name: 'Store information' };
export const accountSubject: Subject = { key: 'account', name: 'Profile' };
export const settlementSubject: Subject = { key: 'settlement account', name: 'Settlement account' };
