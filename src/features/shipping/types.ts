export interface ShippingTypeRecord {
  id: number;
  name: string;
  price: string;
  price_formatted?: string;
  description?: string;
  /** Whether the web checkout offers it. */
  visible?: number | boolean;
  created_at?: string;
}

export interface DeliveryCompany {
  id: number;
  name: string;
  description?: string;
  logo?: unknown;
  logo_url?: string;
  phone?: string;
  address_formatted?: string;
  pickup_locations?: string;
  service_area?: string;
}

/** Both by id; null until the first were fetched. */
export interface ShippingState {
  shippingTypes: Record<string, ShippingTypeRecord> | null;
  deliveryCompanies: Record<string, DeliveryCompany> | null;
}

declare module '@/state/rootState' {
  interface RootState { shipping: ShippingState }
}
