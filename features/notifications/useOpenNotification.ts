import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { analyticsLog } from '../../core/reporting/analytics';
import { useAppDispatch } from '../../core/state/appState';
import { os } from '../../platform/app/os';
import { links } from '../../platform/web/links';
import type { NotificationItem } from '../../services/types/notification';
import { getMarkReadNotification } from './actions';

const INVOICE = 4;

/** Opens what a notice points to. One that points nowhere is read in the list. */
export function useOpenNotification(onRead: () => void) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const [readHere, setReadHere] = useState<readonly NotificationItem['id'][]>([]);

  async function read({ id }: NotificationItem, isStaying: boolean) {
    const isRead = await dispatch(getMarkReadNotification(id));
    if (!isRead || !isStaying) return;
    setReadHere((others) => [...others, id]);
    onRead();
  }

  function open(item: NotificationItem) {
    const { type, url, payload } = item;
    const product = payload?.product_id;
    analyticsLog('detail_notifikasi');
    void read(item, !url && !product);
    if (url && type === 'transaction' && os === 'ios') {
      // There a link of the app's own site opens in the browser when the app itself follows it.
      nav.navigate('detailTransaction', { transaction_id: url.split(/[/?#]/)[INVOICE] });
    } else if (url) {
      void links.open(url);
    } else if (product) {
      nav.navigate('addProduct', { id: product });
    }
  }
  return { open, readHere };
}
