/*
 * Takes changes to a company's profile and manages the banner of its store page. A profile change
 * is checked against the master lists and stored as a proposal in the seller's changes, so the
 * current values stay in use meanwhile. Banner settings are written to the decoration at once. The
 * store page is put together on request from the decoration, the seller, the profile, the reviews
 * and the orders.
 */
import { propose } from '../approval.ts';
import { keepFile } from '../files.ts';
import { type Fields, fields, input, isFile } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { areaOf } from '../seed/accounts.ts';
import {
  AREAS,
  BUMN,
  BUSINESS_ACTIVITIES,
  BUSINESS_FIELDS,
  ORGANIZATIONS,
} from '../seed/master.ts';
import type { Named, StoreDecorationProfile } from '../seed/types.ts';
import { averageOf } from './reviews.ts';

/** The company's profile, which admins review, and the looks of its store page. */
export function company(api: Api, market: Marketplace) {
  api.patch('/seller/profile', async (c) => {
    // These five are split off because they need a lookup, a check or a stored file before they
    // can go into the proposal.
    const { business_activity, district, province, city, logo, ...sent } = await input(c, {
      logo: 'file?',
      name: 'text',
      business_entity_type: 'number',
      company_category: 'number',
      pkp_status: 'boolean',
      business_activity: 'text?',
      address: 'text?',
      province: 'text?',
      city: 'text?',
      district: 'text?',
      zipcode: 'text?',
      phone_number: 'text',
      total_employee: 'number?',
      website: 'text?',
      longitude: 'number?',
      latitude: 'number?',
    });
    const { seller } = c.var.account.user;
    const area = AREAS.find(({ _id }) => _id === district);
    if (!seller) return refuse(c, 'Data perusahaan belum lengkap');
    // The district may be left out, but one that is sent must exist and lie in the sent city and
    // province. Without a district, a sent city or province has no effect.
    if (district && (!area || area.city._id !== city || area.province._id !== province)) {
      return refuse(c, 'district tidak sesuai');
    }
    const waitingLogo = seller.changes?.new_data?.logo;
    const body = await fields(c);
    // Optional fields that weren't sent are dropped, so they don't propose an undefined value.
    const known = Object.entries(sent).filter(([, value]) => value !== undefined);
    const activity = BUSINESS_ACTIVITIES.find(({ _id }) => _id === business_activity);
    // Later entries win: a newly sent logo replaces the waiting one. A missing website becomes
    // empty text, and a list without entries in the form is proposed as an empty list, so leaving
    // them out proposes clearing them.
    const new_data = {
      // One that waits already isn't sent again with the next change.
      ...(waitingLogo && { logo: waitingLogo }),
      ...Object.fromEntries(known),
      website: sent.website ?? '',
      business_fields: chosen(body, 'business_fields', BUSINESS_FIELDS),
      support_companies: chosen(body, 'support_companies', BUMN),
      organizations: chosen(body, 'organizations', ORGANIZATIONS),
      ...(activity && { business_activity: activity }),
      ...(area && areaOf(area)),
      ...(logo && { logo: await keepFile(market, logo) }),
    };
    seller.changes = propose(seller, new_data).changes;
    return ok(c, null, 'Profil perusahaan berhasil diperbarui');
  });

  const banner = '/seller/setting/banner';

  api.get(banner, (c) => ok(c, storePage(c.var.account)));

  api.patch(banner, async (c) => {
    const { is_banner_active } = await input(c, { is_banner_active: 'boolean' });
    // The image is read from the raw fields because it may be a file or a text.
    const { banner_image } = await fields(c);
    const { decoration } = c.var.account;
    // The switch is set whether or not an image comes along.
    decoration.is_banner_active = is_banner_active;
    // A text is the address of the banner that is there already.
    if (isFile(banner_image)) decoration.banner_image = await keepFile(market, banner_image);
    return ok(c);
  });
}

/** The entries that a form names one by one, "organizations[0]" and on; "null" names none. */
const chosen = (body: Fields, name: string, list: readonly Named[]) =>
  Object.keys(body)
    .filter((key) => key.startsWith(`${name}[`))
    .flatMap((key) => list.find(({ _id }) => _id === body[key]) ?? []);

/**
 * The logo and name are the seller's current ones, not those waiting in changes. The invoice total
 * counts the account's orders whatever their status.
 */
function storePage({ decoration, user, reviews, orders }: Account): StoreDecorationProfile {
  return {
    ...decoration,
    logo: user.seller?.logo,
    name: user.seller?.name,
    province_name: user.profile.province?.name,
    seller_summary: {
      review: { average_rating: averageOf(reviews) },
      order_summary: { total_invoice: orders.length },
    },
  };
}
