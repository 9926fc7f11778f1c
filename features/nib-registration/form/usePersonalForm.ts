/*
 * Creates the personal fields and fills them from one of two sources, both shaped as an
 * application so that `personalValues` can read either.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../../../core/state/appState';
import { useForm } from '../../../foundation/form/useForm';
import type { NibSubmission } from '../../../services/types/nib';
import { selectDocument } from '../../documents/selectors';
import { PERSONAL_FIELDS, personalValues } from './fields';

/** Who applies: as in the refused application, or as the marketplace knows the seller. */
export function usePersonalForm(refused: NibSubmission | undefined) {
  const fields = useForm(PERSONAL_FIELDS);
  const own = useOwnValues();
  // The default applies only when `data` is undefined, so a refused application is never mixed
  // with the seller's own values.
  const prefill = useEffectEvent((data = own) => fields.fill(personalValues(data)));
  // Runs on mount and when `refused` changes. A later change of the profile doesn't fill the
  // fields again.
  useEffect(() => prefill(refused), [refused]);
  return fields;
}

export type PersonalFields = ReturnType<typeof usePersonalForm>;

function useOwnValues(): NibSubmission {
  const card = useAppSelector(selectDocument('identity_file'));
  const profile = useAppSelector((state) => state.core.userData?.profile);
  return {
    nomor_induk: card?.data?.doc_number,
    nama: profile?.name,
    telp: profile?.phone_number,
  };
}
