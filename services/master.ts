/*
 * Reads the lists of companies, business fields, activities, areas and NIB data, by plain GETs
 * with the caller's query as parameters. Nothing is kept between calls.
 */
import { api, type Answer } from './http/api';
import type {
  Areas,
  BusinessActivities,
  BusinessFields,
  MasterQuery,
  SupportCompanies,
} from './types/master';
import type { KbliEntries, NibRegions } from './types/nib';

export const MASTER = {
  // `_token` is accepted but not read: nothing of it reaches the request.
  getBUMN: (params?: MasterQuery, _token?: unknown): Answer<SupportCompanies> =>
    api.get('/seller/support-company/bumn', { params }),
  getBusinessField: (params?: MasterQuery): Answer<BusinessFields> =>
    api.get('/business-fields', { params }),
  getBusinessActivities: (params?: MasterQuery): Answer<BusinessActivities> =>
    api.get('/business-activities', { params }),
  // The client escapes the values: the keyword `a&page=9` goes out as `a%26page%3D9` and can't add
  // a second `page`.
  getAreaMaster: (params?: MasterQuery): Answer<Areas> => api.get('/areas', { params }),
  getOrganization: (params?: MasterQuery, _token?: unknown): Answer<SupportCompanies> =>
    api.get('/seller/support-company/organization', { params }),
  getRegisterNibAddress: (params?: MasterQuery): Answer<NibRegions> =>
    api.get('/nib/address', { params }),
  getRegisterNibKbli: (params?: MasterQuery): Answer<KbliEntries> =>
    api.get('/nib/kbli', { params }),
};
