import { useState } from 'react';
import { isPastDay } from '../../components/dates/days';
import { useSaving } from '../../components/register/useSaving';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { formatDate, toDate } from '../../foundation/dates';
import { filePart, storedAttachment } from '../../foundation/files';
import { initialForm } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { showSnackbar } from '../../foundation/notices';
import { digitsOf } from '../../foundation/text';
import type { LegalityDocument } from '../../services/types/document';
import { setNpwpUpdate } from '../dashboard/actions';
import { getDocumentList } from './actions';
import { documentRules } from './documentRules';
import { documents } from './register';

type Route = ScreenProps<'documentForm'>['route'];

/** The document that the form is opened on: the tax number where none is given. */
function openedOn({ document_type, item }: NonNullable<Route['params']> = {}) {
  const known: LegalityDocument = item && typeof item === 'object' ? item : { name: 'NPWP' };
  const type = document_type ?? known.type ?? 'npwp_file';
  return { type, kind: known.type ?? type, name: known.name ?? '', data: known.data ?? {} };
}

function fieldsOf({ type, name, data }: ReturnType<typeof openedOn>) {
  const { check, isDigits } = documentRules(type);
  const isForever = Boolean(data.forever);
  const until = toDate(data.valid_until) ?? null;
  return {
    doc_number: {
      ...initialForm,
      value: isDigits ? digitsOf(data.doc_number) : (data.doc_number ?? ''),
      label: 'Nomor Dokumen',
      field: name,
      placeholder: 'Masukkan nomor dokumen',
      check,
      checksOnBlur: true,
    },
    // Of a document that has run out, the new one's last day is asked for.
    until: {
      ...initialForm,
      value: isPastDay(until) ? null : until,
      required: !isForever,
      label: 'Berlaku sampai',
    },
    forever: { ...initialForm, value: isForever, required: false },
    // Not `file`, whose own rule refuses more than 2 MB.
    attachment: {
      ...initialForm,
      value: storedAttachment(data.doc_ref, type),
      label: 'Lampiran',
    },
  };
}

const tell = (text: string) => showSnackbar({ text, duration: 'long' });

/** What the seller enters of one document, and how it is saved. */
export function useDocumentForm(route: Route) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isGate = route.params?.npwpNotValid === true;
  // Taken once: the gate may open the form again while the seller types.
  const [document] = useState(() => openedOn(route.params));
  const [initial] = useState(() => fieldsOf(document));
  const { type } = document;
  const { form, bind, change, setRequired, validate, isChanged, hasChanged } = useForm(initial);
  const [isRefused, setRefused] = useState(false);
  const [isSaved, setSaved] = useState(false);
  const isForever = form.forever.value;
  const setForever = (is: boolean) => {
    change('forever', is);
    setRequired('until', !is);
  };

  const reload = () => {
    if (isGate) dispatch(setNpwpUpdate());
    void dispatch(getDocumentList());
  };
  const goOn = () => {
    nav.goBack();
    reload();
  };
  const { save, isLoading } = useSaving({
    register: documents,
    list: 'document',
    route,
    id: type,
    onSaved: (isShown) => {
      // Shown on the way back where another screen covers the form.
      setSaved(true);
      if (!isShown) reload();
    },
  });

  const submit = () => {
    const [file] = form.attachment.value ?? [];
    // The gate has no other way out for a seller who has given his number, even if the document was
    // refused or has run out since.
    if (isGate && !isChanged && form.doc_number.value && file) return goOn();
    if (!validate() || !file || isRefused) return;
    if (!hasChanged('attachment')) {
      tell(
        isChanged
          ? 'Gagal mengubah data dokumen. Silahkan ubah lampiran dengan mengunggah dokumen terbaru.'
          : 'Perubahan gagal disimpan. Karena tidak ada perubahan data.',
      );
      return;
    }
    void save([
      ['doc_number', form.doc_number.value],
      ...(isForever
        ? []
        : ([['valid_until', formatDate(form.until.value, 'YYYY-MM-DD HH:mm:ss')]] as const)),
      ['forever', String(isForever)],
      ['file', filePart(file)],
    ]);
  };

  return {
    document,
    bind,
    canSave: !form.doc_number.error,
    isLoading,
    submit,
    setRefused,
    isForever,
    setForever: () => setForever(true),
    setUntil: (day: Date) => {
      setForever(false);
      change('until', day);
    },
    isGate,
    isSaved,
    leave: () => {
      if (!isSaved) return;
      setSaved(false);
      if (isGate) return goOn();
      // The list loads again by itself.
      nav.popTo('document', { status: 'edit' });
    },
  };
}
