/** Who chose which Google account; `idToken` proves it to the marketplace. */
export type GoogleAccount = { idToken: string; email: string; name: string };

export type Google = {
  /** Tells the library who asks. To be called once, before the first sign-in. */
  configure(): void;
  /** Lets the user choose an account; rejects when none is chosen. */
  signIn(): Promise<GoogleAccount>;
  /** Forgets the choice, so that the next sign-in asks again. */
  signOut(): Promise<void>;
};
