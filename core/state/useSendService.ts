import { noop } from '../../foundation/values';
import type { Answer } from '../../services/http/api';
import type { Subject } from './oneAtATime';
import type { Outcome } from './outcome';
import { useViewRequest } from './viewRequest';

/**
 * A request that changes something, for one view. `send` takes the call and gives its outcome. With
 * the subject of the change as `once`, a second press while it runs does nothing.
 *
 * `service` does the same for callers that read the reply's body from its promise, which rejects
 * with a refusal's body or with the error itself, and stays open when there is nothing to tell.
 */
export function useSendService<Data = unknown>() {
  const { state, run, reset } = useViewRequest<Data>();
  const send: (call: () => Answer<Data>, once?: Subject) => Promise<Outcome<Data>> = run;
  const service = async (call: () => Answer<Data>, once?: Subject) => {
    const outcome = await run(call, once);
    if (outcome.end === 'outdated') return new Promise<never>(noop);
    if (!outcome.ok) throw outcome.cause;
    return outcome.reply;
  };
  return { state, send, service, reset };
}
