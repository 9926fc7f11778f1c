import { useEffect, useEffectEvent, useState } from 'react';
import { setCurrentParams, shownScreen } from '../../core/navigation/navigation';
import { useOnLeave } from '../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../core/state/appState';
import { isRemoved } from '../../core/state/listedChange';
import { lookFor } from '../../core/state/makeSure';
import { useChange } from '../../core/state/useChange';
import { useOnDoubt } from '../../core/state/useOnDoubt';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import { showClosable } from '../../foundation/notices';
import type { Entry, RegisterOptions } from './register.types';
import { useRegisterList } from './useRegisterList';

export type RegisterRoute = { key: string; params?: { status?: string } };

type Opened<Row> = {
  kind?: 'choices' | 'detail' | 'removal';
  /** Stays while its sheet leaves. */
  row?: Row;
};

/** Where neither the page nor the marketplace has a text for it. */
const REMOVED = 'Data berhasil dihapus';

const ownId = ({ _id }: Entry) => _id;

/** The tab in view, what is open over it, and what follows a save or a deletion. */
export function useRegisterPage<Row extends Entry>(
  options: RegisterOptions<Row>,
  { key, params }: RegisterRoute,
) {
  const { register, removal, saved, idOf = ownId } = options;
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState<ApprovalTab>(0);
  const [opened, setOpened] = useState<Opened<Row>>({});
  const { isBusy: isRemoving, change } = useChange();
  const { reload, ...shown } = useRegisterList(options, tab);

  useOnDoubt(reload);

  const close = () => setOpened(({ row }) => ({ row }));
  useOnLeave(close);

  const answerForm = useEffectEvent((status?: string) => {
    if (status !== 'add' && status !== 'edit') return;
    // It counts once, also when something else is handed over or the page opens again.
    if (shownScreen()?.key === key) setCurrentParams({ status: '' });
    reload();
    if (saved) showClosable(saved[status]);
  });
  // Each return hands over a new record, also when it says the same as the last one.
  useEffect(() => answerForm(params?.status), [params]);

  const remove = async () => {
    const { row } = opened;
    if (!row || isRemoving) return;
    const id = idOf(row);
    const outcome = await change({
      about: `remove ${options.title} ${id}`,
      name: `Data ${options.title}`,
      done: 'dihapus',
      where: 'Periksa daftarnya',
      // As long as the list is open it shows the message, wherever the seller is.
      isAwaited: () => true,
      send: () => dispatch(register.remove(id)),
      isDone: () => lookFor(register.loadAll(), (rows) => isRemoved(rows, id)),
    });
    if (outcome.end === 'outdated') return;
    // The seller may have closed the question and opened something else meanwhile.
    setOpened((now) => (now.kind === 'removal' && now.row === row ? { row } : now));
    // Some resets empty other screens' records, too.
    if (shownScreen()?.key === key) dispatch(register.reset());
    if (outcome.isAway) return;
    reload();
    const done = removal.done ?? (outcome.ok && outcome.reply.meta?.message);
    showClosable(outcome.ok ? done || REMOVED : outcome.message, reload);
  };

  return {
    ...shown,
    tab,
    setTab: (next: number) => {
      setTab(next as ApprovalTab);
      if (next !== tab) options.onTab?.();
    },
    opened,
    open: (kind: Opened<Row>['kind'], row?: Row) =>
      setOpened((now) => ({ kind, row: row ?? now.row })),
    close,
    isRemoving,
    remove,
  };
}
