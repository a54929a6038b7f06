import { internalAPIResource } from '@/services/rest';
import { GET_INVENTORY_SETTINGS } from '@/state/settings/urls';
import type { InventorySettings } from '../types';

export const fetchInventorySettings = (signal?: AbortSignal) => internalAPIResource().get<InventorySettings>(GET_INVENTORY_SETTINGS(), { signal });
