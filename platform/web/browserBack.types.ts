/** What the browser's back button asks of the app. */
export type BackAnswers = {
  /** Whether a sheet or dialog is over the screen. */
  hasLayer: () => boolean;
  onLayersChange: (callback: () => void) => void;
  /** Does to the top one what the phone's back key does. */
  pressBack: () => void;
  /** The key of the screen on top. */
  screen: () => string | undefined;
  /** Whether the screen with this key is still open. */
  isOpen: (screen: string) => boolean;
};
