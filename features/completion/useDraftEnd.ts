import { useEffect, useRef } from 'react';
import { onSignOut } from '../../core/session/onSignOut';
import { selectToken } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { noop } from '../../foundation/values';
import { files } from '../../platform/files';
import { COMPLETE_RESET_STATE } from './actionTypes';
import { selectDraft } from './selectors';
import type { CompletionDraft } from './types';

function photosOf({ ktpImage, npwpImage, nibImage }: Partial<CompletionDraft>): string[] {
  return [ktpImage, npwpImage, nibImage].flatMap((photo) => photo?.uri ?? []);
}

/**
 * Runs as long as the app does: what a seller has entered never reaches the next one, and a photo
 * leaves the device once the draft no longer holds it.
 */
export function useDraftEnd() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(selectToken);
  const draft = useAppSelector(selectDraft);
  const held = useRef<string[]>([]);

  useEffect(() => {
    if (!token) dispatch(COMPLETE_RESET_STATE());
  }, [dispatch, token]);

  useEffect(() => {
    const photos = photosOf(draft);
    for (const uri of held.current) {
      if (!photos.includes(uri)) files.forget(uri).catch(noop);
    }
    held.current = photos;
  }, [draft]);

  // An end in the middle of a choice, of the app or the session, leaves photos that no draft names.
  useEffect(() => {
    const forgetOthers = () => files.forgetOthers(held.current);
    forgetOthers().catch(noop);
    return onSignOut(forgetOthers);
  }, []);
}
