import { useEffect, useEffectEvent, useState } from 'react';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { FormMain } from '../../../components/fields/FormMain';
import { AttachmentField } from '../../../components/register/AttachmentField';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { lookFor } from '../../../core/state/makeSure';
import { ask } from '../../../core/state/send';
import { appStore } from '../../../core/state/storeReference';
import { useChange } from '../../../core/state/useChange';
import { useLatest } from '../../../core/state/useLatest';
import { lacksSuccess } from '../../../core/state/verdict';
import { formatDate, toDate } from '../../../foundation/dates';
import { filePart } from '../../../foundation/files';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import type { PickedFile } from '../../../platform/files';
import { DOCUMENT } from '../../../services/document';
import { ValidityField } from '../ValidityField';
import { addDocumentSeller, editDocumentSeller, fetchDetailDocument, resetDefault } from './store';

const DAY = 'YYYY-MM-DD';
const SAVED = 'Dokumen berhasil disimpan';

const FIELDS = {
  documentName: { ...initialForm, label: 'Nama Dokumen' },
  documentNumber: { ...initialForm, label: 'Nomor Dokumen' },
  files: { ...initialForm, value: null as PickedFile[] | null, label: 'Lampiran' },
};

/** Adds a document on the older server, or changes the one there. Only a push message leads here. */
export function FormDocument({ route }: ScreenProps<'formDoc'>) {
  const isEdit = route.params !== undefined;
  const nav = useNav();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.formDocumentReducers.isLoading);
  const { form, bind, change, fill, isChanged } = useForm({
    ...FIELDS,
    documentName: { ...FIELDS.documentName, required: !isEdit },
  });
  const hasTyped = useLatest(isChanged);
  const { isBusy, change: store } = useChange();
  const [until, setUntil] = useState(() => new Date());
  const [isForever, setForever] = useState(false);
  const [isRefused, setRefused] = useState(false);
  /** Stays while its dialog leaves. */
  const [told, setTold] = useState({ isShown: false, isOk: false, message: '' });
  const tell = (isOk: boolean, message = '') => setTold({ isShown: true, isOk, message });

  const load = useEffectEvent(async () => {
    const outcome = await dispatch(fetchDetailDocument(route.params?.id));
    if (outcome.ok) dispatch(resetDefault());
    else if (!outcome.isOutdated) tell(false, outcome.message);
    // What the seller has typed meanwhile stays.
    if (!outcome.ok || hasTyped()) return;
    const { fileName = '', no_doc = '', datestamp } = outcome.reply.data ?? {};
    fill({ documentName: fileName, documentNumber: no_doc });
    setUntil(toDate(datestamp) ?? until);
  });
  useEffect(() => {
    const start = async () => {
      if (isEdit) await load();
    };
    void start();
  }, [isEdit]);

  const { documentName, documentNumber, files } = form;
  const submit = async () => {
    const body = [
      ...(isEdit ? [] : ([['document_name', documentName.value]] as const)),
      ['document_number', documentNumber.value],
      ...(isForever ? [] : ([['has_expired', formatDate(until, DAY)]] as const)),
      ['select_expired', String(isForever)],
      ...(files.value ?? []).map((file) => ['files', filePart(file)] as const),
    ] as const;
    const outcome = await store({
      about: 'older document',
      name: `Dokumen ${documentNumber.value}`,
      where: 'Buka kembali dokumennya',
      before: () => appStore().getState().formDocumentReducers.detail,
      send: () => dispatch(isEdit ? editDocumentSeller(body) : addDocumentSeller(body)),
      lookUp: (before) =>
        lookFor(
          ask(() => DOCUMENT.getDetailDocument(route.params?.id), lacksSuccess),
          (now) =>
            now?.no_doc === documentNumber.value && JSON.stringify(now) !== JSON.stringify(before),
        ),
    });
    if (outcome.isOutdated || outcome.isAway) return;
    tell(outcome.ok, outcome.ok ? (outcome.reply.meta?.message ?? SAVED) : outcome.message);
  };
  const close = () => setTold({ ...told, isShown: false });
  const startAnew = () => {
    close();
    if (!told.isOk) return;
    change('@reset');
    setUntil(new Date());
    setForever(false);
  };

  return (
    <RegisterForm
      title={isEdit ? 'Ubah Dokumen' : 'Tambah Dokumen'}
      notice
      isLoading={isLoading || isBusy}
      spins
      canSave={!isRefused && !isSubmitDisabled(form)}
      onSave={() => void submit()}
    >
      {!isEdit && <FormMain {...bind('documentName')} hasSymbol />}
      <FormMain {...bind('documentNumber')} hasSymbol />
      <ValidityField
        date={until}
        isForever={isForever}
        onDate={(date) => {
          setUntil(date);
          setForever(false);
        }}
        onForever={() => setForever(true)}
        onSelect={() => setForever(false)}
        hasPast
        pattern={DAY}
      />
      <AttachmentField {...bind('files')} onCheck={setRefused} maxMb={1} isDocument />
      <ModalSuccess
        opened={told.isShown}
        from={told.isOk ? undefined : 'register'}
        title={told.message}
        btnText="OK"
        onPress={() => {
          close();
          if (told.isOk) nav.goBack();
        }}
        onClose={startAnew}
      />
    </RegisterForm>
  );
}
