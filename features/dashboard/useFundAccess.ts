import { useFeatureFlag } from '../../core/flags/remoteFlags';
import { selectSeller, selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';

/** Whether this seller has an income balance: the remote list names sellers and e-mails, or "all". */
export function useFundAccess(): boolean {
  const admitted = useFeatureFlag('is_whitelist_fund_disburs', true);
  const id = useAppSelector((state) => selectSeller(state)?._id);
  const email = useAppSelector((state) => selectUser(state).email);
  // Its editors write one name without a list, too.
  const names: unknown[] = Array.isArray(admitted) ? admitted : String(admitted).split(/[\s,]+/);
  return ['all', id, email].some((name) => Boolean(name) && names.includes(name));
}
