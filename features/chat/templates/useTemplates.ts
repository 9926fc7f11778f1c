import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { isAdded, isChanged, isRemoved, type Listed } from '../../../core/state/listedChange';
import { lookFor } from '../../../core/state/makeSure';
import { ask, type Outcome } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { CHAT } from '../../../services/chat';
import type { ShortcutMessage } from '../types';
import { deleteTemplateChat, postTemplateChat, putTemplateChat } from './actions';
import { useTemplateList } from './useTemplateList';

const MOST = 14;
/** A template can be deleted from so many on. */
const ENOUGH = 4;
const SHORTEST = 5;

/** Of the template that is changed or deleted; a new one has no id. */
type Open = { sheet: 'edit' | 'delete'; id?: string; order?: number };

const showMessage = (text: string, isError = false) =>
  showSnackbar({ text, isError, duration: 'long', action: { text: 'Tutup' } });

type Rows = readonly Listed[];
const asListed = (rows: readonly ShortcutMessage[] = []): Rows =>
  rows.map(({ id, ...row }) => ({ _id: id, ...row }));

/** The templates, and what the seller is doing with one of them. */
export function useTemplates() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ templateChat }) => templateChat);
  const { rows, load, arrange, renumber } = useTemplateList();
  const [open, setOpen] = useState<Open>();
  const [text, setText] = useState('');
  const count = state.chatTemplateData.length;

  const show = (next: Open, template = '') => {
    setOpen(next);
    setText(template);
  };
  const { isBusy, change } = useChange();

  /** `isThere`: whether the templates, as they are now, show what the seller has done. */
  async function make(
    action: 'tambah' | 'edit' | 'hapus',
    send: () => Promise<Outcome>,
    isThere: (now: Rows, before: Rows) => boolean | undefined,
  ) {
    const outcome = await change({
      about: `${action} template ${open?.id ?? text}`,
      name: `Template "${text}"`,
      done: action === 'hapus' ? 'dihapus' : 'tersimpan',
      where: 'Periksa daftar template',
      before: () => asListed(state.chatTemplateData),
      send,
      lookUp: (before) =>
        lookFor(ask(CHAT.getShortcutMessage), (now) => isThere(asListed(now), before)),
    });
    if (outcome.isOutdated || outcome.isAway) return;
    const isKnown = !outcome.isUnsure && outcome.end !== 'heldBack';
    const said = `${outcome.ok ? 'Berhasil' : 'Gagal'} ${action} template chat`;
    showMessage(outcome.ok || isKnown ? said : outcome.message, !outcome.ok);
    if (!outcome.ok) return;
    // Another one may have been opened meanwhile.
    setOpen((now) => (now === open ? undefined : now));
    void load();
  }

  const remove = () =>
    make(
      'hapus',
      () => dispatch(deleteTemplateChat(open?.id)),
      (now) => isRemoved(now, open?.id),
    );

  async function save() {
    await renumber();
    const id = open?.id;
    const body = { order: open?.order ?? count + 1, template: text };
    if (id === undefined) {
      await make(
        'tambah',
        () => dispatch(postTemplateChat(body)),
        (now, before) => isAdded(now, body, before),
      );
    } else {
      await make(
        'edit',
        () => dispatch(putTemplateChat(id, body)),
        (now, before) => isChanged(now, id, body, before),
      );
    }
  }

  return {
    rows,
    arrange,
    load: () => void load(),
    isLoading: state.isLoadingGetData || state.isLoadingPostMultipleData,
    failure: state.isErrorGetData ? state.message : undefined,
    canDelete: count >= ENOUGH,
    add: () =>
      count >= MOST
        ? showMessage('Tidak dapat menambah lebih dari 14 template.')
        : show({ sheet: 'edit' }),
    edit: ({ id, order, template }: ShortcutMessage) =>
      show({ sheet: 'edit', id, order }, template),
    askDelete: ({ id, template }: ShortcutMessage) => show({ sheet: 'delete', id }, template),
    close: () => setOpen(undefined),
    editSheet: {
      visible: open?.sheet === 'edit',
      inputTemplate: text,
      handleOnChangeTemplate: setText,
      isDisable: text.length < SHORTEST,
      // The others get their numbers first.
      isLoading: isBusy || state.isLoadingPutData,
      handleConfirmation: () => void save(),
    },
    deleteSheet: {
      visible: open?.sheet === 'delete',
      isLoading: isBusy,
      handleConfirmation: () => void remove(),
    },
  };
}
