/** Everything that belongs to one seller. */
export type Account = {
  /** What the profile request answers. */
  user: {
    _id: string;
    email: string;
    roles: string[];
    profile: Record<string, unknown> & { name: string; phone_number: string };
    seller?: Record<string, unknown> & { _id: string; name: string; status: number };
  };
  /** Empty until the account is activated. */
  password: string;
  terms: { tnc: boolean; privacy: boolean };
};
