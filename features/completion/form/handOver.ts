/*
 * Moves an identity number, a tax number, a licence and their photos, entered elsewhere, into the
 * wizard's draft. The photos are kept first, which takes time; then the values pass through
 * `changeField` and are merged into the draft. Whatever wasn't given stays undefined and leaves
 * the draft's own entry alone.
 */
import { saveDraft } from '../../../core/session/profile';
import type { Thunk } from '../../../core/state/appState';
import { sessionCheck } from '../../../core/state/sessionCheck';
import { changeField } from '../../../foundation/form/fieldRule';
import { digitsOf } from '../../../foundation/text';
import type { PickedFile } from '../../../platform/files/files';
import { selectDraft } from '../selectors';
import type { ChosenFile, CompletionForm, CompletionValues, EnteredDocuments } from '../types';
import { withEntered } from './draft';
import { FIELDS } from './fields';
import { hasWrongFormat, isTooLarge, keepPhoto } from './photo';

/** One that the wizard would refuse is asked for again there. */
function accepted(photo?: PickedFile): Thunk<Promise<ChosenFile | null>> {
  return async (dispatch) =>
    photo && !hasWrongFormat(photo) && !isTooLarge(photo) ? dispatch(keepPhoto(photo)) : null;
}

/** The wizard's draft takes over documents that were entered outside of it. */
export function handOver(documents: EnteredDocuments): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    // Taken before the wait, so that it stands for the session in which the documents were
    // entered.
    const isSameSession = sessionCheck();
    const { ktp, npwp, nib } = documents;
    const photos = await Promise.all(
      [ktp, npwp, nib].map(({ photo }) => dispatch(accepted(photo))),
    );
    // What one seller enters never reaches the next.
    if (!isSameSession()) return;
    // A refused photo becomes undefined, not null, as null would overwrite a photo that the draft
    // already has.
    const [ktpImage, npwpImage, nibImage] = photos.map((photo) => photo ?? undefined);
    const licence = digitsOf(nib.number) || undefined;
    const given: CompletionValues = {
      steps: false,
      hasNib: licence ? true : undefined,
      organizationType: documents.entity,
      ktpInfo: digitsOf(ktp.number) || undefined,
      npwpInfo: digitsOf(npwp.number) || undefined,
      nibInfo: licence,
      nib: licence,
      ktpImage,
      npwpImage,
      nibImage,
    };
    // The test is for undefined, so `steps: false` stays in and the wizard opens on the documents.
    const names = (Object.keys(given) as (keyof CompletionForm)[]).filter(
      (name) => given[name] !== undefined,
    );
    const form = names.reduce<CompletionForm>(
      (now, name) => changeField(now, name, given[name]),
      FIELDS,
    );
    // The draft is read after the wait, so changes made to it meanwhile are kept.
    dispatch(saveDraft(withEntered(selectDraft(getState()), form, names)));
  };
}
