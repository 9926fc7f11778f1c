/*
 * Draws a labelled field around a dropdown whose options the parent hands over, so nothing is
 * loaded here. The chosen item stays with the parent: it comes in as `value` and a new choice goes
 * out through `onChange`. Only whether the list is open is kept here, and the dropdown changes
 * that itself through `setOpen`.
 */
import { useState, type ReactNode } from 'react';
import type { ChooseItem } from '../choices/ChooseItem';
import { FormDropdown } from '../choices/FormDropdown';
import { Field, type FieldProps, type FieldTag } from './Field';

type ListFieldProps = Pick<FieldProps, 'ref'> & {
  title: string;
  tag?: FieldTag;
  options?: readonly ChooseItem[];
  /** Among options too many to look through. */
  searches?: boolean;
  /** Shown while nothing is chosen. */
  placeholder?: ReactNode;
  value: ChooseItem | null;
  onChange: (value: ChooseItem) => void;
  message?: string;
};

/** A choice from a short list that the app knows. */
export function ListField({ ref, title, tag, searches = false, ...props }: ListFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Field ref={ref} label={title} tags={tag && [tag]} error={props.message}>
      <FormDropdown
        type="static"
        withoutSearch={!searches}
        placeholderSearch={`Cari ${title}`}
        titleModal={title}
        customFieldName={props.placeholder}
        data={props.options}
        open={isOpen}
        setOpen={setOpen}
        selItem={props.value}
        setSelItem={props.onChange}
      />
    </Field>
  );
}
