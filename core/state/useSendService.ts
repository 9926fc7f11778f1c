import type { Answer } from '../../services/http/client';
import type { Subject } from './oneAtATime';
import { useViewRequest } from './viewRequest';

/**
 * A request that changes something, for one view. `service` takes the call; its promise carries the
 * reply's body, and rejects with a refusal's body or with the error itself. With the subject of the
 * change as `once`, a second press while it runs does nothing.
 */
export function useSendService<Data = unknown>() {
  const { state, run, reset } = useViewRequest<Data>();
  const service = async (call: () => Answer<Data>, once?: Subject) => {
    const outcome = await run(call, once);
    if (!outcome.ok) throw outcome.cause;
    return outcome.reply;
  };
  return { state, service, reset };
}
