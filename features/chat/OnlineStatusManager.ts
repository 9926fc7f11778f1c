import { useEffect, useState } from 'react';
import { selectSeller, selectToken } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { ask } from '../../core/state/send';
import { appState } from '../../platform/app/appState';
import { CHAT } from '../../services/chat';

/** Nobody waits for it, and the next change sends it again. */
const sendPresence = (change: 'im-coming' | 'see-you') => void ask(() => CHAT.setPresence(change));

/** Tells the chat when the seller comes to the app and leaves it. Renders nothing. */
export function OnlineStatusManager() {
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const token = useAppSelector(selectToken);
  const [activity, setActivity] = useState(appState.now);
  const isSignedIn = Boolean(sellerId);

  useEffect(
    () =>
      appState.onChange((next) => {
        if (isSignedIn) sendPresence(next === 'active' ? 'im-coming' : 'see-you');
        setActivity(next);
      }),
    [isSignedIn],
  );
  // Also for another seller and another token, which the marketplace knows nothing of yet.
  useEffect(() => {
    if (sellerId && token && activity === 'active') sendPresence('im-coming');
  }, [sellerId, token, activity]);
  return null;
}
