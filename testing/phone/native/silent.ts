/** For calls whose effect no road looks at. */
export const silent = () => undefined;
export const done = async () => undefined;

/** Each module that sends events has these; the events themselves go through the app's emitter. */
export const listening = { addListener: silent, removeListeners: silent };
