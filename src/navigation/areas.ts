import { routes as auth } from '@/features/auth/routes';
import { routes as customers } from '@/features/customers/routes';
import { routes as customisation } from '@/features/customisation/routes';
import { routes as discounts } from '@/features/discounts/routes';
import { routes as domain } from '@/features/domain/routes';
import { routes as expenses } from '@/features/expenses/routes';
import { routes as home } from '@/features/home/routes';
import { routes as integrations } from '@/features/integrations/routes';
import { routes as kyc } from '@/features/kyc/routes';
import { routes as messaging } from '@/features/messaging/routes';
import { routes as notifications } from '@/features/notifications/routes';
import { routes as orderEntry } from '@/features/orderEntry/routes';
import { routes as orders } from '@/features/orders/routes';
import { routes as payments } from '@/features/payments/routes';
import { routes as productEditing } from '@/features/productEditing/routes';
import { routes as products } from '@/features/products/routes';
import { routes as referrals } from '@/features/referrals/routes';
import { routes as reports } from '@/features/reports/routes';
import { routes as settings } from '@/features/settings/routes';
import { routes as shipping } from '@/features/shipping/routes';
import { routes as staff } from '@/features/staff/routes';
import { routes as storeSetup } from '@/features/storeSetup/routes';
import { routes as taxes } from '@/features/taxes/routes';
import { routes as themes } from '@/features/themes/routes';

/** The screens of all areas by their routes. */
export const areaRoutes = {
  ...auth,
  ...customers,
  ...customisation,
  ...discounts,
  ...domain,
  ...expenses,
  ...home,
  ...integrations,
  ...kyc,
  ...messaging,
  ...notifications,
  ...orderEntry,
  ...orders,
  ...payments,
  ...productEditing,
  ...products,
  ...referrals,
  ...reports,
  ...settings,
  ...shipping,
  ...staff,
  ...storeSetup,
  ...taxes,
  ...themes,
};
