import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { ConversationReturn, CreditPayment, MessagingCampaign, MessagingCreditPlan } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    MESSAGING: undefined;
    /** `action`: what a screen that the conversation opened has come back with; null once it was taken up. */
    MESSAGE_CHAT: { id: string; action?: ConversationReturn | null };
    MESSAGE_VIDEO_VIEWER: { uri: string };
    /** `isFirstSignIn`: opened on a merchant's first steps, to go on to the main tabs. */
    CAMPAIGN: { isFirstSignIn?: boolean } | undefined;
    /** `campaign`: as the list has it. The screen loads the whole of it by the id. */
    CAMPAIGN_DETAILS: { id: number; campaign?: MessagingCampaign };
    PURCHASE_MESSAGING_CREDIT: undefined;
    CONFIRM_PURCHASE_MESSAGING_CREDIT: { plan: MessagingCreditPlan };
    PURCHASE_MESSAGING_CREDIT_WEBVIEW: CreditPayment;
    PURCHASE_MESSAGING_CREDIT_SUCCESS: CreditPayment;
  }
}

export const routes = {
  [ROUTES.MESSAGING]: lazy(() => import('./tab')),
  [ROUTES.MESSAGE_CHAT]: lazy(() => import('./chat')),
  [ROUTES.MESSAGE_VIDEO_VIEWER]: lazy(() => import('./video')),
  [ROUTES.CAMPAIGN]: lazy(() => import('./campaigns/form')),
  [ROUTES.CAMPAIGN_DETAILS]: lazy(() => import('./campaigns/details')),
  [ROUTES.PURCHASE_MESSAGING_CREDIT]: lazy(() => import('./campaigns/credits')),
  [ROUTES.CONFIRM_PURCHASE_MESSAGING_CREDIT]: lazy(() => import('./campaigns/credits/CconfirmMCPurchase')),
  [ROUTES.PURCHASE_MESSAGING_CREDIT_WEBVIEW]: lazy(() => import('./campaigns/credits/PurchaseMessagingCreditWebview')),
  [ROUTES.PURCHASE_MESSAGING_CREDIT_SUCCESS]: lazy(() => import('./campaigns/credits/PurchaseMessagingCreditSuccess')),
} satisfies AreaRoutes;
