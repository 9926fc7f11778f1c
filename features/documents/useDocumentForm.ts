import { useState } from 'react';
import { useSaving } from '../../components/register/useSaving';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { formatDate, toDate } from '../../foundation/dates';
import { filePart, storedAttachment } from '../../foundation/files';
import { initialForm } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { showSnackbar } from '../../foundation/notices';
import type { LegalityDocument } from '../../services/types/document';
import { setNpwpUpdate } from '../dashboard/actions';
import { getDocumentList } from './actions';
import { documentRules } from './documentRules';
import { documents } from './register';

type Route = ScreenProps<'documentForm'>['route'];

const UNTIL = 1;
const FOREVER = 2;

/** The document that the form is opened on: the tax number where none is given. */
function openedOn({ document_type, item }: NonNullable<Route['params']> = {}) {
  const known: LegalityDocument = item && typeof item === 'object' ? item : { name: 'NPWP' };
  const type = document_type ?? known.type ?? 'npwp_file';
  return { type, kind: known.type ?? type, name: known.name ?? '', data: known.data ?? {} };
}

function fieldsOf({ type, name, data }: ReturnType<typeof openedOn>) {
  const { check } = documentRules(type);
  const number = data.doc_number ?? '';
  return {
    doc_number: {
      ...initialForm,
      value: number,
      // One that breaks today's rules says so before anything is typed.
      ...(number && check(number, name)),
      label: 'Nomor Dokumen',
      field: name,
      placeholder: 'Masukkan nomor dokumen',
      check,
      checksOnBlur: true,
    },
    forever: { ...initialForm, value: data.forever ? FOREVER : UNTIL },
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
  const [openedAt] = useState(() => new Date());
  const { type, data } = document;
  const { form, bind, change, validate, isChanged } = useForm(initial);
  const [picked, setPicked] = useState<Date>();
  const [isRefused, setRefused] = useState(false);
  const [isSaved, setSaved] = useState(false);
  const validUntil = picked ?? toDate(data.valid_until) ?? openedAt;
  const isForever = form.forever.value === FOREVER;

  const reload = () => {
    if (isGate) dispatch(setNpwpUpdate());
    void dispatch(getDocumentList());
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
    if (!validate() || !file || isRefused) return;
    if (file.uri === initial.attachment.value?.[0]?.uri) {
      const hasNewDate = Boolean(picked && data.valid_until) && !isForever;
      tell(
        isChanged || hasNewDate
          ? 'Gagal mengubah data dokumen. Silahkan ubah lampiran dengan mengunggah dokumen terbaru.'
          : 'Perubahan gagal disimpan. Karena tidak ada perubahan data.',
      );
      return;
    }
    void save([
      ['doc_number', form.doc_number.value],
      ...(isForever
        ? []
        : ([['valid_until', formatDate(validUntil, 'YYYY-MM-DD HH:mm:ss')]] as const)),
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
    setForever: () => change('forever', FOREVER),
    validUntil,
    /** A stored document may have lost its date. */
    hasDate: picked !== undefined || data.valid_until !== null,
    setValidUntil: (day: Date) => {
      setPicked(day);
      change('forever', UNTIL);
    },
    isGate,
    isSaved,
    leave: () => {
      if (!isSaved) return;
      setSaved(false);
      if (isGate) nav.goBack();
      else nav.popTo('document', { status: 'edit' });
      reload();
    },
  };
}
