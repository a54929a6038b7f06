/** A priced way to get an order to its buyer. An order that takes it carries the whole record; any field but the id and the name may be missing. */
export interface ShippingTypeRecord {
  id: number;
  name: string;
  /** What it costs; zero is free. */
  price?: string | number | null;
  price_formatted?: string | null;
  description?: string | null;
  /** Whether the web checkout offers it. */
  visible?: number | boolean;
  created_at?: string;
  /** Only on those that are shown while the shop has none of its own. */
  isSample?: true;
}

/** What the form of a shipping type saves. */
export interface ShippingTypeRequest {
  name: string;
  /** As it was typed; the number 0 where nothing was. */
  price: string | 0;
  description: string;
  visible: 0 | 1;
}

/** A logistics company that fetches parcels. */
export interface DeliveryCompany {
  id: number;
  name: string;
  description?: string | null;
  /** Set if it has a logo, which is at `logo_url`. */
  logo?: unknown;
  logo_url?: string | null;
  phone?: string | null;
  address_formatted?: string | null;
  pickup_locations?: string | null;
  service_area?: string | null;
}

export interface PickupRequest {
  /** As the route got it. */
  deliveryCompanyId: number | string;
  pickup_address: string;
}

/** Both by id; null until the first were fetched. */
export interface ShippingState {
  shippingTypes: Record<string, ShippingTypeRecord> | null;
  deliveryCompanies: Record<string, DeliveryCompany> | null;
}

declare module '@/state/rootState' {
  interface RootState {
    shipping: ShippingState;
  }
}
