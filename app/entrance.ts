// What somebody sees who isn't signed in: small, and in one file, for the very first start.
export * from '../features/registration/screens';
export * from '../features/signin/screens';
