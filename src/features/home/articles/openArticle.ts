/*
 * Reports that an article is being read and opens its page within the app, without waiting for
 * either.
 */
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { openInApp } from '@/platform/browser';
import { env } from '@/platform/env';
import { trackEvent } from '@/services/analytics';
import type { Article } from './readArticle';

/** Shows an article on the maker's blog. */
export function openArticle({ title, slug }: Article) {
  void trackEvent(AnalyticsConstants.ZAVLO_ARTICLE_READ, { title });
  void openInApp(`${env.WEBSITE_URL}/blog/${slug}`);
}
