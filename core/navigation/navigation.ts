import {
  CommonActions,
  createNavigationContainerRef,
  NavigationRouteContext,
  StackActions,
  useNavigation,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { use } from 'react';
import { holdsEntries } from './entries';
import { tellNews } from './news';
import type { RouteKey, RouteParams, TabParams } from './params';
import { isForm, isTurned, withMore } from './records';
import { dropWaiting, makeMoves, moveWhenHere, type Asking } from './waitingMoves';

/** The navigation container, for code outside the screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
navigationRef.addListener('state', makeMoves);

export type ScreenProps<Key extends RouteKey> = { route: RouteProp<RouteParams, Key> };

type Handle = {
  dispatch: (action: NavigationAction) => void;
  goBack: () => void;
  getState: () => NavigationState<ParamListBase> | undefined;
  getParent: () => Handle | undefined;
  /** Of a screen: whether it is the one that shows. */
  isFocused?: () => boolean;
};

type Args<Key extends RouteKey> = [params?: RouteParams[Key]];

/** The root stack, which holds every screen outside the tabs. */
function rootOf(handle: Handle): Handle {
  const parent = handle.getParent();
  return parent ? rootOf(parent) : handle;
}

const LINKED: ReadonlySet<string> = new Set<RouteKey>([
  'detailTransaction',
  'loan-detail',
  'loan-available',
  'transaction-fee-detail',
]);

/** A link opened the app on this screen: nothing lies below, and yet the seller needs a way on. */
function isEntrance() {
  const { routes = [] } = navigationRef.getRootState() ?? {};
  return routes.length === 1 && LINKED.has(routes[0]?.name ?? '');
}

type Act = (root: Handle) => void;

/**
 * The screens that a message has led away from, by key. Until the seller is back on one, it stays
 * open with all that lies below it.
 */
const left = new Set<string>();

const countKept = ({ routes }: Routes = { routes: [] }) =>
  routes.findLastIndex(({ key = '' }) => left.has(key)) + 1;

/** Whether a move may return to a screen of this name. The tabs always are: the nearest ones, as a message may have opened them again. */
const isInReach = (name: string, stack: Routes = { routes: [] }) =>
  name === 'drawer' || stack.routes.slice(countKept(stack)).some((route) => route.name === name);

/**
 * Another record is another screen: a route that has come to show one keeps its place and gets a new
 * key, so that nothing opened, typed or sent for the former record acts on it. What the seller was
 * entering there when a message came stays below. A screen that was open on the same record keeps all
 * that, and loads again when a message has led to it.
 */
function move(root: Handle, act: Act, isNews = false) {
  const before = root.getState();
  const shown = before?.routes[before.index];
  left.delete(shown?.key ?? '');
  act(root);
  const { key: target, index = 0, routes = [] } = root.getState() ?? {};
  const { key: source = '', name = '', params } = routes[index] ?? {};
  const former = before?.routes.find(({ key }) => key === source);
  // Only a press on another screen means the form itself.
  const keepsForm = !isNews && former === shown;
  if (former && isTurned(name, former.params, params, keepsForm)) {
    if (isNews && (isForm(name) || holdsEntries(source))) {
      root.dispatch({ ...CommonActions.replaceParams(former.params ?? {}), source });
      root.dispatch(StackActions.push(name, params));
    } else root.dispatch({ ...StackActions.replace(name, params), source, target });
  } else if (former && isNews) {
    tellNews(shownScreen()?.key ?? '');
    return;
  }
  if (isNews) left.add(root.getState()?.routes.at(-2)?.key ?? '');
}

/** Without `pop` only the screen that shows is returned to. */
const returnTo =
  (key: string, params: object | undefined, pop?: boolean): Act =>
  (root) =>
    root.dispatch(
      CommonActions.navigate(key, params, { pop: pop ?? isInReach(key, root.getState()) }),
    );

