import { useState, useSyncExternalStore } from 'react';
import { watchable } from '@/utils/watchable';
import type { ProductRecord } from '@/features/products/types';
import { asListed, hasLine, toggleLine } from '../../logic/lines';
import type { OrderLine, OrderLines } from '../../types';

/** What is ticked in the item picker. A tick redraws only the rows that it concerns, however many there are. */
export interface LineSelection {
  lines: () => OrderLines;
  toggle: (line: OrderLine) => void;
  /** What was ticked here costs what stands beside it, also once the products have been loaded again. What came in stays as it was. */
  renew: (products: readonly ProductRecord[]) => void;
  subscribe: (listener: () => void) => () => void;
}

function createLineSelection(first: OrderLines): LineSelection {
  const { get: lines, set, subscribe } = watchable(first);
  return {
    lines,
    toggle: (line) => set(toggleLine(lines(), line)),
    renew: (products) => set(asListed(lines(), first, products)),
    subscribe,
  };
}

export const useLineSelection = (first: OrderLines) => useState(() => createLineSelection(first))[0];

export const useIsTicked = ({ lines, subscribe }: LineSelection, id: number, productId?: number) =>
  useSyncExternalStore(subscribe, () => hasLine(lines(), { id, productId }));

/** How many variations of a product are ticked. */
export const useTickedVariations = ({ lines, subscribe }: LineSelection, id: number) =>
  useSyncExternalStore(subscribe, () => Object.values(lines()).filter(({ productId }) => productId === id).length);
