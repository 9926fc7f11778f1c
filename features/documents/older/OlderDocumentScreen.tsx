/*
 * Shows the form for a document on the older server and reports how its load or save ended. The
 * field values, loading and saving sit in `useOlderDocument`; the screen keeps only the dialog's
 * message, the params it was opened with and whether the attachment was refused. A message from
 * the hook opens the dialog, and the way the dialog is left decides what happens to the form.
 */
import { useState } from 'react';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { FormMain } from '../../../components/fields/FormMain';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { AttachmentField } from '../../../components/register/AttachmentField';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { ValidityField } from '../ValidityField';
import { DAY, useOlderDocument } from './useOlderDocument';

/** Adds a document on the older server, or changes the one there. Only a push message leads here. */
export function FormDocument({ route }: ScreenProps<'formDoc'>) {
  // Taken once: a message may hand the open form something.
  const [given] = useState(route.params);
  // Opened with params means a change, even if they hold no `id`; without params it is a new
  // document.
  const isEdit = given !== undefined;
  const nav = useNav();
  const [isRefused, setRefused] = useState(false);
  /** Stays while its dialog leaves. */
  const [message, setMessage] = useState({ isShown: false, isOk: false, text: '' });
  const { bind, setForever, ...document } = useOlderDocument(given?.id, isEdit, (shown) =>
    setMessage({ isShown: true, ...shown }),
  );
  const close = () => setMessage({ ...message, isShown: false });
  return (
    <RegisterForm
      title={isEdit ? 'Ubah Dokumen' : 'Tambah Dokumen'}
      notice
      isLoading={document.isLoading}
      spins
      canSave={!isRefused && document.isComplete}
      onSave={document.save}
    >
      {document.retry && (
        <LoadFailure isSmall message="Dokumen belum dapat dimuat." onRetry={document.retry} />
      )}
      {!isEdit && <FormMain {...bind('documentName')} hasSymbol />}
      <FormMain {...bind('documentNumber')} hasSymbol />
      <ValidityField
        {...bind('until')}
        isForever={document.isForever}
        onChange={document.chooseDate}
        onForever={() => setForever(true)}
        hasPast
        pattern={DAY}
      />
      <AttachmentField {...bind('files')} onCheck={setRefused} maxMb={1} isDocument />
      <ModalSuccess
        opened={message.isShown}
        from={message.isOk ? undefined : 'register'}
        title={message.text}
        btnText="OK"
        onPress={() => {
          // A success leaves the screen; after a failure the form stays as filled in, ready for
          // another try.
          close();
          if (message.isOk) nav.goBack();
        }}
        onClose={() => {
          // Dismissing a success without the button keeps the seller here, so the form is emptied
          // for the next document.
          close();
          if (message.isOk) document.startOver();
        }}
      />
    </RegisterForm>
  );
}
