/*
 * Adds a shareholder or changes a stored one, known by its id only. `useShareholder` sets up the
 * fields and, given an id, loads the record into them; the component validates them and saves
 * through `useSaving`. A failed load raises a notice with a retry. The load has to succeed before
 * the form can tell an unchanged record from a changed one.
 */
import { useState } from 'react';
import { FormMain } from '../../../components/fields/FormMain';
import { useRetryNotice } from '../../../components/notices/useRetryNotice';
import { RadioField } from '../../../components/register/RadioField';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { useSaving } from '../../../components/register/useSaving';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { useOnOpen } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { firstFailing } from '../../../foundation/form/validationResult';
import { getShareHolder, shareholders } from './store';

const NAME = 'Nama Pemegang Saham';

/**
 * Zero means that nothing has been chosen yet, as the options count from 1; the test expects such
 * a field to be reported as required.
 */
const FIELDS = {
  name: {
    ...initialForm,
    label: NAME,
    field: 'Nama pengguna',
    placeholder: 'Masukkan nama pemegang saham',
    checksOnBlur: true,
    // Single spaces between words are allowed, so "Pemilik Uji" passes, while two spaces in a row,
    // a space at either end, or a digit fail.
    check: (name: string) =>
      firstFailing(
        [name.length < 2, `${NAME} minimum 2 karakter`],
        [name.length > 50, `${NAME} maksimum 50 karakter`],
        [
          !/^[a-z]+(\s[a-z]+)*$/i.test(name),
          `${NAME} hanya bisa diinputkan menggunakan spasi dan huruf`,
        ],
      ),
  },
  percentage: {
    ...initialForm,
    label: 'Persentase Kepemilikan',
    checksOnBlur: true,
    // Whole numbers from 1 to 100 pass. "150" fails both checks, so the limit comes first to give
    // the more telling message; "0", "07" and "12.5" fail the pattern only.
    check: (share: string) =>
      firstFailing(
        [Number(share) > 100, 'Persentase Kepemilikan maksimal 100 persen'],
        [!/^([1-9]\d?|100)$/.test(share), 'Persentase hanya dapat diinput angka'],
      ),
  },
  type: {
    ...initialForm,
    value: 0,
    label: 'Jenis Pemegang Saham',
    field: 'Jenis pemegang saham',
  },
  citizenship: {
    ...initialForm,
    value: 0,
    label: 'Pemegang Saham Lokal/Asing',
    field: 'Pemegang saham asing/lokal',
  },
};

const TYPES = [
  [1, 'Perseorangan'],
  [2, 'Badan Usaha'],
] as const;
const ORIGINS = [
  [1, 'Lokal'],
  [2, 'Asing'],
] as const;

/** Adds a shareholder, or changes the one whose id it is given. */
export function FormCompanyShareHolder({ route }: ScreenProps<'formCompanyShareHolder'>) {
  // Taken once: a push message may hand the open form another one.
  const [id] = useState(route.params?.action === 'edit' ? route.params.id : undefined);
  const { fields, hasLoaded } = useShareholder(id);
  const { form, bind, validate, isChanged } = fields;
  const { save, refuseUnchanged, isLoading } = useSaving({
    register: shareholders,
    list: 'companyShareHolder',
    route,
    id,
  });
  const submit = () => {
    if (!validate()) return;
    // Without a loaded record there is nothing to compare with, so a new shareholder skips this
    // check, and so does an edit whose load has failed.
    if (hasLoaded && !isChanged) {
      refuseUnchanged();
      return;
    }
    // Validation has passed, so the percentage is a plain whole number: "40" goes out as 40.
    void save({
      name: form.name.value,
      percentage: Number(form.percentage.value),
      type: form.type.value,
      citizenship: form.citizenship.value,
    });
  };
  return (
    <RegisterForm
      title={id ? 'Ubah Pemegang Saham' : 'Tambah Pemegang Saham'}
      notice
      isLoading={isLoading}
      blocks
      onSave={submit}
    >
      <FormMain {...bind('name')} hasSymbol />
      <FormMain {...bind('percentage')} hasSymbol type="number-pad" hasUnit units="%" />
      <RadioField {...bind('type')} options={TYPES} />
      <RadioField {...bind('citizenship')} options={ORIGINS} />
    </RegisterForm>
  );
}

/** The form, filled with the stored shareholder once that has loaded. */
function useShareholder(id?: string) {
  const dispatch = useAppDispatch();
  const fields = useForm(FIELDS);
  const [hasLoaded, setLoaded] = useState(false);
  const [failure, setFailure] = useState<string>();
  const load = async () => {
    if (!id) return;
    const outcome = await dispatch(getShareHolder(id));
    // An outdated outcome changes nothing: no reset, no notice and no filling of the fields.
    if (outcome.end === 'outdated') return;
    dispatch(shareholders.reset());
    // Success clears the failure, which takes the notice away.
    setFailure(outcome.ok ? undefined : outcome.message);
    if (!outcome.ok) return;
    // A reply without data, or with fields left out, falls back to the values of an empty form.
    const { name = '', percentage = '', type = 0, citizenship = 0 } = outcome.reply.data ?? {};
    // What the seller typed while the record was missing is kept: a typed "35" survives a later
    // load. `Number` turns a type of "1" into 1, which the radio options need to match.
    fields.fillUnchanged({
      name,
      percentage: String(percentage),
      type: Number(type),
      citizenship: Number(citizenship),
    });
    // Set only after a load that succeeded, since `submit` relies on it.
    setLoaded(true);
  };
  useOnOpen(() => void load());
  // An empty form would pass for what the marketplace holds.
  useRetryNotice([{ failure, retry: load }]);
  return { fields, hasLoaded };
}
