import { useEffect } from 'react';
import { selectToken } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { noop } from '../../foundation/values';
import { files } from '../../platform/files/files';
import { COMPLETE_RESET_STATE } from './actionTypes';

/**
 * What a seller has entered never reaches the next one. Until he signs out his photos stay on the
 * device, as a draft that another tab holds may name them.
 */
export function useDraftEnd() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(selectToken);

  useEffect(() => {
    if (token) return;
    dispatch(COMPLETE_RESET_STATE());
    files.forgetAll().catch(noop);
  }, [dispatch, token]);
}
