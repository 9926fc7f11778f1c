export type PushMessage = {
  /** What the system's tray shows; missing in a message that only carries data. */
  notification?: {
    title?: string;
    body?: string;
    sound?: string;
    android?: { sound?: string };
  };
  data?: Record<string, unknown>;
};

type Callback = (message: PushMessage) => void;

export type Push = {
  /** Where the marketplace's pushes reach this device; '' when they can't. */
  token(): Promise<string>;
  /** The system's own token: Apple's on iOS, on Android the same as above. */
  systemToken(): Promise<string>;
  /** Lets the system ask, unless it has, whether the app may show notices. */
  askPermission(): Promise<boolean>;
  /** Messages that arrive while the app is in front. Returns the call that stops it, as below. */
  onMessage(callback: Callback): () => void;
  /** Data that arrives while the app isn't in front, or doesn't even show a window. */
  onBackground(callback: Callback): void;
  /** The message in the system's tray that was tapped. */
  onOpened(callback: Callback): () => void;
  /** The message whose tap started the app. */
  initial(): Promise<PushMessage | null>;
};
