/*
 * Looks up a licence number in a small fixed register and returns the business as a list of field
 * and value pairs instead of an object.
 */
import type { NibEntry } from './types.ts';

/** The national business register: what a licence number (NIB) leads to. */
const BUSINESSES = [
  {
    nib_number: '9120304056781',
    company_name: 'CV Rahayu Catering',
    id_number: '3273014507850002',
    npwp_number: '823456789012000',
    company_address: 'Jl. Dago No. 88, Coblong, Bandung',
  },
  {
    nib_number: '8120011223344',
    company_name: 'UD Sumber Rejeki',
    id_number: '3372051203790004',
    npwp_number: '712345678901000',
    company_address: 'Jl. Slamet Riyadi No. 210, Laweyan, Surakarta',
  },
];

export function registerEntries(nib: string): NibEntry[] | undefined {
  const business = BUSINESSES.find((entry) => entry.nib_number === nib);
  // An unknown number gives undefined, not an empty list. The pairs keep the order in which the
  // keys are written above, nib_number first.
  return business && Object.entries(business).map(([field, value]) => ({ field, value }));
}
