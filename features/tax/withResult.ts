import type { Thunk } from '../../core/state/appState';
import type { Outcome } from '../../core/state/outcome';
import { withCallback } from '../../core/state/withCallback';
import type { Callback } from './types';

/** Also tells a `Callback` how the request has ended; `read` picks what a success brings. */
export const withResult = <Reply, Data = never>(
  request: Thunk<Promise<Outcome<Reply>>>,
  callback: Callback<Data> | undefined,
  read: (data: Reply | undefined) => { message?: string; data?: Data },
) =>
  withCallback(request, callback, (outcome) =>
    outcome.ok
      ? { success: true, ...read(outcome.reply.data) }
      : { success: false, message: outcome.message },
  );
