/*
 * Runs the capital form: it loads the record on focus, fills the fields from each new answer,
 * sends the change and decides what the screen may show. The store holds the last answer, the form
 * holds what is typed, and `fillUnchanged` brings the two together without overwriting the
 * seller's typing. Saving needs a known record, no change in review, and a form that is changed
 * and valid. Failures go to a dialog, or to a notice when older figures can stay in view.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStaleNotice } from '../../../components/notices/useStaleNotice';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { lookFor } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { RESET_STATE } from '../../../core/state/sharedActions';
import { useChange } from '../../../core/state/useChange';
import { useLatest } from '../../../core/state/useLatest';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { showClosable } from '../../../foundation/notices';
import { FINANCES } from '../../../services/finances';
import type { CompanyCapital } from '../../../services/types/companyRecords';
import { getCapital, isKnown, isLoadFailed, putCapital } from './store';

const [IN_REVIEW, REFUSED] = [1, 3];

/** The figures as the form shows them: those that wait for the admins come first. */
function figuresOf(capital: CompanyCapital | null) {
  const isRefused = capital?.approval_status === REFUSED;
  // With 500 stored and 600 proposed the form shows 600 while the change waits, and 500 once it is
  // refused. The `||` below also passes over a 0, so a company without a figure gets an empty
  // field (null) and not a zero.
  const proposed = isRefused ? undefined : capital?.changes?.new_data;
  return {
    modalInit: proposed?.authorized_capital || capital?.authorized_capital || null,
    modalSaved: proposed?.issued_capital || capital?.issued_capital || null,
  };
}

/**
 * `label` is the text on the field; `field` is the shorter name that messages use, as in 'Modal
 * dasar wajib diisi'.
 */
const fieldsOf = ({ modalInit, modalSaved }: ReturnType<typeof figuresOf>) => ({
  modalInit: {
    ...initialForm,
    value: modalInit,
    label: 'Modal Dasar (Sesuai Akta)',
    field: 'Modal dasar',
    placeholder: 'Masukkan modal dasar',
  },
  modalSaved: {
    ...initialForm,
    value: modalSaved,
    label: 'Modal Ditempatkan (Sesuai Akta)',
    field: 'Modal ditempatkan',
    placeholder: 'Masukkan modal ditempatkan',
  },
});

const CHANGE_REFUSED =
  'Perubahan modal terakhir Anda ditolak oleh Administrator Vorna UMKM. Modal yang tercatat tidak berubah.';
const SAVED = 'Modal perusahaan berhasil diperbaharui!';

/** The capital's form. An answer fills the fields that the seller hasn't changed since the last. */
export function useCapital() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const capital = useAppSelector((state) => state.financeModalReducer);
  const { data, isLoading, isError, message } = capital;
  const { isBusy, change: sendChange } = useChange();
  /** Why nobody knows whether the last change was saved. */
  const [doubt, setDoubt] = useState<string>();
  // Starts from what the store already holds, so figures loaded earlier show before the new answer
  // is there.
  const { form, bind, fillUnchanged, isChanged } = useForm(fieldsOf(figuresOf(data)));
  const { modalInit, modalSaved } = form;
  // A function that gives the values of the moment it is called, not those of the render in which
  // `save` was made.
  const typed = useLatest({ modalInit: modalInit.value, modalSaved: modalSaved.value });

  // Clears the doubt along with the store's flags, as either would keep the dialog open.
  const reset = () => {
    setDoubt(undefined);
    dispatch(RESET_STATE());
  };
  const load = () => {
    // Has to come before the load: the other way round it would wipe the loading flag that the
    // load has just set.
    reset();
    void dispatch(getCapital());
  };
  useOnFocus(load);

  // An effect event sees the current form without being a dependency, so typing doesn't run the
  // effect below again.
  const takeAnswer = useEffectEvent((answer: CompanyCapital | null) => {
    fillUnchanged(figuresOf(answer));
  });
  // Runs on mount and whenever the store gets another record. A save that succeeds brings one
  // through its reload.
  useEffect(() => takeAnswer(data), [data]);

  const save = async () => {
    // Kept for after the answer. If 7 is sent and 9 typed meanwhile, `fillUnchanged(sent)` makes 7
    // the figure to compare with and leaves the 9 as a new change.
    const sent = typed();
    const authorized_capital = Number(sent.modalInit);
    const issued_capital = Number(sent.modalSaved);
    const outcome = await sendChange({
      about: 'capital',
      name: 'Modal perusahaan',
      where: 'Periksa halaman "Modal"',
      send: () => dispatch(putCapital({ authorized_capital, issued_capital })),
      // Finds out whether a change with a lost answer was stored after all. It asks for the record
      // afresh and reads it through `figuresOf`, so a change still waiting for the admins counts
      // too: 600 and 250 sent match a proposal of 600 and 250. `Number` evens out texts and
      // numbers.
      async isDone() {
        const found = await lookFor(ask(FINANCES.getCapital, lacksSuccess), (stored) => {
          const { modalInit: authorized, modalSaved: issued } = figuresOf(stored ?? null);
          return Number(authorized) === authorized_capital && Number(issued) === issued_capital;
        });
        // `putCapital` reloads only after its own success, so a change found this way needs its
        // load here.
        if (found.ok) void dispatch(getCapital());
        return found;
      },
    });
    // Kept outside the store, because a later load would replace the message there.
    if (outcome.isUnsure) setDoubt(outcome.message);
    if (!outcome.ok) return;
    // Saved figures are no longer new ones; what was typed meanwhile is.
    fillUnchanged(sent);
    // The seller has left the screen, so its success message is not shown.
    if (outcome.isAway) return;
    setTimeout(() => showClosable(SAVED), 500);
  };

  const isWaiting = data?.approval_status === IN_REVIEW;
  // A refusal hides the old figures and gives a text as `notice`; otherwise `notice` is just
  // whether a change waits.
  const isRefused = data?.approval_status === REFUSED;
  // Figures that show stay; only without any the failure to load them stands in their place.
  const isOld = isFocused && isLoadFailed(capital) && data !== null;
  // Undefined means that there is nothing to tell, so a failure without a message is passed as an
  // empty text.
  useStaleNotice(isOld ? (message ?? '') : undefined);
  // `failure` stays undefined while a request runs, while the screen is out of focus, and when the
  // stale notice already tells it. The doubt about a save goes before the store's message.
  return {
    bind,
    save,
    before: isRefused ? undefined : data?.changes?.old_data,
    notice: isRefused ? CHANGE_REFUSED : isWaiting,
    isLoading: isLoading || isBusy,
    // A change made without knowing the record would replace one that waits for the admins.
    canSave: isKnown(capital) && !isWaiting && isChanged && !isSubmitDisabled(form),
    retry: isLoadFailed(capital) ? load : undefined,
    failure:
      isFocused && isError && !isOld && !isLoading && !isBusy
        ? (doubt ?? message ?? '')
        : undefined,
    closeFailure: reset,
  };
}
