import { useState } from 'react';
import { useOnFocus } from '../../../../core/navigation/useOnFocus';
import { useUserFlagging } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { getCachedData } from '../../../../foundation/deviceStorage';
import { getCountUnreadNotif } from '../../../dashboard/actions';

/** Either of them says that the seller knows about payment on credit. */
const READ = 'read-has-postpaid';
const READ_FLAG = 'read_has_postpaid';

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
      key: READ,
      onSuccess: () => setRead(true),
      onError: (failure) => failure === 'empty' && setRead(false),
    });
  });
  const isPostpaidNew = hasPostpaid && !isRead && !checkFlag(READ_FLAG);
  return isPostpaidNew || Object.values(notices).some(Boolean);
}
