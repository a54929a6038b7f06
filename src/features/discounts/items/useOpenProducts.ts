import { useCallback, useState } from 'react';
import type { ProductRecord } from '@/features/products/types';

/** Which products show their variations. `startsOpen` decides when one comes into the list; later only a press changes it. */
export function useOpenProducts(startsOpen: (product: ProductRecord) => boolean) {
  const [first] = useState(() => new Map<number, boolean>());
  const [turned, setTurned] = useState<ReadonlySet<number>>(() => new Set());
  const isOpen = useCallback(
    (product: ProductRecord) => {
      if (!first.has(product.id)) first.set(product.id, startsOpen(product));
      return first.get(product.id) !== turned.has(product.id);
    },
    [first, turned, startsOpen],
  );
  const toggleOpen = useCallback(
    (id: number) =>
      setTurned((before) => {
        const next = new Set(before);
        if (!next.delete(id)) next.add(id);
        return next;
      }),
    [],
  );
  return { isOpen, toggleOpen };
}
