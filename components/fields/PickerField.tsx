import type { ReactNode } from 'react';
import { Field, type FieldProps } from './Field';
import { FieldButton, type FieldButtonProps } from './FieldButton';

/** What the parent of a picker says of its field. The label names the sheet, too. */
export type PickerProps = Pick<FieldProps, 'ref' | 'label'> &
  Pick<FieldButtonProps, 'placeholder' | 'isCompact'> & {
    /** Shows under the box, which becomes red. */
    message?: string;
    /** Both together show the tag "Wajib". */
    required?: boolean;
    hasSymbol?: boolean;
  };

type PickerFieldProps = PickerProps &
  Pick<FieldProps, 'tags'> &
  Omit<FieldButtonProps, 'label' | 'hasError' | 'hasButtons' | 'children'> & {
    /** What a screen reader calls it, the label when left out. */
    name?: string;
    /** Shown in the box in place of the text. */
    choice?: ReactNode;
    /** The sheet that the box opens. */
    children?: ReactNode;
  };

/** A field whose value is chosen in a sheet or on another page, which a press on its box opens. */
export function PickerField(props: PickerFieldProps) {
  const { ref, label, name = label, message, choice, children, ...rest } = props;
  const { required, hasSymbol, tags = required && hasSymbol ? ['Wajib'] : [], ...box } = rest;
  return (
    <Field ref={ref} label={label} tags={tags} error={message}>
      <FieldButton {...box} label={name} hasError={Boolean(message)}>
        {choice}
      </FieldButton>
      {children}
    </Field>
  );
}
