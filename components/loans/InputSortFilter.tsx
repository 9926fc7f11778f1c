import { useState } from 'react';
import type { ColorValue } from 'react-native';
import { IconChevronDown } from '../../foundation/icons';
import { PickerField, type PickerProps } from '../fields/PickerField';
import { ModalInfoStatus } from './ModalInfoStatus';
import {
  ModalSortFilter,
  type ModalSortFilterProps,
  type SortFilterOption,
} from './ModalSortFilter';

type Sheet = Pick<ModalSortFilterProps, 'entries' | 'value' | 'type' | 'radioType' | 'infoStatus'>;

type InputSortFilterProps = Sheet &
  PickerProps & {
    /** The sheet's title for a field without a label. */
    modalTitle?: string;
    /** Of the text, whether or not something is chosen. */
    colorPlaceholder?: ColorValue;
    /** Called at every pick, also of the option that is chosen already. */
    onSortChange: (option: SortFilterOption) => void;
  };

/** The sheet is gone by then: what a pick loads doesn't make it stutter. */
const REPORT_MS = 250;

/** A field for one of a few options to sort or filter by. */
export function InputSortFilter(props: InputSortFilterProps) {
  const { value, entries, type, radioType, infoStatus } = props;
  const [isOpen, setOpen] = useState(false);
  const [isExplaining, setExplaining] = useState(false);
  const title = props.label ?? props.modalTitle;
  return (
    <PickerField
      {...props}
      name={title}
      text={value?.name}
      textColor={props.colorPlaceholder}
      lines={1}
      icon={<IconChevronDown width={16} height={16} />}
      onPress={() => setOpen(!isOpen)}
    >
      <ModalSortFilter
        {...{ title, entries, value, type, radioType, infoStatus }}
        visible={isOpen}
        onInfoStatus={() => setExplaining(true)}
        onClose={() => setOpen(false)}
        onChoosePress={(option) => {
          setOpen(false);
          setTimeout(() => props.onSortChange(option), REPORT_MS);
        }}
      >
        <ModalInfoStatus visible={isExplaining} onClose={() => setExplaining(false)} />
      </ModalSortFilter>
    </PickerField>
  );
}
