import { useEffect } from 'react';
import { onSignOut } from '../../core/session/onSignOut';
import { selectToken, selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { removeAsyncData } from '../../foundation/deviceStorage';
import { noop } from '../../foundation/values';
import { push } from '../../platform/push/push';
import { registerFCMToken } from '../../services/device';
import { onFirestoreNotificaiton, setupPushNotification } from '../push/notices';
import { onNotificationNavigate } from '../push/taps';
import { useService } from './useService';

/** Registers this device for the seller's pushes, shows them and follows their taps. */
export function usePush() {
  const token = useAppSelector(selectToken);
  const user = useAppSelector(selectUser);

  // Else the next seller on this phone would never be registered.
  useEffect(() => onSignOut(() => removeAsyncData('fcmToken')), []);

  useEffect(() => {
    // What fails is tried again with the next profile.
    if (token && user) registerFCMToken().catch(noop);
  }, [token, user]);

  useService(() => void setupPushNotification());
  useService(() => void push.initial().then(onNotificationNavigate, noop));
  useService(() => push.onMessage(onFirestoreNotificaiton));
  useService(() => push.onOpened(onNotificationNavigate));
}
