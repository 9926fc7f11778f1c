/*
 * Receives the company data of a seller who isn't approved yet and writes them straight into the
 * account. The status and the area are checked first, so a refusal leaves the account as it was.
 * Then the seller record is rebuilt with status 1, the area is copied to the user's profile, and
 * the sent files go into the matching document entries.
 */
import type { Context } from 'hono';
import { nowText } from '../clock.ts';
import { keepFile } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Env, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import { areaOf } from '../seed/accounts.ts';
import { AREAS, BUMN, BUSINESS_ACTIVITIES, ORGANIZATIONS } from '../seed/master.ts';
import type { DocumentValues } from '../seed/types.ts';

/** A new seller hands in the company's data, which then wait for the admins. */
export function completion(api: Api, market: Marketplace) {
  api.post('/seller/complete-profile', async (c) => {
    const sent = await input(c, {
      organizations: 'texts?',
      support_companies: 'texts?',
      company_name: 'text',
      nik: 'text',
      npwp_no: 'text?',
      nib: 'text?',
      business_entity_type: 'number',
      company_category: 'number',
      pkp_status: 'boolean',
      business_activity: 'text',
      address: 'text?',
      province: 'text',
      city: 'text',
      district: 'text',
      zipcode: 'text',
      company_phone_number: 'text',
      identity_file: 'file?',
      npwp_file: 'file?',
      nib_file: 'file?',
      nib_valid_until: 'text?',
    });
    const { account } = c.var;
    // Status 3 closes this route; a seller with another status may hand in the data again.
    if (account.user.seller?.status === 3) return refuse(c, 'Data perusahaan sudah disetujui');
    // The district alone decides the area: the province and city stored below come from the entry
    // found here.
    const area = AREAS.find(({ _id }) => _id === sent.district);
    if (!area) return refuse(c, 'district tidak sesuai');

    // The order of the spreads counts: defaults first, then what is known already, then the form.
    // An existing _id, flagging or business_fields thus survives, while name, status and address
    // are replaced. Lists that weren't sent become empty.
    account.user.seller = {
      _id: `seller-${account.user._id}`,
      business_fields: [],
      flagging: [],
      // The form of a company that is sent back holds only a part of what is known of it.
      ...account.user.seller,
      name: sent.company_name,
      status: 1,
      npwp: sent.npwp_no ?? '',
      pkp_status: sent.pkp_status,
      business_entity_type: sent.business_entity_type,
      company_category: sent.company_category,
      business_activity: BUSINESS_ACTIVITIES.find(({ _id }) => _id === sent.business_activity),
      organizations: ORGANIZATIONS.filter(({ _id }) => sent.organizations?.includes(_id ?? '')),
      support_companies: BUMN.filter(({ _id }) => sent.support_companies?.includes(_id ?? '')),
      address: sent.address ?? '',
      ...areaOf(area),
      zipcode: sent.zipcode,
      phone_number: sent.company_phone_number,
      complete: true,
    };
    // The profile keeps its own copy of the area, and the store page reads the province from
    // there.
    Object.assign(account.user.profile, areaOf(area));
    // A number sent without its file doesn't reach the document, because give stops when there is
    // no file.
    await give(c, 'identity_file', sent.identity_file, { doc_number: sent.nik });
    await give(c, 'npwp_file', sent.npwp_file, { doc_number: sent.npwp_no });
    // This document may expire: without an end date it counts as valid forever, and with one the
    // default of give is overridden.
    await give(c, 'nib_file', sent.nib_file, {
      doc_number: sent.nib,
      valid_until: sent.nib_valid_until,
      forever: !sent.nib_valid_until,
    });
    return ok(c, null, 'Data perusahaan berhasil dikirim');
  });

  // The answer is fixed, and nothing of the draft is stored.
  api.post('/seller/draft-profile', (c) => ok(c, { status: 8 }));

  async function give(
    c: Context<Env>,
    type: string,
    file: File | undefined,
    values: DocumentValues,
  ) {
    // Only kinds that the account already lists can be filled; no entry is added.
    const entry = c.var.account.documents.find((document) => document.type === type);
    if (!entry || !file) return;
    // The data are replaced as a whole, so a document approved before goes back to status 1. The
    // values come after the defaults so that they can override forever.
    entry.data = {
      _id: `document-${type}`,
      createdAt: nowText(),
      approval_status: 1,
      forever: true,
      ...values,
      doc_ref: await keepFile(market, file),
    };
  }
}
