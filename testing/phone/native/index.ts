/** The phone's native modules, by the names that the libraries ask for. One that isn't here isn't installed. */
export * from './alerts.ts';
export * from './animated.ts';
export * from './app.ts';
export * from './blobUtil.ts';
export * from './device.ts';
export * from './fetch.ts';
export * from './files.ts';
export * from './firebase.ts';
export * from './google.ts';
export * from './images.ts';
export * from './networking.ts';
export * from './notifications.ts';
export * from './pickers.ts';
export * from './reactNative.ts';
export * from './reporting.ts';
export * from './storage.ts';
