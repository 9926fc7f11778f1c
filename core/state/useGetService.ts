import { getRefusalCode } from '../../foundation/errors';
import type { Answer } from '../../services/http/api';
import { useViewRequest } from './viewRequest';

/**
 * A request that reads, for one view. `load` takes the arguments of `call` and gives the outcome;
 * `service` does the same with a promise that carries the reply's data, and rejects with the text
 * for the seller. Who shows that text uses `load` and `tellFailure`, which knows when there is none.
 */
export function useGetService<Args extends unknown[], Data>(call: (...args: Args) => Answer<Data>) {
  const { state, run, reset } = useViewRequest<Data>(textOf);
  const load = (...args: Args) => run(() => call(...args));
  const service = async (...args: Args) => {
    const outcome = await load(...args);
    if (!outcome.ok) throw outcome.message;
    return outcome.reply.data;
  };
  return { state, load, service, reset };
}

const textOf = (message: string, cause: unknown) =>
  getRefusalCode(cause) === 504 ? 'Server Sedang Mengalami Gangguan' : message;
