import { useEffect, useState } from 'react';
import { later } from '../../components/base/Late';
import { FeatureValidation } from '../../components/featureModal/FeatureValidation';
import { Guard } from '../../components/guard/Guard';
import { selectIsComplete, selectToken } from '../../core/session/selectors';
import { getTNCStatus, getTNCStatusReset, isAgreementMissing } from '../../core/session/terms';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { appStore } from '../../core/state/storeReference';
import { selectTerms } from '../../features/dashboard/selectors';
import { FEATURE_FLAG_MONET } from '../../foundation/constants/finance';
import { useRoom } from '../../foundation/theme';

const SETTLE_MS = 1500;

const ModalTNC = later(async () => (await import('../features')).ModalTNC);

/** Keeps the terms status of the signed-in seller, and shows the sheet while something is pending. */
export function TermsGate() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(selectToken);
  const isComplete = useAppSelector(selectIsComplete);
  const terms = useAppSelector(selectTerms);
  const window = useRoom();
  // The session it was shown in: with the session it goes.
  const [shown, setShown] = useState({ in: '', isOpen: false });

  useEffect(() => {
    if (!token) dispatch(getTNCStatusReset());
    else if (isComplete) void dispatch(getTNCStatus());
  }, [dispatch, token, isComplete]);

  useEffect(() => {
    if (!token || !terms.isSuccess || !isAgreementMissing(terms.data)) return;
    // Not cleared by the next load: screens load the status again and again.
    setTimeout(() => {
      const now = appStore().getState();
      // The seller may have agreed, or left, meanwhile.
      if (selectToken(now) === token && isAgreementMissing(selectTerms(now).data))
        setShown({ in: token, isOpen: true });
    }, SETTLE_MS);
  }, [token, terms]);

  return (
    <Guard of={terms}>
      <FeatureValidation
        envar={FEATURE_FLAG_MONET.ENVAR}
        envarKey={FEATURE_FLAG_MONET.TNC}
        whitelistType="monet"
        renderNewView={() =>
          token !== '' &&
          shown.in === token && (
            <ModalTNC
              // Else the next seller would find the box ticked.
              key={token}
              visible={shown.isOpen}
              status={terms.data}
              height={window.width > window.height}
              onAgree={() => setShown({ in: token, isOpen: false })}
            />
          )
        }
      />
    </Guard>
  );
}
