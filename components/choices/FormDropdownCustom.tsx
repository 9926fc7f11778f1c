import type { ChooseItem } from './ChooseItem';
import { DropdownBase, type DropdownProps } from './DropdownBase';

type FormDropdownCustomProps<Item extends ChooseItem> = DropdownProps<Item> & {
  /** The text that the parent made of the choice; with `multiple` the chosen options. */
  selItem?: string | readonly Item[] | null;
};

/** A dropdown field whose parent writes the shown text. */
export function FormDropdownCustom<Item extends ChooseItem>(props: FormDropdownCustomProps<Item>) {
  const { selItem, ...rest } = props;
  const isText = typeof selItem === 'string';
  return (
    <DropdownBase
      {...rest}
      text={isText ? selItem : ''}
      chips={isText ? [] : (selItem ?? [])}
      marked={isText ? undefined : selItem}
    />
  );
}
