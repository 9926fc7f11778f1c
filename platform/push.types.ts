export type Push = {
  /** Where the marketplace's pushes reach this device; '' when they can't. */
  token(): Promise<string>;
};
