import { useState } from 'react';
import { useOnArrival } from '../navigation/useOnFocus';

/** Loads as the view opens, and again when the seller pulls it down. */
export function usePulled(load: () => Promise<unknown>) {
  const [isRefreshing, setRefreshing] = useState(false);
  useOnArrival(() => void load());

  async function refresh() {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  }
  return { isRefreshing, onRefresh: () => void refresh() };
}
