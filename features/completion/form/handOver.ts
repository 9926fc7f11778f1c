import { saveDraft } from '../../../core/session/profile';
import { selectToken } from '../../../core/session/selectors';
import type { Thunk } from '../../../core/state/appState';
import type { PickedFile } from '../../../platform/files';
import type { ChosenFile, CompletionForm, EnteredDocuments } from '../types';
import { choose, setDocForm, setFormValue } from './changes';
import { toDraft } from './draft';
import { openingForm } from './openingForm';
import { hasWrongFormat, isTooLarge, keepPhoto } from './photo';
import { digits } from './sources';

/** One that the wizard would refuse is asked for again there. */
function accepted(photo?: PickedFile): Thunk<Promise<ChosenFile | null>> {
  return async (dispatch) =>
    photo && !hasWrongFormat(photo) && !isTooLarge(photo) ? dispatch(keepPhoto(photo)) : null;
}

function fill(form: CompletionForm, { entity, ...numbers }: EnteredDocuments): CompletionForm {
  const [ktp, npwp, nib] = [numbers.ktp, numbers.npwp, numbers.nib].map((it) => digits(it.number));
  let next = form;
  if (ktp) next = setDocForm(next, 'ktpInfo', ktp);
  if (npwp) next = setDocForm(next, 'npwpInfo', npwp);
  if (nib) {
    next = setFormValue(setDocForm(next, 'nibInfo', nib), 'nib', nib);
    next = { ...next, hasNib: { nohave: false, have: true } };
  }
  if (!entity) return next;
  return { ...next, organizationType: choose(next.organizationType, entity) };
}

/** The wizard's draft takes over documents that were entered outside of it. */
export function handOver(documents: EnteredDocuments): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const token = selectToken(getState());
    const { ktp, npwp, nib } = documents;
    const photos = await Promise.all(
      [ktp, npwp, nib].map(({ photo }) => dispatch(accepted(photo))),
    );
    // What one seller enters never reaches the next.
    if (selectToken(getState()) !== token) return;
    const form = fill(openingForm(getState(), {}), documents);
    const [ktpImage = null, npwpImage = null, nibImage = null] = photos;
    dispatch(
      saveDraft(
        toDraft({
          ...form,
          steps: false,
          ktpImage: ktpImage ?? form.ktpImage,
          npwpImage: npwpImage ?? form.npwpImage,
          nibImage: nibImage ?? form.nibImage,
        }),
      ),
    );
  };
}
