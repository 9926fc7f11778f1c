import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ChooseItem } from './ChooseItem';
import { DropdownBase, type DropdownProps } from './DropdownBase';

type FormDropdownProps<Item extends ChooseItem> = DropdownProps<Item> & {
  /** The chosen option; with `multiple` the list of them. */
  selItem?: Item | readonly Item[] | null;
  /** Of the box, with a single choice and no grey background. */
  outerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** A field for one option of a list, or with `multiple` for several. */
export function FormDropdown<Item extends ChooseItem>(props: FormDropdownProps<Item>) {
  const { selItem, outerStyle, multiple = false, greyBackground = false, ...rest } = props;
  const isList = Array.isArray(selItem);
  const single = isList ? undefined : (selItem as Item | null | undefined);
  return (
    <DropdownBase
      {...rest}
      multiple={multiple}
      greyBackground={greyBackground}
      text={multiple ? '' : String(single?.label ?? '')}
      chips={multiple && isList ? (selItem as readonly Item[]) : []}
      marked={selItem}
      boxStyle={!multiple && !greyBackground && outerStyle}
    />
  );
}
