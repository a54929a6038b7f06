import { Colors } from '@/theme';
import type { DomainStatus } from './domain';

export interface Look {
  color: string;
  ground: string;
}

export const good: Look = { color: Colors.green, ground: Colors.taintedGreen };
/** The colours of what is said about a domain. */
export const statusLook: Record<DomainStatus, Look> = {
  Expired: { color: Colors.red, ground: Colors.fadedRed },
  Published: good,
  Active: good,
  Pending: { color: Colors.textGrey, ground: Colors.taintedYellow },
};
