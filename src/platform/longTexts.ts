import { storage } from '@/platform/storage';

/** Texts of up to megabytes, which the app's start doesn't need. */
export const longTexts = storage;
