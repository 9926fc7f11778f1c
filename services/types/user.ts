import type { Named, PendingChanges } from './shared';

/** What a sign-in answers. */
export type AuthPayload = { token?: string; [field: string]: unknown };

export type UserData = {
  _id?: string;
  id?: string;
  email?: string;
  roles?: Record<string, unknown>;
  profile?: UserProfile;
  /** Absent until the seller has given the company's data. */
  seller?: Seller;
  /** Nothing when there is none. */
  seller_bank_account?: unknown;
  seller_bank_is_valid?: boolean;
  seller_bank_verified?: boolean;
};

export type UserProfile = {
  name?: string;
  phone_number?: string;
  province?: Named;
  city?: Named;
  district?: Named & { zipcodes?: string[] };
};

export type Seller = {
  _id?: string;
  name?: string;
  createdAt?: string;
  /** 1 documents in verification, 3 approved, 4 rejected, 5 suspended, 8 back to data completion. */
  status?: number;
  reject_reason?: string;
  suspend_reason?: string;
  /** 2 is a premium seller. */
  seller_partnership_type?: number;
  /** A taxable entrepreneur (PKP). */
  pkp_status?: boolean;
  npwp?: string;
  /** 1 micro, 2 small, 3 medium, 6 large. */
  company_category?: number;
  /** 1 PT, 2 CV, 3 other. */
  business_entity_type?: number;
  business_activity?: Named;
  business_fields?: Named[];
  support_companies?: Named[];
  organizations?: Named[];
  address?: string;
  zipcode?: string;
  province?: Named;
  city?: Named;
  district?: Named;
  latitude?: number | string;
  longitude?: number | string;
  phone_number?: string;
  /** 1 below 25, 2 up to 100, 3 up to 500, 4 above. */
  total_employee?: number;
  website?: string;
  /** Host and path, without a scheme. */
  logo?: string;
  /** The walkthroughs, hints and notices that the seller has finished or dismissed. */
  flagging?: string[];
  flagging_seller_info?: boolean;
  allowDraft?: boolean;
  complete?: boolean;
  changes?: PendingChanges<Omit<Seller, 'changes'>> | null;
};

/** The person's account, apart from the company. */
export type SellerAccount = {
  /** Host and path, without a scheme. */
  avatar?: string;
  name?: string;
  email?: string;
  phone_number?: string | null;
  has_password?: boolean;
};

/** What a registration answers. */
export type Registration = { email?: string; activation_token?: string; message?: string };

export type ActivationCheck = { email?: string; activated?: boolean };

/** What one user sees of another in a chat. */
export type PartnerProfile = { id?: string; name?: string; avatar?: string };
