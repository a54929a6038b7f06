import { internalAPIResource } from '@/services/rest';
import { GET_INVENTORY_SETTINGS } from '@/state/settings/urls';
import type { InventorySettings } from '../types';

/** Gives an operation, for a query to run. */
export const fetchInventorySettings = (signal?: AbortSignal) => () => internalAPIResource().get<InventorySettings>(GET_INVENTORY_SETTINGS(), { signal });
