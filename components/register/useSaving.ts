import { useRef } from 'react';
import { setCurrentParams, shownScreen, useNav } from '../../core/navigation/navigation';
import { useOnFocus } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import type { Outcome } from '../../core/state/outcome';
import type { Register } from '../../core/state/register';
import { isServerSilent } from '../../foundation/errors';
import { showSnackbar } from '../../foundation/notices';

type RegisterKey =
  | 'companyShareHolder'
  | 'companySdm'
  | 'jobExp'
  | 'tools'
  | 'neraca'
  | 'spt'
  | 'document';

type Store<Body> = Register<never, Body>;

/** An edit that changes nothing isn't sent. */
function refuseUnchanged() {
  const text = 'Perubahan gagal disimpan. Karena tidak ada perubahan data.';
  showSnackbar({ text, duration: 'long' });
}

type Saving<Body> = {
  /** Without `create` there is nothing to add. */
  register: Pick<Store<Body>, 'select' | 'update' | 'reset'> & Partial<Pick<Store<Body>, 'create'>>;
  /** The list that the form belongs to, which tells of the save. */
  list: RegisterKey;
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
  /** No answer came: the marketplace may have the new record all the same. */
  const mayBeThere = useRef(false);

  const status = id === undefined ? 'add' : 'edit';
  const leave = () => nav.popTo(list, { status });

  const answer = (outcome: Outcome) => {
    const shown = shownScreen();
    const isList = shown?.name === list;
    const isForm = shown?.key === route.key;
    if (outcome.ok && onSaved) {
      dispatch(register.reset());
      onSaved(isForm);
      return;
    }
    // Some resets empty other screens' records, too.
    if (isList || isForm) dispatch(register.reset());
    if (outcome.ok) {
      if (isList) setCurrentParams({ status });
      else if (isForm) leave();
    } else if (isForm || shown?.name !== route.name) {
      // The form of another record would seem to have failed.
      showSnackbar({ text: outcome.message, duration: 'long', action: { text: 'Tutup' } });
    }
  };
  // A push message may have covered the form while it saved.
  useOnFocus(() => {
    if (isDone.current && !onSaved) leave();
  });

  const save = async (body: Body) => {
    if (isDone.current) return;
    const outcome = await dispatch(
      id === undefined && register.create
        ? register.create(body, route.key, mayBeThere.current)
        : register.update(body, id),
    );
    if (!outcome.ok && outcome.isOutdated) return;
    isDone.current = outcome.ok;
    mayBeThere.current = !outcome.ok && isServerSilent(outcome.cause);
    answer(outcome);
  };
  return { save, refuseUnchanged, isLoading };
}
