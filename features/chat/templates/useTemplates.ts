import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { showSnackbar } from '../../../foundation/notices';
import type { ShortcutMessage } from '../types';
import { deleteTemplateChat, postTemplateChat, putTemplateChat } from './actions';
import { useTemplateList } from './useTemplateList';

const MOST = 14;
/** A template can be deleted from so many on. */
const ENOUGH = 4;
const SHORTEST = 5;

/** Of the template that is changed or deleted; a new one has no id. */
type Open = { sheet: 'edit' | 'delete'; id?: string; order?: number };

const tell = (text: string, isError = false) =>
  showSnackbar({ text, isError, duration: 'long', action: { text: 'Tutup' } });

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
  const heard = (deed: string) => (result: string) => {
    const isDone = result === 'success';
    tell(`${isDone ? 'Berhasil' : 'Gagal'} ${deed} template chat`, !isDone);
    if (!isDone) return;
    // Another one may have been opened meanwhile.
    setOpen((now) => (now === open ? undefined : now));
    void load();
  };

  async function save() {
    await renumber();
    const { id, order = count + 1 } = open ?? {};
    const body = { order, template: text };
    const isNew = id === undefined;
    await dispatch(
      isNew ? postTemplateChat(body, heard('tambah')) : putTemplateChat(id, body, heard('edit')),
    );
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
        ? tell('Tidak dapat menambah lebih dari 14 template.')
        : show({ sheet: 'edit' }),
    edit: ({ id, order, template }: ShortcutMessage) =>
      show({ sheet: 'edit', id, order }, template),
    askDelete: ({ id }: ShortcutMessage) => show({ sheet: 'delete', id }),
    close: () => setOpen(undefined),
    editSheet: {
      visible: open?.sheet === 'edit',
      inputTemplate: text,
      handleOnChangeTemplate: setText,
      isDisable: text.length < SHORTEST,
      isLoading: state.isLoadingPostData || state.isLoadingPutData,
      handleConfirmation: () => void save(),
    },
    deleteSheet: {
      visible: open?.sheet === 'delete',
      isLoading: state.isLoadingDeleteData,
      handleConfirmation: () => void dispatch(deleteTemplateChat(open?.id, heard('hapus'))),
    },
  };
}
