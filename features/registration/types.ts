/** What a new seller sends. The server spells "referal" so. */
export type RegistrationBody = {
  email: string;
  name: string;
  /** With the country code, without a plus. */
  phone_number: string;
  referal: string;
  auth_provider?: 'google';
};
