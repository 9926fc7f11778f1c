import type { Answer } from '../../services/http/api';
import type { Subject } from './oneAtATime';
import type { Outcome } from './outcome';
import { useViewRequest } from './viewRequest';

/**
 * A request that changes something, for one view. `send` takes the call and gives its outcome. With
 * the subject of the change as `once`, a second press while it runs does nothing.
 *
 * `service` does the same for callers that read the reply's body from its promise, which rejects
 * with a refusal's body or with the error itself. Who tells the seller why it failed uses `send` and
 * `tellFailure`, which knows when there is nothing to tell.
 */
export function useSendService<Data = unknown>() {
  const { state, run, reset } = useViewRequest<Data>();
  const send: (call: () => Answer<Data>, once?: Subject) => Promise<Outcome<Data>> = run;
  const service = async (call: () => Answer<Data>, once?: Subject) => {
    const outcome = await run(call, once);
    if (!outcome.ok) throw outcome.cause ?? outcome;
    return outcome.reply;
  };
  return { state, send, service, reset };
}
