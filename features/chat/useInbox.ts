import { useState } from 'react';
import { useRetryNotice } from '../../components/notices/useRetryNotice';
import { useOnArrival, useOnOpen } from '../../core/navigation/useOnFocus';
import { getProfile } from '../../core/session/profile';
import { selectSeller } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import {
  firestoreGetInboxReset,
  onAuthStateChange,
  SIGNING_IN,
  signInWithCustomToken,
  stopOf,
  UNNAMED,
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
  const [keyword, setKeyword] = useState('');
  // Every delivery is a new list, also an empty one.
  const [before] = useState(data);

  useOnOpen(() => {
    void dispatch(signInWithCustomToken(token)).finally(() => setSigningIn(false));
  });
  // Only the seller's profile, which may come late, says whose rooms to show. Each start asks again for
  // the names that are missing.
  const [starts, setStarts] = useState(0);
  useOnArrival(
    () => (sellerId ? stopOf(dispatch(onAuthStateChange())) : undefined),
    `${sellerId} ${starts}`,
  );
  const startAgain = () => setStarts(starts + 1);
  const isNameless = data.length > 0 && data.every(({ title }) => title === UNNAMED);
  const noNames = isNameless ? 'Nama pembeli belum dapat dimuat.' : undefined;
  useRetryNotice([{ failure: noNames, retry: async () => startAgain() }]);

  // The first report is that nobody is signed in. That is no failure until the sign-in is one.
  const hasFailed = lacksSeller || (isError && !isSigningIn && message !== SIGNING_IN);
  const retry = () => {
    renewClient();
    if (lacksSeller) void dispatch(getProfile());
    restart();
  };
  const found = data.filter(({ title = '' }) => title.toLowerCase().includes(keyword));
  return {
    rooms: found.sort((a, b) => timeOf(b) - timeOf(a)),
    isLoading: data === before && !hasFailed,
    failure: hasFailed ? message : undefined,
    retry,
    refresh() {
      dispatch(firestoreGetInboxReset());
      if (hasFailed) retry();
      else startAgain();
    },
    isSearching: keyword !== '',
    search: (text: string) => setKeyword(text.toLowerCase()),
  };
}
