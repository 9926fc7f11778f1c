import { useEffect, useEffectEvent, useState } from 'react';

/** Loads as the view opens, and again when the seller pulls it down. */
export function usePulled(load: () => Promise<unknown>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => loadFirst(), []);

  async function refresh() {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  }
  return { isRefreshing, onRefresh: () => void refresh() };
}
