import type { ComponentType } from 'react';
import type { IconName } from '@/components/icons/Icon';
import type { RouteName } from '@/constants/routes';

interface Entry {
  text: string;
  icon: IconName;
  /** Whether the present user must not see it. */
  hidden?: boolean;
}

type Target = { type: 'nav'; route: RouteName } | { type: 'action'; action: () => unknown } | { type: 'link'; link: string };

export type MoreMenuEntry = Entry &
  Target & {
    /** Draws it in place of the ordinary row. */
    component?: ComponentType<MoreMenuEntry>;
  };

export interface MoreMenuSection {
  heading: string;
  /** Hides the entries too, whatever they say. */
  hidden?: boolean;
  entries: MoreMenuEntry[];
}
