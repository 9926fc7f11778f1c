/*
 * Answers React Native's core modules with the fixed facts of one made-up phone, an Android or an
 * iPhone by isAndroid. Calls whose effect nobody needs are silent, and time comes from the phone's
 * clock. Questions about elements are answered from the tree that roots() gives at that moment, so
 * nothing here keeps state of its own.
 */
import { idleCallback, startedAt, uptime } from '../clock.ts';
import { isAndroid } from '../device.ts';
import { measuring, roots, type View, within } from '../drawing.ts';
import { listening, silent } from './silent.ts';

const reactNativeVersion = { major: 0, minor: 88, patch: 2, prerelease: null };
/**
 * Physical pixels: at a scale of 3 they make 1080 / 3 = 360 by 2340 / 3 = 780 points.
 */
const [width, height, scale, fontScale] = [1080, 2340, 3, 1];

export const PlatformConstants = {
  getConstants: () =>
    isAndroid
      ? {
          isTesting: false,
          reactNativeVersion,
          Version: 35,
          Release: '15',
          Serial: 'unknown',
          Fingerprint: '',
          Model: 'A phone',
          Brand: 'none',
          Manufacturer: 'none',
          uiMode: 'normal',
          ServerHost: '',
        }
      : {
          isTesting: false,
          reactNativeVersion,
          osVersion: '18.5',
          systemName: 'iOS',
          interfaceIdiom: 'phone',
          forceTouchAvailable: false,
          isMacCatalyst: false,
        },
};

const size = { width, height, scale, fontScale, densityDpi: 440 };
const points = { width: width / scale, height: height / scale, scale, fontScale };

/**
 * React Native turns Android's pixels into points itself but takes an iPhone's numbers as points,
 * so a mix-up would be off by the scale of 3.
 */
export const DeviceInfo = {
  getConstants: () => ({
    isEdgeToEdge: isAndroid,
    Dimensions: isAndroid
      ? { windowPhysicalPixels: size, screenPhysicalPixels: size }
      : { window: points, screen: points },
  }),
};

export const RNCSafeAreaContext = {
  getConstants: () => ({
    initialWindowMetrics: {
      insets: { top: 24, right: 0, bottom: 16, left: 0 },
      frame: { x: 0, y: 0, width: points.width, height: points.height },
    },
  }),
};

export const SourceCode = {
  getConstants: () => ({ scriptURL: 'file:///data/app/index.bundle' }),
};

export const I18nManager = {
  getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'id_ID' }),
};

export const StatusBarManager = {
  ...listening,
  getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
  getHeight: (answer: (result: { height: number }) => void) => answer({ height: 24 }),
  setStyle: silent,
  setHidden: silent,
  setColor: silent,
  setTranslucent: silent,
};

/**
 * Says active even after showApp(false): the app learns of a change from the event
 * appStateDidChange alone.
 */
export const AppState = {
  ...listening,
  getConstants: () => ({ initialAppState: 'active' }),
  getCurrentAppState: (answer: (state: { app_state: string }) => void) =>
    answer({ app_state: 'active' }),
};

export const Appearance = { ...listening, getColorScheme: () => 'light', setColorScheme: silent };

export const SoundManager = { playTouchSound: silent };

export const KeyboardObserver = listening;

/** iPhones ask it about the system's settings for screen readers. */
export const AccessibilityManager = { ...listening, announceForAccessibility: silent };
export const AccessibilityInfo = { ...listening, announceForAccessibility: silent };

/**
 * The promise puts the run after the code that is now running but before any timer; what it throws
 * becomes an unhandled rejection.
 */
export const NativeMicrotasksCxx = {
  queueMicrotask: (run: () => void) => void Promise.resolve().then(run),
};

export const NativeIdleCallbacksCxx = {
  requestIdleCallback: idleCallback,
  // Works as long as idleCallback hands out the ids of timers.
  cancelIdleCallback: (id: number) => clearTimeout(id),
};

export const NativePerformanceCxx = {
  now: uptime,
  timeOrigin: () => startedAt,
  mark: silent,
  measure: silent,
};

/** What elements answer when their places are compared. */
const INSIDE = 16;
const ELSEWHERE = 2;

/**
 * Searches by tag, since a view that the app still holds may not be the object now in the tree;
 * undefined once it is gone.
 */
const current = ({ tag }: View) => [...within(roots())].find((view) => view.tag === tag);

/** Of all that a view can be asked like an element of a page. */
export const NativeDOMCxx = {
  ...measuring,
  // AndroidTextInput becomes RN:TextInput, and RCTScrollView becomes RN:Scroll.
  getTagName: ({ name }: View) => `RN:${name.replace(/^RCT|View$|^Android/g, '')}`,
  isConnected: (view: View) => current(view) !== undefined,
  // Views don't name their parent, so it is the one that has this tag among its children; a root
  // has none and gives undefined.
  getParentNode: (view: View) =>
    [...within(roots())].find(({ children }) => children.some(({ tag }) => tag === view.tag))
      ?.handle,
  getChildNodes: (view: View) => current(view)?.children.map(({ handle }) => handle) ?? [],
  compareDocumentPosition: (view: View, other: View) => {
    // A view that is gone leaves an empty list to search, and the answer is ELSEWHERE.
    const isInside = [...within([current(view)].filter((found) => found !== undefined))].some(
      ({ tag }) => tag === other.tag,
    );
    return isInside ? INSIDE : ELSEWHERE;
  },
  linkRootNode: () => null,
  setNativeProps: silent,
};

/** A release leaves every switch of React Native's as it is. */
export const NativeReactNativeFeatureFlagsCxx = new Proxy({}, { get: () => silent });
