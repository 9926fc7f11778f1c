import type { Answer } from '../../services/http/client';
import { useViewRequest } from './viewRequest';

/**
 * A request that changes something, for one view. `service` takes the call; its promise carries the
 * reply's body, and rejects with a refusal's body or with the error itself.
 */
export function useSendService<Data = unknown>() {
  const { state, run, reset } = useViewRequest<Data>();
  const service = async (call: () => Answer<Data>) => {
    const outcome = await run(call);
    if (!outcome.ok) throw outcome.cause;
    return outcome.reply;
  };
  return { state, service, reset };
}
