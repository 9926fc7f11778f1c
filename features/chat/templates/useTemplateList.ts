import { useRef, useState } from 'react';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { hasMembers } from '../../../foundation/values';
import type { Id } from '../../../services/types/shared';
import type { ShortcutMessage } from '../types';
import { getTemplateChat, postTemplateMultipleChat, putTemplateChat } from './actions';
import { defaultTemplateChat } from './defaults';
import { reorderTemplatesByOrder } from './order';

/** The numbers that the seller sees run without gaps, whatever the marketplace has stored. */
const numbered = (templates: readonly ShortcutMessage[]) =>
  templates.map((template, index) => ({ ...template, order: index + 1 }));

/** The templates in the order in which the seller has put them. */
export function useTemplateList() {
  const dispatch = useAppDispatch();
  const loaded = useAppSelector(({ templateChat }) => templateChat.chatTemplateData);
  const [arranged, setArranged] = useState<{ of: typeof loaded; rows: typeof loaded }>();
  const rows = arranged?.of === loaded ? arranged.rows : numbered(reorderTemplatesByOrder(loaded));

  /** The numbers that the marketplace has. */
  const stored = useRef(new Map<Id, number | undefined>());
  const moves = useRef(Promise.resolve());
  const hasSeeded = useRef(false);

  /** Whether the marketplace has none. */
  async function loadRows(): Promise<boolean> {
    // Before the last move has ended the answer could show an arrangement between two.
    await moves.current;
    const outcome = await dispatch(getTemplateChat());
    if (!outcome.ok) return false;
    const { data = [] } = outcome.reply;
    stored.current = new Map(data?.map(({ id, order }) => [id, order]));
    return !hasMembers(data);
  }

  async function load() {
    const isEmpty = await loadRows();
    if (!isEmpty || hasSeeded.current) return;
    hasSeeded.current = true;
    const reload = (result: string) => result === 'success' && void loadRows();
    await dispatch(postTemplateMultipleChat(defaultTemplateChat, reload));
  }
  useOnArrival(() => void load());

  async function place(before: readonly ShortcutMessage[], after: readonly ShortcutMessage[]) {
    await moves.current;
    const changed = after.filter(
      ({ id, order }, index) => before[index]?.order !== order || stored.current.get(id) !== order,
    );
    await Promise.all(
      changed.map(({ id, order, template }) => {
        // Until it is known to have arrived, the next move sends it again.
        stored.current.delete(id);
        const keep = (result: string) => result === 'success' && stored.current.set(id, order);
        return dispatch(putTemplateChat(id, { order, template }, keep));
      }),
    );
  }

  return {
    rows,
    load,
    arrange: (next: ShortcutMessage[]) => {
      const after = numbered(next);
      setArranged({ of: loaded, rows: after });
      moves.current = place(next, after);
    },
    /**
     * Gives the marketplace the numbers that the seller sees. After deletions its own have gaps, and
     * a template saved under the number seen would land elsewhere.
     */
    renumber: () => {
      moves.current = place(rows, rows);
      return moves.current;
    },
  };
}
