import type { FieldProps } from '../fields/Field';
import { ListField } from '../fields/ListField';

type YearFieldProps = Pick<FieldProps, 'ref' | 'label'> & {
  placeholder?: string;
  /** The last of the list, which begins with the present year. */
  earliest: number;
  searches?: boolean;
  /** A stored year counts even if the list lacks it. */
  value: string;
  message?: string;
  /** Called for the same year, too. */
  onChange: (year: string) => void;
};

function yearsSince(earliest: number) {
  const latest = new Date().getFullYear();
  const count = Math.max(0, latest - earliest + 1);
  return Array.from({ length: count }, (_, index) => {
    const year = String(latest - index);
    return { label: year, value: year };
  });
}

/** The year that a record is about: `<YearField {...bind('year')} earliest={2000} />`. */
export function YearField({ ref, label = '', value, onChange, ...field }: YearFieldProps) {
  return (
    <ListField
      ref={ref}
      title={label}
      tag="Wajib"
      placeholder={field.placeholder || undefined}
      searches={field.searches}
      message={field.message}
      options={yearsSince(field.earliest)}
      value={value ? { label: value, value } : null}
      onChange={(year) => onChange(String(year.value))}
    />
  );
}
