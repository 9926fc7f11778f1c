import { useState } from 'react';
import type { ChooseItem } from '../choices/ChooseItem';
import { FormDropdown } from '../choices/FormDropdown';
import { Field, type FieldProps } from './Field';
import { useLookup, type Lookup } from './useLookup';

type ItemOf<Value> = Value extends readonly (infer Item)[] ? Item : Value;

type LookupFieldProps<Value> = Pick<FieldProps, 'ref'> & {
  title: string;
  isOptional?: boolean;
  /** In the field until something is chosen, "Pilih" when left out. */
  placeholder?: string;
  /** "Cari" with the title when left out. */
  placeholderSearch?: string;
  lookup: Lookup<ItemOf<NonNullable<Value>>>;
  /** The chosen option; a list takes several. */
  value: Value;
  onChange: (value: NonNullable<Value>) => void;
  message?: string;
  /** Its list opens over a sheet. */
  nested?: boolean;
};

/** Adds an option to the chosen ones, or takes it away. */
function toggle(chosen: readonly ChooseItem[], item: ChooseItem) {
  const others = chosen.filter(({ value }) => value !== item.value);
  return others.length < chosen.length ? others : [...chosen, item];
}

/** A field for options of the marketplace: `<LookupField {...bind('area')} lookup={areaLookup} />`. */
export function LookupField<Value extends ChooseItem | readonly ChooseItem[] | null>({
  ref,
  title,
  isOptional = false,
  value,
  ...props
}: LookupFieldProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  const lookup = useLookup(props.lookup);
  const isList = Array.isArray(value);
  const choose = (item: ChooseItem) =>
    props.onChange((isList ? toggle(value, item) : item) as NonNullable<Value>);
  return (
    <Field ref={ref} label={title} tags={[isOptional ? 'Optional' : 'Wajib']} error={props.message}>
      <FormDropdown
        {...lookup}
        titleModal={title}
        customFieldName={props.placeholder}
        placeholderSearch={props.placeholderSearch ?? `Cari ${title}`}
        open={isOpen}
        setOpen={setOpen}
        multiple={isList}
        nested={props.nested}
        selItem={value}
        setSelItem={choose}
      />
    </Field>
  );
}
