import type { Paginator } from '../http/reply';
import type { Named } from './shared';

/** The query of every master list. */
export type MasterQuery = { keyword?: string; page?: number | null; limit?: number };

export type SupportCompanies = { supportCompanies?: Named[]; paginator?: Paginator };
export type BusinessFields = { business_fields?: Named[]; paginator?: Paginator };
export type BusinessActivities = { business_activities?: Named[]; paginator?: Paginator };

/** A district with the city and its province. */
export type Area = Named & { province?: Named; city?: Named; zipcodes?: string[] };
export type Areas = { areas?: Area[]; paginator?: Paginator };
