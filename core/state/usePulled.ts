import { useState } from 'react';
import { useOnArrival } from '../navigation/useOnFocus';
import { tryPicturesAgain } from './failedPictures';

/** Loads as the view opens, and again when the seller pulls it down. */
export function usePulled(load: () => Promise<unknown>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const loadAll = async () => {
    await load();
    tryPicturesAgain();
  };
  useOnArrival(() => void loadAll());

  async function refresh() {
    setRefreshing(true);
    await loadAll();
    setRefreshing(false);
  }
  return { isRefreshing, onRefresh: () => void refresh() };
}
