import { useState } from 'react';
import type { ColorValue } from 'react-native';
import { IconChevronDown } from '../../foundation/icons';
import { Field, requiredTag } from '../fields/Field';
import { FieldButton, type FieldButtonProps } from '../fields/FieldButton';
import { ModalInfoStatus } from './ModalInfoStatus';
import {
  ModalSortFilter,
  type ModalSortFilterProps,
  type SortFilterOption,
} from './ModalSortFilter';

type Sheet = Pick<ModalSortFilterProps, 'entries' | 'value' | 'type' | 'radioType' | 'infoStatus'>;

type InputSortFilterProps = Sheet &
  Pick<FieldButtonProps, 'isCompact'> & {
    /** Above the field, and the sheet's title. */
    label?: string;
    /** The sheet's title for a field without a label. */
    modalTitle?: string;
    /** Both together show the tag "Wajib". */
    required?: boolean;
    hasSymbol?: boolean;
    placeholder?: string;
    /** Of the text, whether or not something is chosen. */
    colorPlaceholder?: ColorValue;
    message?: string;
    /** Hears of every pick, also of the option that is chosen already. */
    onSortChange: (option: SortFilterOption) => void;
  };

/** The sheet is gone by then: what a pick loads doesn't make it stutter. */
const REPORT_MS = 250;

/** A field for one of a few options to sort or filter by. */
export function InputSortFilter(props: InputSortFilterProps) {
  const { label, value, message, entries, type, radioType, infoStatus } = props;
  const [isOpen, setOpen] = useState(false);
  const [isExplaining, setExplaining] = useState(false);
  const title = label ?? props.modalTitle;
  return (
    <Field label={label} tags={requiredTag(props.required, props.hasSymbol)} error={message}>
      <FieldButton
        label={title}
        text={value?.name}
        placeholder={props.placeholder}
        textColor={props.colorPlaceholder}
        lines={1}
        icon={<IconChevronDown width={16} height={16} />}
        onPress={() => setOpen(!isOpen)}
        hasError={Boolean(message)}
        isCompact={props.isCompact}
      />
      <ModalSortFilter
        {...{ title, entries, value, type, radioType, infoStatus }}
        visible={isOpen}
        onInfoStatus={() => setExplaining(true)}
        onClose={() => setOpen(false)}
        onChoosePress={(option) => {
          setOpen(false);
          setTimeout(() => props.onSortChange(option), REPORT_MS);
        }}
      />
      <ModalInfoStatus visible={isExplaining} onClose={() => setExplaining(false)} />
    </Field>
  );
}
