import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';

/**
 * Says what is to be shown; the hosts among the components draw it. So workers and REST clients can speak to the user
 * without knowing any screen.
 */
export interface Queue<Item> {
  /** The newest last. */
  items: () => readonly Item[];
  add: (item: Item) => void;
  remove: (item: Item) => void;
  subscribe: (listener: () => void) => () => void;
}

function queue<Item>(): Queue<Item> {
  let items: readonly Item[] = [];
  const listeners = new Set<() => void>();
  const change = (next: readonly Item[]) => {
    items = next;
    for (const listener of listeners) listener();
  };
  return {
    items: () => items,
    add: (item) => change([...items, item]),
    remove: (item) => { if (items.includes(item)) change(items.filter((other) => other !== item)); },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => { listeners.delete(listener); };
    },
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
  content: ReactNode;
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
}
export interface FeedbackOptions {
  body?: string;
  title?: string;
  customIcon?: ReactNode;
  hasInfoScreen?: boolean;
  zavloFeedbackProps?: Record<string, unknown>;
}

export const alerts = queue<AlertRequest>();
export const toasts = queue<ToastRequest>();
export const banners = queue<BannerRequest>();
