import type { ReactNode } from 'react';

/** Makes a callback that writes its name and arguments into the log beside the example. */
export type Log = (name: string) => (...args: unknown[]) => void;

/**
 * The examples of one folder of components: component, then variant. A file `gallery/<folder>.examples.tsx` exports them as
 * `examples`; it is found by its name. Each example has an address of its own: `#<folder>/<component>/<variant>`.
 */
export type Examples = Record<string, Record<string, (log: Log) => ReactNode>>;
