import { useEffect, useRef } from 'react';
import { onSignOut } from '../../core/session/onSignOut';
import { selectToken } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector, type AppState } from '../../core/state/appState';
import { noop } from '../../foundation/values';
import { files } from '../../platform/files/files';
import { COMPLETE_RESET_STATE } from './actionTypes';
import { selectDraft } from './selectors';

/** One text, so that other changes of the draft render nothing again. */
function selectPhotos(state: AppState) {
  const { ktpImage, npwpImage, nibImage } = selectDraft(state);
  return [ktpImage, npwpImage, nibImage].flatMap((photo) => photo?.uri ?? []).join('\n');
}

/**
 * Runs as long as the app does: what a seller has entered never reaches the next one, and a photo
 * leaves the device once the draft no longer holds it.
 */
export function useDraftEnd() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(selectToken);
  const photos = useAppSelector(selectPhotos);
  const held = useRef<string[]>([]);

  useEffect(() => {
    if (!token) dispatch(COMPLETE_RESET_STATE());
  }, [dispatch, token]);

  useEffect(() => {
    const addresses = photos.split('\n').filter(Boolean);
    for (const uri of held.current) {
      if (!addresses.includes(uri)) files.forget(uri).catch(noop);
    }
    held.current = addresses;
  }, [photos]);

  // An end in the middle of a choice, of the app or the session, leaves photos that no draft names.
  useEffect(() => {
    const forgetOthers = () => files.forgetOthers(held.current);
    forgetOthers().catch(noop);
    return onSignOut(forgetOthers);
  }, []);
}
