import { useEffect, useEffectEvent, useState } from 'react';
import { appState } from '../../../platform/app/appState';
import { useGetEsignOrderDetail } from '../requests';

/** One order with its documents, loaded again whenever the seller comes from the provider's page. */
export function useEsignDetail(invoice: string | undefined) {
  const { getEsignOrderDetail, getEsignOrderDetailLoad } = useGetEsignOrderDetail();
  const [refreshing, setRefreshing] = useState(false);
  const fetch = () => getEsignOrderDetailLoad(invoice);
  const onRefresh = async () => {
    setRefreshing(true);
    await fetch();
    setRefreshing(false);
  };
  const begin = useEffectEvent(fetch);
  const again = useEffectEvent(onRefresh);
  useEffect(() => {
    void begin();
    return appState.onChange(() => void again());
  }, []);
  return { getEsignOrderDetail, refreshing, action: { fetch, onRefresh } };
}
