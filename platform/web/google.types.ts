/** Who chose which Google account; `idToken` proves it to the marketplace. */
export type GoogleAccount = { idToken: string; email: string; name: string };

export type Google = {
  /** Lets the user choose an account; rejects when none is chosen, or the phone or the build can't ask. */
  signIn(): Promise<GoogleAccount>;
  /** Forgets the choice, so that the next sign-in asks again. */
  signOut(): Promise<void>;
};
