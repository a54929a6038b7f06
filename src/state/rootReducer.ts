import { combineReducers, type Reducer } from 'redux';
import { AuthReducer } from '@/features/auth/state/reducer';
import { CustomerReducer } from '@/features/customers/state/reducer';
import { CustomizationReducer } from '@/features/customisation/state/reducer';
import { DiscountsReducer } from '@/features/discounts/state/reducer';
import { DomainReducer } from '@/features/domain/state/reducer';
import { ExpensesReducer } from '@/features/expenses/state/reducer';
import { IntegrationsReducer } from '@/features/integrations/state/reducer';
import { kycReducer } from '@/features/kyc/state/reducer';
import { MessagingReducer } from '@/features/messaging/state/reducer';
import { NotificationReducer } from '@/features/notifications/state/reducer';
import { OrderReducer } from '@/features/orders/state/reducer';
import { TransactionsReducer } from '@/features/payments/state/reducer';
import { ProductReducer } from '@/features/products/state/reducer';
import { ShippingReducer } from '@/features/shipping/state/reducer';
import { StaffAccountReducer } from '@/features/staff/state/reducer';
import { StoreSetupReducer } from '@/features/storeSetup/state/reducer';
import { TaxReducer } from '@/features/taxes/state/reducer';
import { GlobalReducer } from './global/reducer';
import { OTAReducers } from './ota/reducer';
import type { RootState } from './rootState';
import { SettingsReducer } from './settings/reducer';
import type { StoreAction } from './slice';

export const rootReducer = combineReducers({
  auth: AuthReducer,
  global: GlobalReducer,
  customers: CustomerReducer,
  settings: SettingsReducer,
  shipping: ShippingReducer,
  tax: TaxReducer,
  expenses: ExpensesReducer,
  discounts: DiscountsReducer,
  transactions: TransactionsReducer,
  products: ProductReducer,
  orders: OrderReducer,
  integrations: IntegrationsReducer,
  messaging: MessagingReducer,
  customization: CustomizationReducer,
  staffaccount: StaffAccountReducer,
  ota: OTAReducers,
  domain: DomainReducer,
  storeSetup: StoreSetupReducer,
  notification: NotificationReducer,
  kyc: kycReducer,
} satisfies { [Slice in keyof RootState]: Reducer<RootState[Slice], StoreAction> });
