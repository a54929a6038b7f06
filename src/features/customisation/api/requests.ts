import { ONBOARDING_STATUS_COMPLETE, SET_ONBOARDING_STATUS_URL } from '@/constants/values';
import { internalAPIResource, Request, type RequestOptions } from '@/services/rest';
import {
  CHANGE_STORE_THEME_URL,
  GET_CUSTOMIZATION_CONFIG_URL,
  GET_THEME_COLORS_URL,
  UPDATE_STORE_CONFIG_URL,
  UPLOAD_FAVICON_URL,
  UPLOAD_STORE_BANNER_URL,
} from '../constants';
import type { CustomizationConfig, ThemeColorAnswer } from '../types';

/** A picture without an address was not stored. */
interface Upload {
  success?: boolean;
  image_url?: string;
}

export const fetchThemeColors = (signal: AbortSignal) =>
  Request.get<{ status?: unknown; colors?: ThemeColorAnswer[] }>({ path: GET_THEME_COLORS_URL(), signal });
export const fetchLayout = (signal?: AbortSignal) => Request.get<{ status?: unknown; layout?: unknown }>({ path: GET_CUSTOMIZATION_CONFIG_URL(), signal });
export const saveLayout = (config: CustomizationConfig) =>
  internalAPIResource().post<{ success?: boolean; layout?: CustomizationConfig } | null>(UPDATE_STORE_CONFIG_URL(), { config });

export const uploadBanner = (image: NonNullable<RequestOptions['image']>) =>
  Request.post<Upload>({ path: UPLOAD_STORE_BANNER_URL(), image, imageName: 'banner_image' });
/** Its record travels as a text in the body. */
export const uploadFavicon = (picture: { data: string; name: string }) =>
  internalAPIResource().post<Upload | null>(UPLOAD_FAVICON_URL(), { favicon: JSON.stringify(picture) });

/** For shops that have no themes yet. */
export const changeTemplate = (template: string) => Request.post<{ status?: unknown }>({ path: CHANGE_STORE_THEME_URL(), body: { template } });
/** The merchant has been shown what can be changed of the website. */
export const saveIntroductionSeen = () =>
  Request.post<{ status?: unknown }>({ path: SET_ONBOARDING_STATUS_URL(), body: { customization_onboarding_status: ONBOARDING_STATUS_COMPLETE } });
