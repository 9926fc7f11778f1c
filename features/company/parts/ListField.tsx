/*
 * Draws a labelled dropdown for one choice out of a given list. Only the open state lives here;
 * the chosen item comes in as value and a new one goes out through onChange, so the caller has to
 * pass it back for it to show.
 */
import { useState, type ReactNode, type Ref } from 'react';
import type { HostInstance } from 'react-native';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { Field, type FieldTag } from '../../../components/fields/Field';
import { FormDropdown } from '../../../components/form';

type ListFieldProps = {
  /**
   * Goes to the Field, so its holder reaches the whole labelled block and not just the dropdown.
   */
  ref?: Ref<HostInstance>;
  title: string;
  tag: FieldTag;
  options?: ChooseItem[];
  /** Shown while nothing is chosen. */
  placeholder?: ReactNode;
  value: ChooseItem | null;
  onChange: (value: ChooseItem) => void;
  message?: string;
};

/** A choice from a short list that the app knows. */
export function ListField(props: ListFieldProps) {
  const { title } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <Field ref={props.ref} label={title} tags={[props.tag]} error={props.message}>
      <FormDropdown
        withoutSearch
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
