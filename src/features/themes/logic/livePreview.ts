import { openExternally } from '@/platform/browser';
import { env } from '@/platform/env';
import { readTheme } from './readTheme';

/** Shows a website in the theme, in the phone's browser. */
export function openLivePreview(theme: unknown) {
  const { slug, id } = readTheme(theme);
  void openExternally(`${env.THEME_PREVIEW_URL}?theme_key=${slug}_${id}`);
}
