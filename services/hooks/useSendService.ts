import type { Answer } from '../http/client';
import { useRequestState } from './requestState';

/**
 * A request that changes something, for one view. `service` takes the call; its promise carries the
 * reply's body, and rejects with a refusal's body or with the error itself.
 */
export function useSendService<Data = unknown>() {
  const { state, run, reset } = useRequestState<Data>();
  const service = async (call: () => Answer<Data>) => {
    const { body, failure } = await run(call);
    if (failure) throw failure.reason;
    return body;
  };
  return { state, service, reset };
}
