import { saveDraft } from '../../../core/session/profile';
import type { Thunk } from '../../../core/state/appState';
import { sessionCheck } from '../../../core/state/sessionCheck';
import { changeField } from '../../../foundation/form/fieldRule';
import { withValues } from '../../../foundation/form/formReducer';
import { digitsOf } from '../../../foundation/text';
import type { PickedFile } from '../../../platform/files/files';
import type { ChosenFile, EnteredDocuments } from '../types';
import { toDraft } from './draft';
import { openingForm } from './openingForm';
import { hasWrongFormat, isTooLarge, keepPhoto } from './photo';

/** One that the wizard would refuse is asked for again there. */
function accepted(photo?: PickedFile): Thunk<Promise<ChosenFile | null>> {
  return async (dispatch) =>
    photo && !hasWrongFormat(photo) && !isTooLarge(photo) ? dispatch(keepPhoto(photo)) : null;
}

/** The wizard's draft takes over documents that were entered outside of it. */
export function handOver(documents: EnteredDocuments): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameSession = sessionCheck();
    const { ktp, npwp, nib } = documents;
    const photos = await Promise.all(
      [ktp, npwp, nib].map(({ photo }) => dispatch(accepted(photo))),
    );
    // What one seller enters never reaches the next.
    if (!isSameSession()) return;
    const [ktpImage, npwpImage, nibImage] = photos.map((photo) => photo ?? undefined);
    const licence = digitsOf(nib.number);
    let form = withValues(openingForm(getState(), {}), {
      steps: false,
      hasNib: licence ? true : undefined,
      organizationType: documents.entity,
      ktpImage,
      npwpImage,
      nibImage,
    });
    const numbers = {
      ktpInfo: digitsOf(ktp.number),
      npwpInfo: digitsOf(npwp.number),
      nibInfo: licence,
      nib: licence,
    };
    for (const [name, number] of Object.entries(numbers)) {
      if (number) form = changeField(form, name, number);
    }
    dispatch(saveDraft(toDraft(form)));
  };
}
