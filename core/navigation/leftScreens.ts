import type { NavigationState } from '@react-navigation/native';
import { navigationRef, screenCheck } from './navigation';

type Routes = NavigationState['routes'];
/** As far as the routes know it: a tab's own comes with its first rendering. */
type Stack = Omit<NavigationState, 'routes'> & { routes: Routes };

/** All screens, before each press on back that closed one; the last press last. */
let left: readonly Stack[] = [];

const now = () =>
  navigationRef.isReady() ? (navigationRef.getRootState() as Stack | undefined) : undefined;

const find = (key: string, { routes }: Stack) => routes.find((route) => route.key === key);

/** What has been opened or put in another's place since then leaves no way back to it. */
function dropPassed() {
  const stack = now();
  left = left.filter((then) => stack?.routes.every(({ key }) => find(key, then)));
}
navigationRef.addListener('state', dropPassed);

/** Does what a press on back asks for. Whatever it closes, `reopenLeft` opens again. */
export function goingBack<Result>(press: () => Result): Result {
  const before = now();
  const isOpen = screenCheck();
  const result = press();
  if (before && !isOpen()) left = [...left, before];
  return result;
}

/** The screen's form has been saved: it would come back with what it began with. */
export function forgetLeft(key: string) {
  left = left.filter((then) => !find(key, then) || find(key, now() ?? then));
}

/** The screens of then; each that is still open stays as it is. */
const merged = (then: Stack, stack: Stack): Stack => ({
  ...then,
  routes: then.routes.map((route) => {
    const open = find(route.key, stack);
    if (!open?.state || !route.state) return open ?? route;
    return { ...open, state: merged(route.state as Stack, open.state as Stack) };
  }) as Routes,
});

/** For a browser's "forward": opens the screen again that the last press on back has closed. */
export function reopenLeft() {
  dropPassed();
  const stack = now();
  const then = left.at(-1);
  // A form that was saved has closed all that was left over it.
  const isNext = then && stack && then.routes.length - stack.routes.length <= 1;
  const rest = isNext ? left.slice(0, -1) : [];
  if (isNext) navigationRef.resetRoot(merged(then, stack));
  left = rest;
}
