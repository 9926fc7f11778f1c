/** A request that calls back once, as `requestCase` makes them. */
export type Ask<Params, Success extends unknown[]> = (input: {
  params: Params;
  onSuccess: (...values: Success) => void;
  onError: (cause: unknown, status?: unknown) => void;
}) => Promise<unknown>;

type Answer<Success> =
  | { ok: true; values: Success }
  | { ok: false; cause: unknown; status?: unknown };

/**
 * The answer of a request that calls back. Nothing when it wasn't sent, as the same one is still
 * under way, or when its session has ended.
 */
export const answerTo = <Params, Success extends unknown[]>(
  ask: Ask<Params, Success>,
  params: Params,
) =>
  new Promise<Answer<Success> | undefined>((resolve) => {
    void ask({
      params,
      onSuccess: (...values) => resolve({ ok: true, values }),
      onError: (cause, status) => resolve({ ok: false, cause, status }),
    }).finally(() => resolve(undefined));
  });
