import { useEffect, useState } from 'react';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { getProfile } from '../../core/session/profile';
import { selectSeller } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import {
  filterInbox,
  firestoreGetInboxReset,
  onAuthStateChange,
  SIGNING_IN,
  signInWithCustomToken,
  stopOf,
} from './actions';
import { renewClient } from './cloudApp';
import type { ChatRoom } from './types';

const timeOf = ({ updatedAt }: ChatRoom) => updatedAt?.getTime() ?? 0;

/** The seller's rooms, live for as long as the tab shows. `restart` starts it all over. */
export function useInbox(restart: () => void) {
  const dispatch = useAppDispatch();
  // Each by itself: the store's record changes with every profile that comes.
  const data = useAppSelector(({ inbox }) => inbox.data);
  const isError = useAppSelector(({ inbox }) => inbox.isError);
  const message = useAppSelector(({ inbox }) => inbox.message);
  const token = useAppSelector(({ core }) => core.auth?.token);
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  // The profile's load is over, and still nobody knows whose rooms to show.
  const lacksSeller = useAppSelector(
    ({ core }) => !core.userData.seller?._id && Boolean(core.isSuccess || core.isError),
  );
  const [isSigningIn, setSigningIn] = useState(true);
  const [isSearching, setSearching] = useState(false);
  // Every delivery is a new list, also an empty one.
  const [before] = useState(data);

  useOnOpen(() => {
    void dispatch(signInWithCustomToken(token)).finally(() => setSigningIn(false));
  });
  // Only the seller's profile, which may come late, says whose rooms to show.
  useEffect(
    () => (sellerId ? stopOf(dispatch(onAuthStateChange())) : undefined),
    [dispatch, sellerId],
  );

  // The first report is that nobody is signed in. That is no failure until the sign-in is one.
  const hasFailed = lacksSeller || (isError && !isSigningIn && message !== SIGNING_IN);
  const retry = () => {
    renewClient();
    if (lacksSeller) void dispatch(getProfile());
    restart();
  };
  return {
    rooms: [...data].sort((a, b) => timeOf(b) - timeOf(a)),
    isLoading: data === before && !hasFailed,
    failure: hasFailed ? message : undefined,
    retry,
    refresh() {
      dispatch(firestoreGetInboxReset());
      if (hasFailed) retry();
    },
    isSearching,
    search(text: string) {
      setSearching(text !== '');
      void dispatch(filterInbox(text));
    },
  };
}
