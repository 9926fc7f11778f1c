/*
 * Keeps the editor's state: the photo's size, its quarter turns and its place behind the frame.
 * Saving turns these into shares of the photo, has it cut, hands the result to the callback in the
 * route's params and goes back. If the cut fails, the screen stays open with turns and place as
 * they were.
 */
import { useEffect, useState } from 'react';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { showSnackbar } from '../../../foundation/notices';
import { requestWriteStoragePermission } from '../../../foundation/permissions';
import { normalize, useRoom } from '../../../foundation/theme';
import { noop } from '../../../foundation/values';
import { pictureEditor } from '../../../platform/files/pictureEditor';
import { CENTRED, partInFrame, turnedSize, type Size } from './crop';

const QUALITY = 0.9;

export function useImageEditor({ params }: ScreenProps<'image-editor'>['route']) {
  const { uri = '', type, fileSize = 0 } = params?.data ?? {};
  const nav = useNav();
  const { width } = useRoom();
  const [picture, setPicture] = useState<Size>();
  const [hasFailed, setFailed] = useState(false);
  const [turns, setTurns] = useState(0);
  const [place, setPlace] = useState(CENTRED);
  const [isSaving, setSaving] = useState(false);
  // Four to one, the banner's shape: 360 wide gives 90 high.
  const frame = { width, height: width / 4 };

  useEffect(() => {
    requestWriteStoragePermission().catch(noop);
    pictureEditor.size(uri).then(setPicture, () => setFailed(true));
  }, [uri]);

  async function cut(size: Size) {
    setSaving(true);
    // The shares are of the photo as turned, so its sides are swapped first: 3000x2000 after one
    // turn counts as 2000x3000.
    const part = partInFrame(turnedSize(size, turns), frame, place);
    const shape = { ...part, turns, type, quality: QUALITY };
    // A failed cut becomes undefined here, which the check below turns into the notice.
    const cropped = await pictureEditor.cut(uri, shape).catch(noop);
    setSaving(false);
    if (!cropped) {
      showSnackbar({ text: 'Foto tidak dapat disimpan, silakan coba lagi.', duration: 'long' });
      return;
    }
    // The form's limit is for what the seller has picked, not for what is left of it.
    params?.callback?.({ ...params.data, ...cropped, fileSize });
    nav.goBack();
  }

  return {
    picture,
    hasFailed,
    area: { uri, frame, turns, place, onMove: setPlace },
    height: Math.max(normalize(175, 'height'), frame.height),
    isSaving,
    rotate() {
      // Four quarter turns lead back to 0. The place starts afresh, because an offset that suited
      // the old sides may not suit the swapped ones.
      setTurns((turns + 1) % 4);
      setPlace(CENTRED);
    },
    save: () => void (picture && oneAtATime('cutPicture', true, () => cut(picture))),
  };
}
