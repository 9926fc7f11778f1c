import type { Answer } from '../../services/http/api';
import type { Id } from '../../services/types/shared';
import { useGetService } from './useGetService';
import { useSendService } from './useSendService';

/**
 * A view's request under four names: `x` is its state, `xService` sends, `xReset` starts over.
 * `xSend` of a change and `xLoad` of a load send, too, and give the outcome.
 */
type Named<Name extends string, State, Service, Reset> = Record<Name, State> &
  Record<`${Name}Service`, Service> &
  Record<`${Name}Reset`, Reset>;

const named = <Name extends string, State, Service, Reset>(
  name: Name,
  request: { state: State; service: Service; reset: Reset },
) =>
  ({
    [name]: request.state,
    [`${name}Service`]: request.service,
    [`${name}Reset`]: request.reset,
  }) as Named<Name, State, Service, Reset>;

const only = <Name extends string, Ask>(name: Name, ask: Ask) =>
  ({ [name]: ask }) as Record<Name, Ask>;

/** Changes the order or record that `idOf` finds among the arguments, once at a time. */
export function useNamedChange<Name extends string, Args extends unknown[], Data>(
  name: Name,
  call: (...args: Args) => Answer<Data>,
  idOf: (...args: Args) => Id,
) {
  const { state, send, service, reset } = useSendService<Data>();
  const sendIt = (...args: Args) => send(() => call(...args), idOf(...args));
  const serve = (...args: Args) => service(() => call(...args), idOf(...args));
  return {
    ...named(name, { state, service: serve, reset }),
    ...only(`${name}Send` as const, sendIt),
  };
}

export function useNamedLoad<Name extends string, Args extends unknown[], Data>(
  name: Name,
  call: (...args: Args) => Answer<Data>,
) {
  const { load, ...request } = useGetService(call);
  return { ...named(name, request), ...only(`${name}Load` as const, load) };
}
