import { setErrorMessage } from '../../foundation/errors';
import type { Answer } from '../http/client';
import { useRequestState } from './requestState';

/**
 * A request that reads, for one view. `service` takes the arguments of `call`; its promise carries
 * the reply's data, and rejects with the text for the seller.
 */
export function useGetService<Args extends unknown[], Data>(call: (...args: Args) => Answer<Data>) {
  const { state, run, reset } = useRequestState<Data>();
  const service = async (...args: Args) => {
    const { body, failure } = await run(() => call(...args), textOf);
    if (failure) throw failure.message;
    return body.data;
  };
  return { state, service, reset };
}

type Failed = { response?: { data?: { meta?: { code?: number } } } } | null | undefined;

function textOf(error: unknown): string {
  const code = (error as Failed)?.response?.data?.meta?.code;
  return code === 504 ? 'Server Sedang Mengalami Gangguan' : setErrorMessage(error);
}
