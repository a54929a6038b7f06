import type { MetaIntegration } from '@/features/integrations/types';
import { perShop, type Shop } from '../world';

/** Who a shop is on Instagram, known or not. */
const igidOf = (shop: Shop) => `178414000000${String(shop.info.id).padStart(5, '0')}`;

/** A shop's connection with its business page. The back end learns the `igid` from the app. */
export const newConnection = ({ info: { id } }: Shop, scopes: string[]): MetaIntegration => ({
  id,
  store_id: id,
  page_id: `1000${id}`,
  page_access_token: `PAGE${id}`,
  igid: '',
  scopes,
});

const allScopes = ['pages_show_list', 'instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'pages_read_engagement', 'public_profile'];
export const connectionsOf = perShop((shop) => ({
  igid: igidOf(shop),
  meta: shop.size.conversations ? newConnection(shop, allScopes) : null,
}));
