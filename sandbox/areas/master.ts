/*
 * Serves fixed lists for forms to choose from and looks up a business by its number. The list
 * routes are made from one table of path, reply name and entries, so they share the same keyword
 * filter and paging. Account data plays no part in either.
 */
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { contains, ok, page, refuse } from '../reply.ts';
import { registerEntries } from '../seed/businesses.ts';
import {
  AREAS,
  BUMN,
  BUSINESS_ACTIVITIES,
  BUSINESS_FIELDS,
  ORGANIZATIONS,
} from '../seed/master.ts';

/** Lists that forms choose from, and the business register. */
export function master(api: Api) {
  const lists = [
    ['/seller/support-company/bumn', 'supportCompanies', BUMN],
    ['/seller/support-company/organization', 'supportCompanies', ORGANIZATIONS],
    ['/business-activities', 'business_activities', BUSINESS_ACTIVITIES],
    ['/business-fields', 'business_fields', BUSINESS_FIELDS],
    ['/areas', 'areas', AREAS],
  ] as const;

  for (const [path, name, list] of lists) {
    api.get(path, (c) => {
      // The filter runs before paging, so the page is cut from the matches and not from the whole
      // list.
      const found = list.filter((entry) => contains(allNames(entry), c.req.query('keyword')));
      return ok(c, page(c, name, found));
    });
  }

  api.post('/check-nib', async (c) => {
    const { nib } = await input(c, { nib: 'text', npwp: 'text?' });
    const entries = registerEntries(nib);
    // Only a falsy result is refused; an empty array would still be answered as found.
    return entries ? ok(c, entries) : refuse(c, 'NIB tidak ditemukan');
  });
}

/** An area is also found by its city and province. */
function allNames(entry: (typeof AREAS)[number] | (typeof BUMN)[number]) {
  // Entries without a city are searched by name alone.
  const above = 'city' in entry ? `${entry.city.name} ${entry.province.name}` : '';
  return `${entry.name} ${above}`;
}