function movesOn(handle: () => Handle | undefined, screen?: Asking) {
  /** A key that the table in use lacks opens nothing. */
  const rootWith = (key: string) => {
    const from = handle();
    const root = from && rootOf(from);
    return root?.getState()?.routeNames.includes(key) ? root : undefined;
  };
  type Kind = { isStep?: boolean; isNews?: boolean };
  const run = (names: readonly string[], act: Act, { isStep, isNews }: Kind = {}) => {
    const [key = ''] = names;
    // Looked up again when the code has come: the table may be another by then.
    const go = () => {
      const root = rootWith(key);
      if (root) move(root, act, isNews);
    };
    if (rootWith(key)) moveWhenHere({ names, go, isStep, from: isStep ? screen : undefined });
  };
  const moves = {
    /** Returns to the screen when it lies below, and hands over the new parameters; else opens it. */
    navigate: <Key extends RouteKey>(key: Key, ...[params]: Args<Key>) =>
      run([key], returnTo(key, params)),
    /** For a message or its link: opens the screen on top, unless it shows already. */
    follow: <Key extends RouteKey>(key: Key, ...[params]: Args<Key>) =>
      run([key], returnTo(key, params, false), { isNews: true }),
    /** Always opens a further copy. */
    push: <Key extends RouteKey>(key: Key, ...[params]: Args<Key>) =>
      run([key], (root) => root.dispatch(StackActions.push(key, params))),
    replace: <Key extends RouteKey>(key: Key, ...[params]: Args<Key>) =>
      run([key], (root) => root.dispatch(StackActions.replace(key, params)), { isStep: true }),
    /**
     * Closes the screen that calls for one below or else for a new one. The one below keeps what it
     * was opened with and gets these parameters besides.
     */
    popTo: <Key extends RouteKey>(key: Key, ...[params]: Args<Key>) =>
      run(
        [key],
        (root) =>
          root.dispatch(
            isInReach(key, root.getState())
              ? StackActions.popTo(key, params, { merge: true })
              : StackActions.replace(key, params),
          ),
        { isStep: true },
      ),
    /**
     * Makes these the only screens of the stack, the last on top. One that a message has led away
     * from stays below them, unless they are the tabs alone.
     */
    reset: (...keys: RouteKey[]) =>
      run(
        keys,
        (root) => {
          const stack = root.getState();
          const kept = keys.length > 1 ? (stack?.routes.slice(0, countKept(stack)) ?? []) : [];
          const opened = keys.filter((name) => kept.length === 0 || name !== 'drawer');
          const routes: { name: string }[] = [...kept, ...opened.map((name) => ({ name }))];
          root.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
        },
        { isStep: true },
      ),
    /** Opens a tab; parameters it had before are dropped. */
    openTab: <Tab extends keyof TabParams>(screen: Tab, params?: TabParams[Tab]) =>
      run(['drawer', screen], returnTo('drawer', { screen, params })),
    canGoBack: () => navigationRef.isReady() && (navigationRef.canGoBack() || isEntrance()),
    /** Closes the screen that calls, once: neither a second press nor a late one closes another. */
    goBack: () => {
      const from = handle();
      if (!navigationRef.isReady() || from?.isFocused?.() === false) return;
      dropWaiting();
      if (navigationRef.canGoBack()) from?.goBack();
      else if (isEntrance()) moves.reset('gate');
    },
  };
  return moves;
}

/**
 * Adds parameters to the screen that shows; it stays where it is. With `isSameScreen` a message has
 * led to it, and it loads again.
 */
export function setCurrentParams(more: { isSameScreen?: boolean; [name: string]: unknown }) {
  const { key: source, name = '', params } = shownScreen() ?? {};
  if (!source) return;
  const all = CommonActions.replaceParams(withMore(name, params, more));
  move(container, (root) => root.dispatch({ ...all, source }), more.isSameScreen);
}

/** The screen that shows now, whatever was rendered last: for answers that come late. */
export const shownScreen = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** Begins with the screen that shows now and says later whether it still does. */
export function screenCheck() {
  const key = shownScreen()?.key;
  return () => shownScreen()?.key === key;
}

type Routes = { routes: readonly { key?: string; name?: string; state?: object }[] };

/** Whether the screen or tab with this key lies somewhere in the stack. */
const has = (key: string, { routes }: Routes = { routes: [] }): boolean =>
  routes.some((route) => route.key === key || (route.state && has(key, route.state as Routes)));

/** How a screen opens others. */
export function useNav() {
  const navigation = useNavigation() as unknown as Handle;
  const key = use(NavigationRouteContext)?.key;
  const screen = key !== undefined && {
    key,
    isShown: () => navigation.isFocused?.() !== false,
    // A navigator's own state lacks what lies in its screens, as in the tabs; as the app starts there
    // is no other yet.
    isOpen: () => has(key, navigationRef.getRootState() ?? rootOf(navigation).getState()),
  };
  return movesOn(() => navigation, screen || undefined);
}

/** The same outside the views: push taps, links. */
export const nav = movesOn(() => (navigationRef.isReady() ? container : undefined));

const container = {
  dispatch: navigationRef.dispatch,
  goBack: navigationRef.goBack,
  // The container's own state lacks the screens' names as long as a link's screen is the only one.
  getState: navigationRef.getRootState,
  getParent: () => undefined,
} as unknown as Handle;
