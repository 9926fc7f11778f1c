import { useState } from 'react';
import { loadGuard } from '../../core/state/loadGuard';
import type { Outcome } from '../../core/state/outcome';
import { readable } from '../../foundation/errors';
import type { SellerBankAccount } from '../../services/types/bank';
import { destination, lacksAccount } from './destination';
import type { PayoutAccount, SavedAccount } from './types';

type Loaded = {
  /** Nothing until it is known whether there is one. It stays while it loads again, and when that fails. */
  account?: PayoutAccount;
  isLoading: boolean;
  /** Why it couldn't be loaded. */
  failure?: string;
};

/**
 * The account that income is paid to. Its screen says when to load it:
 *
 *     const { account, reload } = usePayoutAccount(() => DisbursementUseCase.getBankAccount(dispatch));
 *     useOnFocus(reload);
 */
export function usePayoutAccount(load: () => Promise<Outcome<SellerBankAccount>>) {
  const [loaded, setLoaded] = useState<Loaded>({ isLoading: true });
  const [guard] = useState(loadGuard);

  async function reload() {
    const isLatest = guard.begin();
    setLoaded(({ account }) => ({ account, isLoading: true }));
    const outcome = await load();
    if (!isLatest() || outcome.end === 'outdated') return;
    if (outcome.ok || lacksAccount(outcome)) {
      const account = destination((outcome.ok && outcome.reply.data) || {});
      setLoaded({ account, isLoading: false });
    } else {
      const failure = readable(outcome.message);
      setLoaded(({ account }) => ({ account, isLoading: false, failure }));
    }
  }

  return {
    ...loaded,
    reload,
    /** What was just saved needs no answer to be known. */
    know(account: SavedAccount) {
      setLoaded({ account: { ...account, isWaiting: true }, isLoading: false });
      void reload();
    },
  };
}
