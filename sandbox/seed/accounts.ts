/*
 * Builds the accounts that a marketplace can start with, from a full shop to none at all. A person
 * and an optional trade go through one constructor, which fills the records, and a second step
 * makes the account active. Companies, products and orders come from functions and not from shared
 * constants, so that a test that changes one seed doesn't alter the next. The order of the list
 * counts, since the acts take the first seller when no e-mail is given.
 */
import { drawn } from '../files.ts';
import type { Account, Company, Trade } from './account.types.ts';
import { grow, growNotifications } from './large.ts';
import { AREAS } from './master.ts';
import { sellerOrders } from './orders.ts';
import { sellerProducts } from './products.ts';
import * as records from './records.ts';
import { foodTrade } from './smallShop.ts';

const PASSWORD = 'Rahasia123';

type Person = { name: string; email: string; phone: string };

/** What every account begins with; the seed's traders already have their trade. */
export function newAccount({ name, email, phone }: Person, trade?: Trade): Account {
  // Each export of the records module is called as a maker and gives the field of the same name,
  // so a new maker there adds a field to all accounts. Without a trade the makers get undefined.
  const kept = Object.entries(records).map(([field, make]) => [field, make(trade)]);
  return {
    ...(Object.fromEntries(kept) as Account),
    user: {
      _id: `user-${email.split('@')[0]}`,
      email,
      roles: { name: 'seller' },
      profile: { name, phone_number: phone, ...(trade && areaOf(AREAS[0])) },
      ...(trade && { seller: trade.company }),
    },
    avatar: '',
    password: '',
    active: false,
    terms: { tnc: false, privacy: false },
    devices: [],
    products: trade?.products ?? [],
    orders: trade?.orders ?? [],
  };
}

function activeAccount(person: Person, trade?: Trade): Account {
  const terms = { tnc: true, privacy: true };
  // These fields come after the spread because they replace the empty password and the false flags
  // of a new account.
  return { ...newAccount(person, trade), password: PASSWORD, active: true, terms };
}

/** An area as a profile names it: a copy, as tests change what a seller has. */
export const areaOf = (district: (typeof AREAS)[number] | undefined) =>
  structuredClone({ province: district?.province, city: district?.city, district });

function majuJaya(): Company {
  return {
    _id: 'seller-majujaya',
    createdAt: '2021-03-15T03:00:00.000Z',
    name: 'PT Maju Jaya Sentosa',
    status: 3,
    npwp: '012345678901000',
    pkp_status: true,
    seller_partnership_type: 1,
    business_entity_type: 1,
    company_category: 2,
    total_employee: 2,
    business_activity: { _id: 'activity-2', name: 'Perdagangan Eceran' },
    business_fields: [
      { _id: 'field-2', name: 'Batik dan Busana' },
      { _id: 'field-1', name: 'Alat Tulis Kantor' },
    ],
    support_companies: [],
    organizations: [{ _id: 'organization-1', name: 'Himpunan Perajin Batik Nusantara' }],
    address: 'Jl. Melawai Raya No. 12',
    ...areaOf(AREAS[0]),
    zipcode: '12130',
    latitude: -6.2443,
    longitude: 106.8006,
    phone_number: '622172345678',
    website: 'https://majujaya.test',
    logo: drawn('logo-maju-jaya.png'),
    flagging: ['response_order'],
    flagging_seller_info: true,
    complete: true,
  };
}

const BUDI = { name: 'Budi Santoso', email: 'budi@majujaya.example', phone: '6281234567890' };

const TINI = { name: 'Kartini Lestari', email: 'tini@dapurtini.example', phone: '6281387654321' };

/**
 * Starts from a fresh copy of the other company and replaces what differs; the address, the area
 * and the business fields stay the same.
 */
const dapurTini = (): Company => ({
  ...majuJaya(),
  _id: 'seller-dapurtini',
  name: 'Dapur Tini',
  npwp: '098765432101000',
  pkp_status: false,
  seller_partnership_type: 2,
  website: '',
  logo: '',
});

/** An approved seller in full trade, and a small one who isn't registered for VAT. */
export const sellerSeed = (): Account[] => [
  activeAccount(BUDI, majuJayaTrade()),
  activeAccount(TINI, foodTrade(dapurTini())),
];

function majuJayaTrade(): Trade {
  // The products are made once and handed to the orders as well, so both parts of the trade are
  // built on the same list.
  const [company, products] = [majuJaya(), sellerProducts()];
  return { company, products, orders: sellerOrders(products, company) };
}

/** The same seller with 5,000 orders, 10,000 products and 2,000 notifications, for measuring. */
export function largeSeed(): Account[] {
  // The trade is enlarged before the account is made from it. Notifications belong to the
  // account's records, so they can grow only afterwards, in place.
  const account = activeAccount(BUDI, grow(majuJayaTrade()));
  growNotifications(account);
  return [account];
}

/** A seller who has just activated the account and must complete the company's data. */
export function newSeed(): Account[] {
  // Without a trade there is no company yet, and products and orders are empty, but the password
  // is set and the terms count as agreed.
  return [
    activeAccount({
      name: 'Siti Rahayu',
      email: 'siti@rahayu.example',
      phone: '6281298765432',
    }),
  ];
}

/**
 * No account at all, so even looking for the first seller finds nobody.
 */
export function emptySeed(): Account[] {
  return [];
}
