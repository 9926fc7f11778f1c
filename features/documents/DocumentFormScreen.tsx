import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { AttachmentField } from '../../components/register/AttachmentField';
import { RegisterForm } from '../../components/register/RegisterForm';
import type { ScreenProps } from '../../core/navigation/navigation';
import { ValidityField } from './ValidityField';
import { documentRules } from './documentRules';
import { useDocumentForm } from './useDocumentForm';

const WANTS_NPWP =
  'Anda diwajibkan melengkapi NPWP sebagai kelengkapan administrasi untuk mempermudah urusan perpajakan dan pendistribusian dana. Silakan cantumkan NPWP Perusahaan jika Anda terdaftar sebagai PT/CV atau NPWP Pribadi jika Anda terdaftar sebagai Perorangan/Lainnya.';

/**
 * Gives or changes one legality document. As a gate it asks for the tax number that the seller lacks
 * and offers no way back.
 */
export function DocumentForm({ route }: ScreenProps<'documentForm'>) {
  const form = useDocumentForm(route);
  const { document, bind, isGate } = form;
  const { isDigits, saved } = documentRules(document.type);
  return (
    <RegisterForm
      title={`Ubah Dokumen ${document.name}`}
      hasBack={!isGate}
      notice={isGate ? WANTS_NPWP : true}
      isLoading={form.isLoading}
      blocks
      canSave={form.canSave}
      onSave={form.submit}
    >
      <FormMain
        {...bind('doc_number')}
        type={isDigits ? 'number-pad' : undefined}
        hasSymbol
        returnKeyType="done"
      />
      <ValidityField
        {...bind('until')}
        isForever={form.isForever}
        onChange={form.setUntil}
        onForever={documentRules(document.kind).canBeForever ? form.setForever : undefined}
      />
      <AttachmentField {...bind('attachment')} message="" onCheck={form.setRefused} />
      <ModalSuccess
        opened={form.isSaved}
        title="Berhasil"
        desc={saved}
        btnText="Ok"
        onPress={form.leave}
        onClose={form.leave}
      />
    </RegisterForm>
  );
}
