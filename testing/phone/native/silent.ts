/** For calls whose effect no road looks at. */
export const silent = () => undefined;
export const done = async () => undefined;

/** The seller permits whatever is asked for. */
export const permit = async () => ({
  granted: true,
  status: 'granted',
  canAskAgain: true,
  expires: 'never',
});

/** Each module that sends events has these; the events themselves go through the app's emitter. */
export const listening = { addListener: silent, removeListeners: silent };
