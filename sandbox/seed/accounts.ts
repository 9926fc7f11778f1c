import type { Account } from './account.types.ts';

export const PASSWORD = 'Rahasia123';

export function account(name: string, email: string, phone_number: string): Account {
  return {
    user: {
      _id: `user-${email.split('@')[0]}`,
      email,
      roles: ['seller'],
      profile: { name, phone_number },
    },
    password: PASSWORD,
    terms: { tnc: true, privacy: true },
  };
}

/** An approved seller in full trade. */
export function sellerSeed(): Account[] {
  const budi = account('Budi Santoso', 'budi@majujaya.example', '6281234567890');
  budi.user.seller = {
    _id: 'seller-majujaya',
    name: 'PT Maju Jaya Sentosa',
    status: 3,
    npwp: '012345678901000',
    flagging: ['response_order'],
  };
  return [budi];
}

/** A seller who has just activated the account and must complete the company's data. */
export function newSeed(): Account[] {
  return [account('Siti Rahayu', 'siti@rahayu.example', '6281298765432')];
}

export function emptySeed(): Account[] {
  return [];
}
