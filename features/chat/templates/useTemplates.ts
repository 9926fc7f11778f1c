/*
 * Runs the template screen: it remembers which sheet is open and what is typed in it, and turns a
 * confirmation into adding, changing or deleting a template. `show` sets the sheet and its text
 * together, and `useTemplateChange` sends the change under a key taken from the open sheet. Rows
 * and their numbers come from `useTemplateList`; a save waits for its `renumber` first, because
 * the order that it sends counts in the numbers on screen. After a success the sheet closes and
 * the list loads again.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useStaleNotice } from '../../../components/notices/useStaleNotice';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { adding, isRemoved, type Listed } from '../../../core/state/listedChange';
import { lookFor } from '../../../core/state/makeSure';
import { ask } from '../../../core/state/send';
import { useOnDoubt } from '../../../core/state/useOnDoubt';
import { CHAT } from '../../../services/chat';
import type { ShortcutMessage } from '../types';
import { deleteTemplateChat, postTemplateChat, putTemplateChat } from './actions';
import { showMessage, useTemplateChange } from './useTemplateChange';
import { useTemplateList } from './useTemplateList';

/**
 * The message in `add` spells this number out, so the two have to change together.
 */
const MOST = 14;
/** A template can be deleted from so many on. */
const ENOUGH = 4;
/**
 * Four characters keep the confirm button disabled and five enable it; spaces count too.
 */
const SHORTEST = 5;

/** Of the template that is changed or deleted; a new one has no id. */
type Open = { sheet: 'edit' | 'delete'; id?: string; draft?: string; order?: number };

/** The templates as they are now, which lists of other records call `_id`. */
const loadAll = () =>
  lookFor(ask(CHAT.getShortcutMessage), (rows = []): readonly Listed[] =>
    rows.map(({ id, ...row }) => ({ _id: id, ...row })),
  );

/** The templates, and what the seller is doing with one of them. */
export function useTemplates() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ templateChat }) => templateChat);
  const { rows, load, arrange, renumber } = useTemplateList();
  const [open, setOpen] = useState<Open>();
  const [text, setText] = useState('');
  const count = state.chatTemplateData.length;
  useOnDoubt(() => void load());
  const failure = state.isErrorGetData ? state.message : undefined;
  // Without rows nothing on screen is out of date, so a failure then goes out through the returned
  // `failure` alone.
  useStaleNotice(count > 0 ? failure : undefined);

  const show = (next: Open, template = '') => {
    setOpen(next);
    setText(template);
  };
  const { isBusy, make } = useTemplateChange({
    key: open?.id ?? open?.draft,
    text,
    // The comparison is by object, and `show` gets a new one at each opening, so even the same
    // template opened again stays open.
    onDone() {
      // Another one may have been opened meanwhile.
      setOpen((now) => (now === open ? undefined : now));
      void load();
    },
  });

  const remove = () =>
    make('hapus', {
      send: () => dispatch(deleteTemplateChat(open?.id)),
      isDone: () => lookFor(loadAll(), (now) => isRemoved(now, open?.id)),
    });

  async function save() {
    // Suppose 1, 2 and 3 are stored and the second is deleted: 1 and 3 remain, shown as 1 and 2.
    // This sends 2 for the last one, so that a new template, which gets count + 1 = 3, lands
    // behind it.
    await renumber();
    const id = open?.id;
    const body = { order: open?.order ?? count + 1, template: text };
    const store = (known?: string) => dispatch(putTemplateChat(known, body));
    if (id !== undefined) return make('edit', { send: () => store(id) });
    const create = () => dispatch(postTemplateChat(body));
    return make('tambah', adding({ record: body, entered: text, loadAll, create, update: store }));
  }

  return {
    rows,
    arrange,
    load: () => void load(),
    isLoading: state.isLoadingGetData || state.isLoadingPostMultipleData,
    failure,
    canDelete: count >= ENOUGH,
    // With 13 templates the sheet still opens, with 14 the message comes instead. The fresh draft
    // id gives each new template a key of its own.
    add: () =>
      count >= MOST
        ? showMessage('Tidak dapat menambah lebih dari 14 template.')
        : show({ sheet: 'edit', draft: nanoid() }),
    edit: ({ id, order, template }: ShortcutMessage) =>
      show({ sheet: 'edit', id, order }, template),
    askDelete: ({ id, template }: ShortcutMessage) => show({ sheet: 'delete', id }, template),
    close: () => setOpen(undefined),
    editSheet: {
      visible: open?.sheet === 'edit',
      title: open?.id === undefined ? 'Tambah Template' : 'Ubah Template',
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
