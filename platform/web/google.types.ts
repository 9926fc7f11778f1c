/** Who chose which Google account; `idToken` proves it to the marketplace. */
export type GoogleAccount = { idToken: string; email: string; name: string };

export type Google = {
  /** Whether this build can ask at all. iPhones don't offer it. */
  isOffered: boolean;
  /** Lets the user choose an account; rejects when none is chosen, or the phone can't ask. */
  signIn(): Promise<GoogleAccount>;
  /** Forgets the choice, so that the next sign-in asks again. */
  signOut(): Promise<void>;
};
