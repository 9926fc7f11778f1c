import { useEffect, useEffectEvent } from 'react';
import { usePulled } from '../../../core/state/usePulled';
import { appState } from '../../../platform/app/appState';
import { useGetEsignOrderDetail } from '../requests';

/** One order with its documents, loaded again whenever the seller comes from the provider's page. */
export function useEsignDetail(invoice: string | undefined) {
  const { getEsignOrderDetail, getEsignOrderDetailLoad } = useGetEsignOrderDetail();
  const load = () => getEsignOrderDetailLoad(invoice);
  const pulled = usePulled(load);
  const again = useEffectEvent(pulled.onRefresh);
  useEffect(() => appState.onChange(() => again()), []);
  return { getEsignOrderDetail, load, pulled };
}
