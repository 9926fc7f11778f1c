import { topAlert } from './alerts.ts';
import { roots, textOf, type View } from './drawing.ts';
import { modals } from './modals.ts';
import { textIn } from './textFields.ts';

const isAway = ({ props }: View) =>
  props.display === 'none' ||
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

/** Of a stack's screens the last one covers the others. */
function uncovered({ name, children }: View): View[] {
  return name.endsWith('ScreenStack') ? children.slice(-1) : children;
}

function look(view: View, up: View[], found: Map<View, View[]>) {
  if (isAway(view)) return;
  found.set(view, up);
  for (const child of uncovered(view)) look(child, [view, ...up], found);
}

/** What the seller sees and can touch, each view with those around it. */
export function seen(): Map<View, View[]> {
  const found = new Map<View, View[]>();
  const top = topAlert() ?? modals().at(-1);
  for (const view of top ? [top] : roots()) look(view, [], found);
  return found;
}

export const isField = ({ name }: View) => /TextInput/.test(name);

/** The page or document that a view shows. */
function addressOf({ props }: View): unknown {
  const { newSource, path } = props as { newSource?: { uri?: string }; path?: string };
  return newSource?.uri ?? path;
}

/** What spins while the app loads something. */
export const LOADING = '(loading)';

function contentOf(view: View): unknown {
  if (view.name === 'RCTText') return textOf(view).trim();
  if (isField(view)) return textIn(view);
  if (/ProgressBar|ActivityIndicator/.test(view.name)) return LOADING;
  return addressOf(view);
}

/** What a view is known by: its label, its placeholder, and what it holds. */
export function namesOf(view: View): string[] {
  const { accessibilityLabel, placeholder } = view.props;
  return [accessibilityLabel, placeholder, contentOf(view)].filter(
    (name) => typeof name === 'string',
  );
}

/** All that can be read at the moment, for the one who looks into a failure. */
export function readable(): string {
  const found = [...seen().keys()];
  const texts = found.flatMap((view) => {
    if (isField(view)) return `[${namesOf(view).join(': ')}]`;
    return namesOf(view).slice(0, 1);
  });
  return [...new Set(texts)].join(' | ');
}

/** The colour of the phone's clock and battery, as the screen on top wants it. */
export const clockStyle = () =>
  [...seen().keys()].find(({ props }) => props.statusBarStyle)?.props.statusBarStyle;
