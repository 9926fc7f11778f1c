import type { CloudState } from './cloud.ts';
import type { Account } from './seed/account.types.ts';
import { emptySeed, largeSeed, newSeed, sellerSeed } from './seed/accounts.ts';
import { chatSeed } from './seed/chat.ts';

/** An e-mail that the real marketplace would send; `link` is what its button opens in the app. */
export type Mail = { to: string; subject: string; link: string; token: string; used?: boolean };

type StoredFile = { type: string; bytes: ArrayBuffer };

export type State = {
  accounts: Account[];
  /** The chat's database. */
  cloud: CloudState;
  /** Bearer token to the e-mail of its account. */
  sessions: Record<string, string>;
  outbox: Mail[];
  /** What was uploaded, by its path under /files/. */
  files: Record<string, StoredFile>;
  remoteConfig: Record<string, string>;
};

const seeds = { seller: sellerSeed, new: newSeed, empty: emptySeed, large: largeSeed };

export type SeedName = keyof typeof seeds;

export function freshState(seed: SeedName): State {
  const accounts = seeds[seed]();
  return {
    accounts,
    // The others have no chats yet.
    cloud: chatSeed(accounts.slice(0, 1)),
    sessions: {},
    outbox: [],
    files: {},
    remoteConfig: {
      is_whitelist_fund_disburs: '',
      minimum_featur_esign: 'Rp5.000.000',
      minimum_featur_emeterai: 'Rp5.000.000',
    },
  };
}
