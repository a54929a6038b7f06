/*
 * Opens the website's legal page; callers get nothing to wait for.
 */
import { openInApp } from '@/platform/browser';
import { env } from '@/platform/env';

export const openTerms = () => void openInApp(`${env.WEBSITE_URL}/legal`);
