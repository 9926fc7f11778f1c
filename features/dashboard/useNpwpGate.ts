import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { selectUser } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { hasMembers } from '../../foundation/values';
import type { LegalityDocument } from '../../services/types/document';
import { selectDocument } from '../documents/selectors';
import { DASHBOARD } from './actionTypes';
import { selectIsNpwpUpdated, selectTerms } from './selectors';

const selectNpwpDocument = selectDocument('npwp_file');

/** In `approval_status`: the admins are looking at it. */
const IN_REVIEW = 1;
const isInReview = ({ data }: LegalityDocument) =>
  data?.approval_status === IN_REVIEW || hasMembers(data?.changes);

/** Sends a seller without a tax number to the form that asks for it, until one has been handed in. */
export function useNpwpGate() {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const user = useAppSelector(selectUser);
  const hasAgreed = useAppSelector((state) => selectTerms(state).data.is_tnc_agree === true);
  const document = useAppSelector(selectNpwpDocument);
  const isGiven = useAppSelector(selectIsNpwpUpdated);
  const isFocused = useIsFocused();

  const check = useEffectEvent((npwp: string | undefined, document: LegalityDocument) => {
    if (npwp) {
      if (isGiven) dispatch(DASHBOARD.RESET_UPDATE_NPWP());
    } else if (!isGiven && !isInReview(document)) {
      nav.navigate('documentForm', {
        document_type: document.type,
        action: 'edit',
        npwpNotValid: true,
        item: document,
      });
    }
  });
  useEffect(() => {
    // Right after the company's data were handed in the profile is still without a seller.
    if (isFocused && hasAgreed && user.seller && document) check(user.seller.npwp, document);
  }, [isFocused, hasAgreed, user, document]);
}
