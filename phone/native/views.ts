/** Those of a view's properties that are looked at here. */
interface Props {
  accessibilityLabel?: string;
  placeholder?: string;
  text?: string;
  fontFamily?: string;
  height?: number | string;
  [name: string]: unknown;
}

/** A view as React hands it to the phone. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  /** By which React knows it when something happens to it. */
  handle: unknown;
}

export const SCREEN = { width: 360, height: 800 };
type Done = (...values: number[]) => void;
type Handler = (handle: unknown, event: string, data: object) => void;

/** There is no layout here: what takes the room that is left counts as a whole screen, anything else as a row. */
function sizeOf({ props }: View) {
  const height = typeof props.height === 'number' ? props.height : props.flex || props.flexGrow || props.position === 'absolute' ? SCREEN.height : 100;
  return { x: 0, y: 0, width: SCREEN.width, height };
}

/** The module by which the script asks where a view lies. */
export const measures = {
  measure: (view: View, done: Done) => done(0, 0, SCREEN.width, sizeOf(view).height, 0, 0),
  measureInWindow: (view: View, done: Done) => done(0, 0, SCREEN.width, sizeOf(view).height),
  measureLayout: (view: View, _relativeTo: View, _failed: () => void, done: Done) => done(0, 0, SCREEN.width, sizeOf(view).height),
  isConnected: () => true,
  getBoundingClientRect: (view: View) => [0, 0, SCREEN.width, sizeOf(view).height],
};

/** The phone's views: keeps the tree that React draws. */
export class Views {
  private roots = new Map<number, View[]>();
  private handler: Handler = () => {};
  private unplaced: View[] = [];

  constructor(private readonly later: (run: () => void) => void) {}

  /** What happens to a view: a touch, a typed text. */
  tell(view: View, event: string, data: object = {}) {
    this.handler(view.handle, event, { target: view.tag, ...data });
  }

  /** Every view with those around it, from the outermost on. */
  all(): View[][] {
    const found: View[][] = [];
    const walk = (views: View[], around: View[]) => {
      for (const view of views) {
        const path = [...around, view];
        found.push(path);
        walk(view.children, path);
      }
    };
    for (const root of this.roots.values()) walk(root, []);
    return found;
  }

  /** The interface that React's renderer calls. */
  readonly renderer = {
    createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown): View => {
      const view = { tag, name, props: props ?? {}, children: [], handle };
      if (props?.onLayout) this.unplaced.push(view);
      return view;
    },
    // Where children are new, they are appended next.
    cloneNodeWithNewChildren: (old: View): View => ({ ...old, children: [] }),
    cloneNodeWithNewProps: (old: View, props: Props): View => ({ ...old, props: { ...old.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (old: View, props: Props): View => ({ ...old, children: [], props: { ...old.props, ...props } }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => {
      set.push(child);
    },
    completeRoot: (root: number, children: View[]) => {
      this.roots.set(root, children);
      const placed = this.unplaced.splice(0);
      if (placed.length > 0)
        this.later(() => {
          for (const view of placed) this.tell(view, 'topLayout', { layout: sizeOf(view) });
        });
    },
    dispatchCommand: () => {},
    sendAccessibilityEvent: () => {},
    setIsJSResponder: () => {},
    registerEventHandler: (handler: Handler) => {
      this.handler = handler;
    },
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 32,
    unstable_getCurrentEventPriority: () => 16,
  };
}
