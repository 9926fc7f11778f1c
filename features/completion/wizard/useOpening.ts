import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useRetryNotice } from '../../../components/notices/useRetryNotice';
import { useOnOpen } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { selectUser } from '../../../core/session/selectors';
import { useAppDispatch, type AppState } from '../../../core/state/appState';
import { useLatest } from '../../../core/state/useLatest';
import { requestCameraPermission, requestStoragePermission } from '../../../foundation/permissions';
import { noop } from '../../../foundation/values';
import type { LegalityDocument } from '../../../services/types/document';
import type { UserData } from '../../../services/types/user';
import { getDocumentList } from '../../documents/actions';
import { selectDocuments } from '../../documents/selectors';
import { getDocument, loadLookups, resetComplete, resetState } from '../actions';
import { selectDraftStatus } from '../selectors';

async function askPermissions() {
  await requestCameraPermission();
  await requestStoragePermission();
}

/**
 * Loads what the wizard needs when it first shows, and leaves the slice empty behind it. `onDocuments`
 * gets the documents of a seller who has given some before, each time that they have loaded.
 */
export function useOpening(
  onDocuments: (documents: readonly LegalityDocument[], user: UserData) => void,
) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const report = useLatest(onDocuments);
  const [failure, setFailure] = useState<string>();

  async function loadDocuments() {
    const [outcome] = await Promise.all([
      dispatch(getDocumentList({}, 'init')),
      // A message about a rejection leads here past Beranda, which would have loaded it.
      dispatch(getProfile()),
    ]);
    const user = selectUser(store.getState());
    // A new seller's list only names the kinds of documents.
    if (outcome.ok && user.seller) report()(selectDocuments(store.getState()), user);
    setFailure(outcome.ok || outcome.end === 'outdated' ? undefined : outcome.message);
  }
  useRetryNotice([{ failure, retry: loadDocuments }]);

  useEffect(() => {
    const status = () => selectDraftStatus(store.getState());
    dispatch(resetComplete(status()));
    dispatch(loadLookups());
    void dispatch(getDocument());
    askPermissions().catch(noop);
    return () => {
      dispatch(resetState(status()));
    };
  }, [dispatch, store]);
  useOnOpen(() => void loadDocuments());
}
