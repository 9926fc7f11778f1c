import { drawn } from '../files.ts';
import type { Account, Company } from './account.types.ts';
import { emptyDocuments, sellerDocuments } from './documents.ts';
import { AREAS } from './master.ts';
import { sellerNotifications } from './notifications.ts';
import { sellerOrders } from './orders.ts';
import { sellerProducts } from './products.ts';
import { sellerLoans } from './sellerLoans.ts';
import { noTax, sellerTax } from './tax.ts';
import { sellerWithdrawals } from './withdrawals.ts';

const PASSWORD = 'Rahasia123';

/** What every account begins with. */
export function newAccount(person: { name: string; email: string; phone: string }): Account {
  const { name, email, phone } = person;
  return {
    user: {
      _id: `user-${email.split('@')[0]}`,
      email,
      roles: { name: 'seller' },
      profile: { name, phone_number: phone },
    },
    avatar: '',
    password: '',
    active: false,
    terms: { tnc: false, privacy: false },
    traded: false,
    devices: [],
    documents: emptyDocuments(),
    notifications: [],
    products: [],
    orders: [],
    tax: noTax(),
    withdrawals: [],
    codes: {},
    access: {},
    loans: [],
    poAccess: { allowed: false, status: null },
    poTerms: false,
  };
}

function activeAccount(person: Parameters<typeof newAccount>[0]): Account {
  return {
    ...newAccount(person),
    password: PASSWORD,
    active: true,
    terms: { tnc: true, privacy: true },
  };
}

/** An area as a profile names it. */
export const areaOf = (district: (typeof AREAS)[number] | undefined) => ({
  province: district?.province,
  city: district?.city,
  district,
});

function majuJaya(): Company {
  return {
    _id: 'seller-majujaya',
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
    website: 'https://majujaya.example',
    logo: drawn('logo-maju-jaya.png'),
    flagging: ['response_order'],
    flagging_seller_info: true,
    complete: true,
  };
}

/** An approved seller in full trade. */
export function sellerSeed(): Account[] {
  const budi = activeAccount({
    name: 'Budi Santoso',
    email: 'budi@majujaya.example',
    phone: '6281234567890',
  });
  const company = majuJaya();
  budi.user.seller = company;
  // The profile names the company's area too, with its postal codes.
  Object.assign(budi.user.profile, areaOf(AREAS[0]));
  budi.traded = true;
  budi.documents = sellerDocuments();
  budi.products = sellerProducts();
  budi.orders = sellerOrders(budi.products, company);
  budi.notifications = sellerNotifications(budi.orders);
  budi.bank = {
    account_name: 'PT MAJU JAYA SENTOSA',
    account_number: '1230045678901',
    bank_name: 'Bank Nusantara',
    bank_code: 'ID_NUSANTARA',
    is_valid: true,
    approval_status: 2,
  };
  budi.withdrawals = sellerWithdrawals(budi.orders, budi.bank);
  budi.tax = sellerTax(budi.orders);
  budi.loans = sellerLoans();
  budi.poAccess = { allowed: true, status: { code: 'approved' } };
  budi.poTerms = true;
  return [budi];
}

/** A seller who has just activated the account and must complete the company's data. */
export function newSeed(): Account[] {
  return [
    activeAccount({
      name: 'Siti Rahayu',
      email: 'siti@rahayu.example',
      phone: '6281298765432',
    }),
  ];
}

export function emptySeed(): Account[] {
  return [];
}
