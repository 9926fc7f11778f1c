import { useState } from 'react';
import { useOnFocus } from '../../../../core/navigation/useOnFocus';
import { POSTPAID_READ } from '../../../../core/session/infoUserSlice';
import { useUserFlagging } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { getCachedData } from '../../../../foundation/deviceStorage';
import { getCountUnreadNotif } from '../../../dashboard/actions';

/** Whether "Info Untukmu" holds something that the seller hasn't read. */
export function useNewInfo(): boolean {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { hasPostpaid, ...notices } = useAppSelector((state) => state.infoUser);
  // Until the device has answered there is nothing new.
  const [isRead, setRead] = useState(true);
  useOnFocus(() => {
    void dispatch(getCountUnreadNotif());
    void getCachedData({
      key: POSTPAID_READ.key,
      onSuccess: () => setRead(true),
      onError: (failure) => failure === 'empty' && setRead(false),
    });
  });
  const isPostpaidNew = hasPostpaid && !isRead && !checkFlag(POSTPAID_READ.flagging);
  return isPostpaidNew || Object.values(notices).some(Boolean);
}
