import { fault } from './faults.ts';

export type Props = Record<string, unknown>;
/** A view as React Native's renderer has rendered it; `handle` is the renderer's own mark of it. */
export type View = { tag: number; name: string; props: Props; children: View[]; handle: unknown };

/** A view's own texts: only those may hold plain text. */
const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';

let shown: View[] = [];
let tell: (handle: unknown, type: string, event: object) => void = () => undefined;

export const roots = () => shown;

const tellDrawn: (() => void)[] = [];

/** Calls back each time that the app has rendered something. */
export const onDrawn = (callback: () => void) => void tellDrawn.push(callback);

type Command = (view: View, name: string, values: unknown[]) => void;
const tellCommand: Command[] = [];

/** Calls back when the app tells a view what to do, such as "blur". */
export const onCommand = (callback: Command) => void tellCommand.push(callback);

let answering: { tag: number; isAlone: boolean } | undefined;

/** The view that answers the finger; alone if it lets no list around it take over. */
export const responder = () => answering;

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

export function* within(views: readonly View[]): Generator<View> {
  for (const view of views) {
    yield view;
    yield* within(view.children);
  }
}

/** What the phone tells the app of a view, such as a touch. */
export function send({ tag, handle }: View, type: string, event: object = {}) {
  try {
    tell(handle, type, { target: tag, ...event });
  } catch (error) {
    fault(`the app failed at ${type}`, error);
  }
}

function append(parent: View | undefined, child: View) {
  // A phone ends the app here.
  if (child.name === 'RCTRawText' && !(parent && isText(parent))) {
    fault(`The text "${child.props.text}" stands outside Text, in ${parent?.name ?? 'the root'}`);
  }
  parent?.children.push(child);
  return parent;
}

const copy = (view: View, props?: Props, children = view.children): View => ({
  ...view,
  props: props ? { ...view.props, ...props } : view.props,
  children: [...children],
});

const BOX = { x: 0, y: 0, width: 100, height: 44 };
const { x, y, width, height } = BOX;

/** Views that haven't got their size yet. */
let unmeasured: View[] = [];

function create(tag: number, name: string, _root: number, props: Props | null, handle: unknown) {
  const view: View = { tag, name, props: { ...props }, children: [], handle };
  if (view.props.onLayout) unmeasured.push(view);
  return view;
}

function tellSizes() {
  const views = unmeasured;
  unmeasured = [];
  setTimeout(() => {
    for (const view of views) send(view, 'topLayout', { layout: BOX });
  });
}

type Measured = (...numbers: number[]) => void;

/** Every view has the same place and size: a road asks what shows, not where. */
export const measuring = {
  measure: (_: unknown, answer: Measured) => answer(x, y, width, height, x, y),
  measureInWindow: (_: unknown, answer: Measured) => answer(x, y, width, height),
  measureLayout: (_: unknown, _other: unknown, _fail: unknown, answer: Measured) =>
    answer(x, y, width, height),
  getBoundingClientRect: () => [x, y, width, height],
};

/**
 * React Native's drawing functions. Views never change: the renderer copies what becomes another.
 */
export const nativeFabricUIManager = {
  ...measuring,
  createNode: create,
  cloneNode: (view: View) => copy(view),
  cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, undefined, children),
  cloneNodeWithNewChildrenAndProps: (view: View, ...more: [View[], Props] | [Props]) =>
    more.length === 2 ? copy(view, more[1], more[0]) : copy(view, more[0], []),
  appendChild: append,
  createChildSet: (): View[] => [],
  appendChildToSet: (set: View[], child: View) => {
    append(undefined, child);
    set.push(child);
  },
  completeRoot: (_root: number, set: View[]) => {
    shown = set;
    for (const callback of tellDrawn) callback();
    if (unmeasured.length > 0) tellSizes();
  },
  registerEventHandler: (handler: typeof tell) => {
    tell = handler;
  },
  dispatchCommand: (...command: Parameters<Command>) => {
    for (const callback of tellCommand) callback(...command);
  },
  sendAccessibilityEvent: () => undefined,
  setNativeProps: () => undefined,
  setIsJSResponder: ({ tag }: View, isResponder: boolean, isAlone: boolean) => {
    answering = isResponder ? { tag, isAlone } : undefined;
  },
  unstable_DefaultEventPriority: 16,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 16,
};
