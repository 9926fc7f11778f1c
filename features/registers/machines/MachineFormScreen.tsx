/*
 * Shows one form for both adding and changing a machine. The record found in the route parameters
 * decides which it is: it fills the fields, sets the title and gives `useSaving` its id. On
 * saving, the texts of the fields are turned into the request body.
 */
import { FormMain } from '../../../components/fields/FormMain';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { YearField } from '../../../components/register/YearField';
import { useEditedRecord } from '../../../components/register/useEditedRecord';
import { useSaving } from '../../../components/register/useSaving';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { machines } from './store';

/** Adds a machine or tool, or changes the one that it is given. */
export function FormToolsAndMachinery({ route }: ScreenProps<'formTools'>) {
  const stored = useEditedRecord(route.params);
  // `String(stored?.amount ?? '')` keeps a new form empty instead of showing "undefined", while a
  // stored amount of 0 still shows as "0".
  const { form, bind } = useForm({
    toolName: {
      ...initialForm,
      value: stored?.machinery_name ?? '',
      label: 'Nama Mesin/Alat',
      field: 'Nama mesin/alat',
      placeholder: 'Masukkan Nama Mesin/Alat',
    },
    toolTotal: {
      ...initialForm,
      value: String(stored?.amount ?? ''),
      label: 'Jumlah',
      placeholder: 'Masukkan Jumlah Mesin/Alat',
    },
    year: {
      ...initialForm,
      value: String(stored?.production_year ?? ''),
      label: 'Tahun Pembuatan',
      placeholder: 'Masukan tahun pembuatan',
    },
  });
  const { save, isLoading } = useSaving({
    register: machines,
    list: 'tools',
    route,
    id: stored?._id,
  });
  // Nothing is validated here; `canSave` has to hold back an incomplete form. The amount becomes a
  // number and the year stays a text: "4" and "2019" go out as 4 and "2019".
  const submit = () =>
    save({
      machinery_name: form.toolName.value,
      amount: Number(form.toolTotal.value),
      production_year: form.year.value,
    });
  // The amount takes up to 30 characters, more than its check allows, so that a number that is too
  // long can be typed and gets its message.
  return (
    <RegisterForm
      title={stored ? 'Ubah Mesin & Peralatan' : 'Tambah Mesin & Peralatan'}
      isLoading={isLoading}
      spins
      canSave={!isSubmitDisabled(form)}
      onSave={() => void submit()}
    >
      <FormMain {...bind('toolName')} hasSymbol />
      <FormMain {...bind('toolTotal')} hasSymbol type="number-pad" maxLength={30} />
      <YearField {...bind('year')} earliest={1900} searches />
    </RegisterForm>
  );
}
