import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { isAdded, isChanged, isRemoved } from '../../../core/state/listedChange';
import type { ShortcutMessage } from '../types';
import { deleteTemplateChat, postTemplateChat, putTemplateChat } from './actions';
import { showMessage, useTemplateChange } from './useTemplateChange';
import { useTemplateList } from './useTemplateList';

const MOST = 14;
/** A template can be deleted from so many on. */
const ENOUGH = 4;
const SHORTEST = 5;

/** Of the template that is changed or deleted; a new one has no id. */
type Open = { sheet: 'edit' | 'delete'; id?: string; order?: number };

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
  const { isBusy, make } = useTemplateChange({
    id: open?.id,
    text,
    onDone() {
      // Another one may have been opened meanwhile.
      setOpen((now) => (now === open ? undefined : now));
      void load();
    },
  });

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
