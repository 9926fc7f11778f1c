import type { Outcome } from '../../core/state/outcome';

type Result<Data> = { message?: string; data?: Data };

/** What a `Callback` is called with at a request's end; `read` picks what a success brings. */
export const callbackResult =
  <Reply, Data = never>(read: (data: Reply | undefined) => Result<Data>) =>
  (outcome: Outcome<Reply>) =>
    outcome.ok
      ? { success: true, ...read(outcome.reply.data) }
      : { success: false, message: outcome.message };
