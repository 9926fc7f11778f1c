import type { UnknownAction } from '@reduxjs/toolkit';
import type { Thunk } from '../../../core/state/appState';
import { ask } from '../../../core/state/send';
import { FINANCES } from '../../../services/finances';
import { inEnvelope } from '../../../services/http/bareReply';
import type { Id } from '../../../services/types/shared';

/** Raises a list's flag when the marketplace has a newer state for one of its orders. */
export const statusCheck =
  (raised: UnknownAction) =>
  (invoices: Id[]): Thunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await ask(() => inEnvelope(FINANCES.getPoStatusChanged(invoices)));
    const entries = outcome.ok ? outcome.reply.data : undefined;
    const isChanged = Array.isArray(entries) && entries.some(({ status }) => status === 'changed');
    if (isChanged) dispatch(raised);
  };
