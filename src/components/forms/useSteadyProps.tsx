import { memo, useLayoutEffect, useRef, useState, type ComponentType, type ReactNode } from 'react';
import isEqual from 'react-fast-compare';

type Props = Record<string, unknown>;
type Handler = (...args: unknown[]) => unknown;

/** What a function draws has to be drawn anew; all others are only called. */
const isHandler = (name: string, value: unknown): value is Handler => typeof value === 'function' && !/^(render|[A-Z])/.test(name);

/** The props with `replace` in the place of every handler, also of those among the settings of the text field. */
function withHandlers(props: Props, replace: (name: string, group?: string) => unknown, group?: string): Props {
  return Object.fromEntries(
    Object.entries(props).map(([name, value]) => {
      if (isHandler(name, value)) return [name, replace(name, group)];
      return [name, name === 'textInputProps' && value ? withHandlers(value as Props, replace, name) : value];
    }),
  );
}

/**
 * Screens write a control's handlers and settings in place, so that they are new objects at every drawing. This gives the same
 * props back as long as they say the same; their handlers always call the newest ones.
 */
export function useSteadyProps(props: Props): Props {
  const newest = useRef(props);
  useLayoutEffect(() => {
    newest.current = props;
  });
  const settle = () => ({
    outline: withHandlers(props, () => true),
    props: withHandlers(props, (name, group) => (...args: unknown[]) => {
      const holder = group ? (newest.current[group] as Props) : newest.current;
      return (holder[name] as Handler | undefined)?.(...args);
    }),
  });
  const [steady, setSteady] = useState(settle);
  if (
    isEqual(
      steady.outline,
      withHandlers(props, () => true),
    )
  )
    return steady.props;
  const next = settle();
  setSteady(next);
  return next.props;
}

/**
 * Makes a part of a large form that is drawn anew only when its props say something new, however its form writes them:
 * `export const Prices = steady(({ price, change }: PricesProps) => …)`. A new function alone draws nothing: it is taken for a handler, unless
 * its name says that the part draws with it, as `renderPrice` or `Icon` do.
 */
export function steady<PartProps extends object>(Part: (props: PartProps) => ReactNode) {
  const Still = memo(Part as ComponentType<Props>);
  return function Steady(props: PartProps) {
    return <Still {...useSteadyProps(props as Props)} />;
  };
}
