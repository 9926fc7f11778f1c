/*
 * Runs the form for an older document: loads the stored one, tracks its validity and sends the
 * save. On opening, a change fetches the detail and fills the fields from it; `save` turns them
 * into key-value pairs for the store's add or edit action. Messages go out through `showMessage`,
 * so the caller decides how to show them.
 */
import { useState } from 'react';
import { useOnOpen } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useChange } from '../../../core/state/useChange';
import { useLatest } from '../../../core/state/useLatest';
import { formatDate, toDate } from '../../../foundation/dates';
import { filePart } from '../../../foundation/files';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import type { PickedFile } from '../../../platform/files/files';
import { addDocumentSeller, editDocumentSeller, fetchDetailDocument, resetDefault } from './store';

export const DAY = 'YYYY-MM-DD';
const SAVED = 'Dokumen berhasil disimpan';

/**
 * `until` and `files` start as null; the casts widen their type so a date or files can follow.
 */
const FIELDS = {
  documentName: { ...initialForm, label: 'Nama Dokumen' },
  documentNumber: { ...initialForm, label: 'Nomor Dokumen' },
  until: { ...initialForm, value: null as Date | null, label: 'Berlaku Sampai' },
  files: { ...initialForm, value: null as PickedFile[] | null, label: 'Lampiran' },
};

type Message = { isOk: boolean; text: string };

/** The document's form: filled with what is stored when it `isEdit`, and saved once. */
export function useOlderDocument(
  id: string | undefined,
  isEdit: boolean,
  showMessage: (message: Message) => void,
) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.formDocumentReducers.isLoading);
  // The name is required only when adding, as a change doesn't send it.
  const { form, bind, change, fill, setRequired, isChanged } = useForm({
    ...FIELDS,
    documentName: { ...FIELDS.documentName, required: !isEdit },
  });
  // Asked after the load has been awaited, so it must give the present answer and not the one from
  // when the load began.
  const hasTyped = useLatest(isChanged);
  const { isBusy, change: sendChange } = useChange();
  const [isForever, setIsForever] = useState(false);
  // Both steps belong together: a document valid forever needs no date, and one that isn't can't
  // do without it.
  const setForever = (is: boolean) => {
    setIsForever(is);
    setRequired('until', !is);
  };

  const [isMissing, setMissing] = useState(false);
  async function load() {
    const outcome = await dispatch(fetchDetailDocument(id));
    setMissing(!outcome.ok);
    if (outcome.ok) dispatch(resetDefault());
    else if (outcome.end !== 'outdated') showMessage({ isOk: false, text: outcome.message });
    // What the seller has typed meanwhile stays.
    if (!outcome.ok || hasTyped()) return;
    const { fileName = '', no_doc = '', datestamp } = outcome.reply.data ?? {};
    fill({ documentName: fileName, documentNumber: no_doc, until: toDate(datestamp) });
  }
  useOnOpen(() => {
    if (isEdit) void load();
  });

  async function save() {
    const { documentName, documentNumber, until, files } = form;
    // With 31 January 2030 chosen, `has_expired` is "2030-01-31" and `select_expired` is "false";
    // valid forever, the first is left out and the second is "true". Several files repeat the key
    // `files`.
    const body = [
      ...(isEdit ? [] : ([['document_name', documentName.value]] as const)),
      ['document_number', documentNumber.value],
      ...(isForever ? [] : ([['has_expired', formatDate(until.value, DAY)]] as const)),
      ['select_expired', String(isForever)],
      ...(files.value ?? []).map((file) => ['files', filePart(file)] as const),
    ] as const;
    const outcome = await sendChange({
      // There is one of each seller: another takes its place.
      about: 'older document',
      name: `Dokumen ${documentNumber.value}`,
      where: 'Buka kembali dokumennya',
      send: () => dispatch(isEdit ? editDocumentSeller(body) : addDocumentSeller(body)),
    });
    if (outcome.end === 'outdated' || outcome.isAway) return;
    // The server's own message wins over `SAVED`, which stands in when the envelope has none.
    const text = outcome.ok ? (outcome.reply.meta?.message ?? SAVED) : outcome.message;
    showMessage({ isOk: outcome.ok, text });
  }

  return {
    bind,
    isForever,
    setForever,
    chooseDate(date: Date) {
      // Picking a date takes back "valid forever" and makes the date required again.
      setForever(false);
      change('until', date);
    },
    isLoading: isLoading || isBusy,
    /** Only while the stored document couldn't be loaded. */
    retry: isMissing ? () => void load() : undefined,
    isComplete: !isSubmitDisabled(form),
    save: () => void save(),
    startOver() {
      change('@reset');
      setIsForever(false);
    },
  };
}
