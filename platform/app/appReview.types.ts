/** The app store's own dialog that asks for a rating. The store decides whether it really shows. */
export type AppReview = {
  isAvailable(): Promise<boolean>;
  /** Settles when the dialog is gone. */
  request(): Promise<void>;
};
