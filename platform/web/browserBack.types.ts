/** What the browser's back button asks of the app. */
export type BackAnswers = {
  /** How many presses the app can answer, as far as it knows. */
  steps: () => number;
  /** Calls back whenever that may have changed. */
  onChange: (callback: () => void) => void;
  onSignOut: (callback: () => void) => void;
  /** Asks the sheet or dialog on top to close; false when there is none. */
  pressLayer: () => boolean;
  /** Closes the screen on top; false for the last one. */
  goBack: () => boolean;
  /** Opens what the last press has closed, where that may come back. */
  goForward: () => void;
};
