/*
 * Edits a year's balance sheet and lets it be saved only when the assets equal liabilities plus
 * equity. The fields start from the record in the route, or empty for a new one. Each render works
 * out from them whether the sums agree and whether there is anything new, and both decide if the
 * button can be used. The sums go out as numbers in a plain object, since no file is involved.
 */
import { useState } from 'react';
import { FormMain } from '../../../components/fields/FormMain';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { YearField } from '../../../components/register/YearField';
import { useEditedRecord } from '../../../components/register/useEditedRecord';
import { useSaving } from '../../../components/register/useSaving';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import type { BalanceSheet } from '../../../services/types/companyRecords';
import { balanceSheets } from './store';

/** The marketplace may give it as a text, or as null where there is none. */
const amount = (value: number | string | null | undefined, label: string, placeholder: string) => ({
  ...initialForm,
  value: value === undefined || value === null ? null : Number(value),
  label,
  placeholder,
});

/**
 * An amount that is not filled in is null, which differs from 0. Zero has to be allowed field by
 * field with `takesZero`; a stored text such as "5000" becomes the number 5000.
 */
const fieldsOf = (sheet: BalanceSheet = {}) => ({
  years: { ...initialForm, value: String(sheet.year ?? ''), label: 'Tahun' },
  activa: amount(sheet.asset, 'Aktiva (Asset)', 'Masukkan Aktiva'),
  // A company may owe nothing, or have sold nothing.
  passiva: {
    ...amount(sheet.liability, 'Passiva (Liability)', 'Masukkan Passiva'),
    takesZero: true,
  },
  equity: amount(sheet.equity, 'Ekuitas (Equity)', 'Masukkan Ekuitas'),
  omset: {
    ...amount(sheet.net_turnover, 'Omset bersih', 'Masukkan omset bersih'),
    takesZero: true,
  },
});

/** Adds a year's balance sheet, or changes the one that it is given. */
export function FormFinanceBalance({ route }: ScreenProps<'formBalance'>) {
  const stored = useEditedRecord(route.params);
  const { form, bind, change, isChanged } = useForm(fieldsOf(stored));
  const { years, activa, passiva, equity, omset } = form;
  // Needed because choosing the same year again leaves the form's values as they were, so
  // `isChanged` would not notice it.
  const [hasPickedYear, setPickedYear] = useState(false);
  const { save, isLoading } = useSaving({
    register: balanceSheets,
    list: 'neraca',
    route,
    id: stored?._id,
  });
  const pickYear = (year: string) => {
    setPickedYear(true);
    change('years', year);
  };
  // The balance is judged only once all three sums are there. Otherwise null would count as 0, and
  // assets of 500 would be called unbalanced before the rest is typed.
  const isWhole = [activa, passiva, equity].every(({ value }) => value !== null);
  // Assets of 500 agree with 300 and 200, but not with 300 and 100. The turnover plays no part.
  const isUnbalanced =
    isWhole && Number(activa.value) !== Number(passiva.value) + Number(equity.value);
  // Picking the stored year again counts, too.
  const hasNews = !stored || isChanged || hasPickedYear;
  const submit = () =>
    save({
      year: years.value,
      asset: Number(activa.value),
      liability: Number(passiva.value),
      equity: Number(equity.value),
      net_turnover: Number(omset.value),
    });
  // A mismatch is shown at the assets field alone, though any of the three sums may be the cause;
  // correcting one of the others clears it as well.
  return (
    <RegisterForm
      title={stored ? 'Ubah Neraca' : 'Tambah Neraca'}
      notice={hasNews}
      isLoading={isLoading}
      spins
      canSave={hasNews && !isUnbalanced && !isSubmitDisabled(form)}
      onSave={() => void submit()}
    >
      <YearField {...bind('years')} earliest={2000} onChange={pickYear} />
      <FormMain
        {...bind('activa')}
        types="currency"
        hasSymbol
        customValidationActiva={isUnbalanced}
      />
      <FormMain {...bind('passiva')} types="currency" hasSymbol />
      <FormMain {...bind('equity')} types="currency" hasSymbol />
      <FormMain {...bind('omset')} types="currency" hasSymbol />
    </RegisterForm>
  );
}
