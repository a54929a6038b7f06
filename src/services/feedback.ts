import type { ReactElement, ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { getRandomInteger } from '@/utils/money';
import { watchable } from '@/utils/watchable';
import { FEEDBACK_UNKNOWN_ERROR_TITLE } from './feedbackTexts';
import type { InfoBodyPart } from './troubleshooting';

/**
 * Says what is to be shown; the hosts among the components draw it. So workers and REST clients can speak to the user
 * without knowing any screen.
 */
export interface Queue<Item> {
  /** The newest last. */
  items: () => readonly Item[];
  /** Gives it as it stands in the queue. */
  add: (item: Item) => Item;
  remove: (item: Item) => void;
  clear: () => void;
  subscribe: (listener: () => void) => () => void;
}

/** What is being told of, where it isn't the page that the merchant sees. */
let subject = '';
let messages = 0;

/**
 * Names what is told while `tell` runs, unless `name` is empty: read over order #107, "The refund failed" would speak of that order, and not
 * of the one that was left. Gives whether anything was told.
 */
export function tellOf(name: string, tell: () => void): boolean {
  const before = messages;
  subject = name;
  try {
    tell();
  } finally {
    subject = '';
  }
  return messages > before;
}

/** `named` puts what a message is about into it. */
function queue<Item>(named: (item: Item, name: string) => Item): Queue<Item> {
  const { get: items, set, subscribe } = watchable<readonly Item[]>([]);
  return {
    items,
    add: (item) => {
      const added = subject ? named(item, subject) : item;
      messages += 1;
      set([...items(), added]);
      return added;
    },
    clear: () => set([]),
    remove: (item) => {
      if (items().includes(item)) set(items().filter((other) => other !== item));
    },
    subscribe,
  };
}

export type ButtonRole = 'default' | 'cancel' | 'destructive';
export interface AlertRequest {
  title: string;
  desc: string;
  /** In the order in which they stand. */
  buttons: { text: string; role: ButtonRole; onPress?: () => void }[];
}
export interface ToastRequest {
  /** A text or a view; or what the feedback view says, which only the host can draw. */
  content: string | ReactElement | { feedback: FeedbackViewProps };
  duration: number;
  backgroundColor?: string;
  containerStyle?: ViewStyle;
  textStyle?: TextStyle;
}
export interface BannerRequest {
  message: string | number;
  description?: string | number;
  type?: 'success' | 'warning' | 'danger' | 'info' | 'default';
  icon?: 'success' | 'danger' | 'warning' | 'info';
  duration: number;
  backgroundColor?: string;
  color?: string;
  /** What is said of any failure. It gives way to a dialog, which knows more of the same one. */
  isGeneral?: boolean;
}
/** The view that explains a failure. */
export interface FeedbackViewProps {
  customIcon?: ReactNode;
  title?: string;
  body?: string;
  /** Whether it has a link to the page with help. */
  hasInfoScreen?: boolean;
  ctaText?: string;
  /** Runs first when the link is pressed. */
  handleCta?: () => void;
  infoScreenTitle?: string;
  infoScreenSubtitle?: string;
  infoScreenBody?: InfoBodyPart[];
  infoScreenCta?: string;
  infoScreenHandleCta?: () => void;
  /** Called once the view is done, after its link was pressed. */
  toastPromiseResolver?: (isDone: true) => void;
}
export interface FeedbackOptions extends Pick<FeedbackViewProps, 'body' | 'title' | 'customIcon' | 'hasInfoScreen'> {
  /** Further properties of the view; they win over the others. */
  zavloFeedbackProps?: FeedbackViewProps;
}

const below = (name: string, text?: string | number) => [name, text].filter(Boolean).join('\n');

export const alerts = queue<AlertRequest>((alert, name) => ({ ...alert, desc: below(name, alert.desc) }));
export const toasts = queue<ToastRequest>((toast, name) => (typeof toast.content === 'string' ? { ...toast, content: below(name, toast.content) } : toast));
export const banners = queue<BannerRequest>((banner, name) => ({ ...banner, description: below(name, banner.description) }));

/** What a toast explains, if it is one that explains a failure. */
export const feedbackOf = (content: ToastRequest['content']): FeedbackViewProps | undefined =>
  typeof content === 'object' && content && 'feedback' in content ? content.feedback : undefined;
/** Such messages stay for seconds: they would lie over what comes next, say the same failure twice, or deny that a second try went well. */
export function clearExplanations() {
  for (const toast of toasts.items()) if (feedbackOf(toast.content)) toasts.remove(toast);
  for (const banner of banners.items()) if (banner.isGeneral) banners.remove(banner);
}

export const ALERT_BUTTON_MODE_DEFAULT = 'default';
export const ALERT_BUTTON_MODE_CANCEL_DESTRUCTIVE = 'cancelDestructive';
export const ALERT_BUTTON_MODE_OK_IMPORTANT = 'okImportant';
export const ALERT_BUTTON_MODE_OK_DESTRUCTIVE = 'okDestructive';

const roles: Record<string, [cancel: ButtonRole, ok: ButtonRole]> = {
  [ALERT_BUTTON_MODE_DEFAULT]: ['cancel', 'default'],
  [ALERT_BUTTON_MODE_CANCEL_DESTRUCTIVE]: ['destructive', 'cancel'],
  [ALERT_BUTTON_MODE_OK_IMPORTANT]: ['default', 'cancel'],
  [ALERT_BUTTON_MODE_OK_DESTRUCTIVE]: ['cancel', 'destructive'],
};

export interface AlertOptions {
  title?: string;
  desc?: string;
  okText?: string;
  okPress?: () => void;
  showCancel?: boolean;
  cancelText?: string;
  cancelPress?: () => void;
  buttonMode?: string;
}

/** A dialog that the user must answer. Going back or a tap outside closes it and runs neither function. */
export function showAlert({
  title = '',
  desc = '',
  okText = 'OK',
  okPress,
  showCancel = false,
  cancelText = 'Cancel',
  cancelPress,
  buttonMode = ALERT_BUTTON_MODE_DEFAULT,
}: AlertOptions): void {
  clearExplanations();
  const [cancelRole, okRole] = roles[buttonMode] ?? ['cancel', 'default'];
  const ok = { text: okText, role: okRole, onPress: okPress };
  alerts.add({ title, desc, buttons: showCancel ? [{ text: cancelText, role: cancelRole, onPress: cancelPress }, ok] : [ok] });
}

/** A short notice in the middle of the screen. Gives a function that hides it before its time. */
export function showToast(content: ToastRequest['content'], options: Partial<Omit<ToastRequest, 'content'>> = {}): () => void {
  const toast = toasts.add({ content, duration: getRandomInteger(4, 7) * 100, ...options });
  return () => toasts.remove(toast);
}

/** A banner at the top of the screen for three seconds, or until it is tapped. */
export function ShowFlashMessage(options: Omit<BannerRequest, 'duration'>): void {
  banners.add({ ...options, duration: 3000 });
}

/** A toast that explains a failure, with a link to help where there is some. Ends once that link was pressed. */
export function showZavloFeedback({
  body = FEEDBACK_UNKNOWN_ERROR_TITLE,
  title,
  customIcon,
  hasInfoScreen = false,
  zavloFeedbackProps,
}: FeedbackOptions = {}): Promise<true> {
  return new Promise((resolve) => {
    const toastPromiseResolver = (isDone: true) => {
      hide();
      resolve(isDone);
    };
    const hide = showToast({ feedback: { body, toastPromiseResolver, customIcon, title, hasInfoScreen, ...zavloFeedbackProps } });
  });
}
