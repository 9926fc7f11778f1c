import { useEffect, useEffectEvent } from 'react';
import { useGetService } from '../../../core/state/useGetService';
import { noop } from '../../../foundation/values';
import { PRODUCT } from '../../../services/product';

/**
 * Loads the product that the form changes. The form keeps it to itself: what other screens load
 * never gets into it.
 */
export function useStoredProduct(id: string) {
  const { state, service } = useGetService(PRODUCT.getDetail);
  const load = () => void service(id).catch(noop);
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  const { data, isSuccess, isError, message } = state;
  const isFound = data._id === id;
  return {
    product: isFound ? data : undefined,
    failure: isError || (isSuccess && !isFound) ? message : undefined,
    load,
  };
}
