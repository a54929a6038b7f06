import { ROUTES, type RouteName } from '@/constants/routes';
import { canOpen, openExternally, openInApp } from '@/platform/browser';
import { supportChat } from '@/platform/outside/supportChat';
import { openRoute } from './navigate';
import { onceLeft } from './question';

/** What a link, a push or the notice of one asks for. All of it comes from outside. */
interface LinkRequest {
  /** A route's registered name. */
  value?: string;
  /** The key of a second route, opened after the first. */
  subValue?: string;
  link?: string;
  link_type?: string;
  open_support?: string;
  props?: object;
}

/**
 * Anyone can write a link: none may show a page or a text of their choice as the app's own, name the domain that the shop is to be connected
 * to, or end the set-up of a shop.
 */
const closedToLinks: ReadonlySet<string> = new Set([
  ROUTES.PAYSTACK_WEBVIEW,
  ROUTES.PAYSTACK_PAYMENT_GATEWAY,
  ROUTES.PURCHASE_MESSAGING_CREDIT_WEBVIEW,
  ROUTES.MESSAGE_VIDEO_VIEWER,
  ROUTES.SINGLE_PAGE_INFO,
  ROUTES.ACTIVITY_STATUS,
  ROUTES.BANK_ACCOUNT_ATTENTION,
  ROUTES.CONNECT_DOMAIN,
  ROUTES.DNS_RECORDS,
  ROUTES.THEME_PURCHASE_STATUS,
  ROUTES.META_CONNECTED,
  ROUTES.META_ERROR,
  ROUTES.GMB_PENDING_VERIFICATION,
]);
/** These say the same to everybody, and nothing else opens them. */
const madeForLinks: ReadonlySet<string> = new Set([ROUTES.STEP_COMPLETED_SUCCESS, ROUTES.FIRST_PRODUCT_SUCCESS, ROUTES.GMB_VERIFICATION_SUCCESS]);
/** Nor may a link report what never happened, as that money has come. */
const isClosed = (route: string) => closedToLinks.has(route) || (/_SUCCESS(_V2)?$/.test(route) && !madeForLinks.has(route));

export const isRouteKey = (key: string): key is keyof typeof ROUTES => Object.hasOwn(ROUTES, key);

/** Screens that take a style from their openers would fail on a text in its place. */
const isStyle = (name: string) => /style$/i.test(name);
const isId = (name: string) => /^(id|\w+_id)$/.test(name);

/**
 * Texts are all that a link can carry, while the app's own ids are numbers. They end up in the addresses of requests: one with a
 * slash or the like is left out.
 */
const readProps = (props: object) =>
  Object.fromEntries(
    Object.entries(props).flatMap(([name, value]) => {
      if (isStyle(name)) return [];
      if (!isId(name) || typeof value !== 'string') return [[name, value]];
      if (/^\d{1,15}$/.test(value)) return [[name, Number(value)]];
      return /^[\w-]+$/.test(value) ? [[name, value]] : [];
    }),
  );

function openRoutes(value: string, subValue: string | undefined, given: object) {
  const props = readProps(given);
  const screen = 'screen' in props ? String(props.screen || '') : '';
  const second: RouteName | undefined = subValue ? (isRouteKey(subValue) ? ROUTES[subValue] : ROUTES.HOME_TAB) : undefined;
  if ([value, screen, second ?? ''].some(isClosed)) return;
  openRoute(value, screen ? { screen, params: props } : props);
  if (second) onceLeft(() => openRoute(second, props));
}

async function handleOpenLinkInDeeplink(link: string, type: string | undefined) {
  if (type !== 'external') await openInApp(link);
  else if (await canOpen(link)) await openExternally(link);
}

/** The one way in for links and pushes: the help pages, a web address or a screen, whichever is asked for first. */
export function handleDeeplinkNavigation({ value, subValue, link, link_type, open_support, props }: LinkRequest): void {
  if (open_support === 'true') supportChat.showFaqs();
  else if (link) void handleOpenLinkInDeeplink(link, link_type);
  else if (value) openRoutes(value, subValue, props ?? {});
}
