import { useRef } from 'react';
import { setCurrentParams, shownScreen, useNav } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { adding, plainEntries } from '../../core/state/listedChange';
import type { Outcome } from '../../core/state/outcome';
import type { Register } from '../../core/state/register';
import { useChange } from '../../core/state/useChange';
import { useIsMounted } from '../../core/state/useIsMounted';
import { showClosable, showSnackbar } from '../../foundation/notices';
import type { Id } from '../../services/types/shared';

/** What a message calls a record of each list. */
const NAMES = {
  companyShareHolder: 'Pemegang saham',
  companySdm: 'SDM',
  jobExp: 'Pengalaman pekerjaan',
  tools: 'Mesin atau peralatan',
  neraca: 'Neraca',
  spt: 'SPT pajak tahunan',
  document: 'Dokumen',
} as const;

type Store<Body> = Register<never, Body>;

/** An edit that changes nothing isn't sent. */
function refuseUnchanged() {
  const text = 'Perubahan gagal disimpan. Karena tidak ada perubahan data.';
  showSnackbar({ text, duration: 'long' });
}

type Saving<Body> = {
  /** Without `create` there is nothing to add. */
  register: Pick<Store<Body>, 'select' | 'update' | 'reset'> &
    Partial<Pick<Store<Body>, 'create' | 'loadNewest'>>;
  /** The list that the form belongs to, which shows the message of the save. */
  list: keyof typeof NAMES;
  route: { key: string; name: string };
  /** Of the record that the form changes; without it the form adds one. */
  id?: string;
  /** In place of the return to the list; the form may have gone by then. */
  onSaved?: (isShown: boolean) => void;
};

/** "Simpan" of a register's form. It answers its own save alone, whatever else the register does. */
export function useSaving<Body>({ register, list, route, id, onSaved }: Saving<Body>) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isLoading = useAppSelector((state) => register.select(state).isLoading);
  const isDone = useRef(false);
  const isMounted = useIsMounted();
  const { isBusy, change } = useChange();

  const status = id === undefined ? 'add' : 'edit';

  const answer = (outcome: Outcome) => {
    const shown = shownScreen();
    const isForm = shown?.key === route.key;
    // A list that a message has opened over the form waits for none.
    const isList = shown?.name === list && !isMounted();
    if (outcome.ok && onSaved) {
      dispatch(register.reset());
      onSaved(isForm);
      return;
    }
    // Some resets empty other screens' records, too.
    if (isList || isForm) dispatch(register.reset());
    if (outcome.ok) {
      if (isList) setCurrentParams({ status });
      else nav.popTo(list, { status });
    } else if (!outcome.isAway) {
      showClosable(outcome.message);
    }
  };

  const save = async (body: Body) => {
    if (isDone.current) return;
    const { create, update, loadNewest: loadAll } = register;
    const [[, label] = ['', '']] = plainEntries(body);
    const texts = {
      about: `${list} ${id ?? route.key}`,
      name: `${NAMES[list]} ${String(label)}`,
      where: 'Periksa daftarnya',
    };
    const store = (known: Id) => dispatch(update(body, known));
    const add = create && (() => dispatch(create(body, route.key)));
    const outcome =
      id === undefined && add && loadAll
        ? await change({
            ...texts,
            ...adding({ record: body, loadAll, create: add, update: store }),
          })
        : await change({ ...texts, send: () => store(id) });
    if (outcome.end === 'outdated') return;
    isDone.current = outcome.ok;
    answer(outcome);
  };
  return { save, refuseUnchanged, isLoading: isLoading || isBusy };
}
