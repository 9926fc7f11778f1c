/*
 * Shows a badge for each thing the seller has to know or settle. The conditions come from the
 * session, the completion draft and device storage, and they do not exclude each other, so several
 * badges can stand together in the order of the markup.
 */
import { useState } from 'react';
import { BadgeAlert } from '../../../components/badges/BadgeAlert';
import { DocumentsAlert } from '../../../components/badges/DocumentsAlert';
import { useNav } from '../../../core/navigation/navigation';
import { useOnOpen } from '../../../core/navigation/useOnFocus';
import { selectSeller, selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { retrieveData, VAR_STORAGE } from '../../../foundation/deviceStorage';
import { selectDraftStatus } from '../../completion/selectors';

/**
 * 24 × 60 × 60 × 1000 milliseconds. The check below runs once, when the module loads; its month 10
 * is November, since `Date` counts months from zero.
 */
const DAY_MS = 86_400_000;
/** The answering rule is announced until the day before it takes effect. */
const isRuleAhead = new Date(2022, 10, 21).getTime() - Date.now() >= DAY_MS;

/** What holds the seller up, each with the way to settle it. */
export function Alerts() {
  const nav = useNav();
  const status = useAppSelector((state) => selectSeller(state)?.status);
  // Falsy while no seller is loaded, so the badge does not appear before the profile does.
  const lacksBank = useAppSelector(
    (state) => selectSeller(state) && !selectUser(state).seller_bank_account,
  );
  // Only an explicit null counts. A profile not loaded yet gives undefined and no alert.
  const lacksPhone = useAppSelector((state) => selectUser(state).profile?.phone_number === null);
  const draft = useAppSelector(selectDraftStatus);
  const hasWeakPassword = useWeakPassword();
  return (
    <>
      {isRuleAhead && <BadgeAlert type="order-limit" />}
      {status === SELLER_STATUS.SUSPENDED && <BadgeAlert type="suspend" />}
      {lacksBank && <BadgeAlert type="bank" navigation={nav} />}
      <DocumentsAlert />
      {[status, draft].includes(SELLER_STATUS.DRAFT) && (
        <BadgeAlert type="seller-uncomplete" navigation={nav} />
      )}
      {lacksPhone && <BadgeAlert type="complete-phone" navigation={nav} />}
      {hasWeakPassword && <BadgeAlert type="change-password" navigation={nav} />}
    </>
  );
}

/** The sign-in keeps whether the typed password was strong. */
function useWeakPassword() {
  const [isWeak, setWeak] = useState(false);
  useOnOpen(() => {
    // Storage gives back text, so the comparison is with the word "false"; with nothing stored
    // there is no warning.
    void retrieveData(VAR_STORAGE.CHANGE_PASSWORD).then((isStrong) =>
      setWeak(isStrong === 'false'),
    );
  });
  return isWeak;
}
