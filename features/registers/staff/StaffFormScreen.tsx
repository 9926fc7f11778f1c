/*
 * A single form serves both adding and editing: whether a stored record comes out of the route's
 * params decides the title, the starting values and the id given to the saving hook. Input lives
 * in the form hook, while the verdict on the attached file is kept beside it. Saving passes
 * through three gates in turn: valid fields, an accepted file and, for a stored member, a real
 * change. After that the values go out as a list of named parts.
 */
import { useState } from 'react';
import { FormMain } from '../../../components/fields/FormMain';
import { AttachmentField } from '../../../components/register/AttachmentField';
import { RadioField } from '../../../components/register/RadioField';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { useEditedRecord } from '../../../components/register/useEditedRecord';
import { useSaving } from '../../../components/register/useSaving';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { selectIsSuspended } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { filePart } from '../../../foundation/files';
import { useForm } from '../../../foundation/form/useForm';
import type { Form } from '../../../platform/files/form';
import { staffFields } from './fields';
import { staff } from './store';
import { STAFF_TYPES } from './types';

/** Adds a member of the staff, or changes the one that it is given. */
export function FormCompanySdm({ route }: ScreenProps<'formCompanySdm'>) {
  const stored = useEditedRecord(route.params);
  const { form, bind, validate, isChanged } = useForm(staffFields(stored));
  const { name, type, field, experience, resume } = form;
  // The attachment field reports its refusal through `onCheck`, outside the form's own validation,
  // so `submit` has to ask for both.
  const [isFileRefused, setFileRefused] = useState(false);
  const { save, refuseUnchanged, isLoading } = useSaving<Form>({
    register: staff,
    list: 'companySdm',
    route,
    id: stored?._id,
  });

  const isSuspended = useAppSelector(selectIsSuspended);
  // A stored member starts as begun, so the notice shows at once. A new one starts without it, and
  // type 1 does not count as input below because it is the preset of an empty form.
  const [hasBegun, setBegun] = useState(stored !== undefined);
  // It stays when the seller takes the change back.
  if (!hasBegun && (name.value || field.value || experience.value || type.value !== 1)) {
    // State is set while rendering, which React allows for a component's own state. The
    // `!hasBegun` guard is what keeps it from looping.
    setBegun(true);
  }

  const submit = () => {
    if (!validate() || isFileRefused) return;
    if (stored && !isChanged) {
      refuseUnchanged();
      return;
    }
    // An empty or missing value gives no file, and the `resume` part is then left out instead of
    // being sent empty.
    const [file] = resume.value ?? [];
    void save([
      ['name', name.value],
      ['type', type.value],
      ['field', field.value],
      ['experience', experience.value],
      ...(file ? [['resume', filePart(file)] as const] : []),
    ]);
  };
  return (
    <RegisterForm
      title={stored ? 'Ubah SDM' : 'Tambah SDM'}
      notice={hasBegun || isSuspended}
      isLoading={isLoading}
      onSave={submit}
    >
      <FormMain {...bind('name')} hasSymbol />
      <RadioField {...bind('type')} options={STAFF_TYPES} isFitted />
      <FormMain {...bind('field')} hasSymbol />
      <FormMain {...bind('experience')} hasSymbol type="number-pad" hasUnit units="Tahun" />
      <AttachmentField
        {...bind('resume')}
        tooLarge="File terlalu besar, maksimum 5 MB."
        onCheck={setFileRefused}
      />
    </RegisterForm>
  );
}
