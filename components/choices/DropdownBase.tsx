import { useState, type ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import {
  IconChevronDown,
  IconChevronRight,
  IconChevronUp,
  IconCloseX,
} from '../../foundation/icons';
import { centred, makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { FieldButton } from '../fields/FieldButton';
import type { ChooseItem } from './ChooseItem';
import { ModalChoose, type ModalChooseProps } from './ModalChoose';

export type DropdownProps<Item extends ChooseItem> = Pick<
  ModalChooseProps<Item>,
  'data' | 'multiple' | 'isLoading' | 'height' | 'semiBold' | 'nested' | 'failure' | 'onRetry'
> & {
  /** The parent keeps whether the sheet is open; every request comes as the opposite of `open`. */
  open?: boolean;
  setOpen?: (open: boolean) => void;
  /**
   * Called with the pressed option, and with the record of a removed chip: with `multiple` the
   * parent adds or removes it.
   */
  setSelItem?: (item: Item) => void;
  titleModal?: string;
  placeholderSearch?: string;
  /** Searches on the server; without it the type "static" searches in `data`. */
  onSearch?: (text: string) => void;
  type?: 'default' | 'static' | (string & {});
  /** Called after the sheet was closed without a choice. */
  onReset?: () => void;
  onBottomReached?: () => void;
  withoutSearch?: boolean;
  whiteSearch?: boolean;
  /** Shown while nothing is chosen, "Pilih" when left out. */
  customFieldName?: ReactNode;
  rightIcon?: boolean;
  greyBackground?: boolean;
  /** Grey, and closed to presses. */
  disabled?: boolean;
  /** Written by callers, who render label and tag themselves. */
  title?: unknown;
  required?: unknown;
  hasSymbol?: unknown;
};

type BaseProps<Item extends ChooseItem> = DropdownProps<Item> & {
  /** The choice as the box shows it; with `multiple` the chips do. */
  text: string;
  chips: readonly Item[];
  marked?: ChooseItem | readonly ChooseItem[] | null;
  boxStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

const isNamed = (label: unknown, words: string) =>
  String(label ?? '')
    .toLowerCase()
    .includes(words.toLowerCase());

/** The box and the sheet of both dropdown fields. */
export function DropdownBase<Item extends ChooseItem>(props: BaseProps<Item>) {
  const { open = false, setOpen, setSelItem, multiple = false, chips, data, onSearch } = props;
  const { customFieldName = 'Pilih', labelStyle } = props;
  const styles = useStyles();
  const [filter, setFilter] = useState('');
  const toggle = () => setOpen?.(!open);
  const close = () => {
    toggle();
    props.onReset?.();
  };
  const search = (text: string) => {
    if (onSearch) onSearch(text);
    else if (props.type === 'static') setFilter(text);
  };
  const choose = (item: Item) => {
    setSelItem?.(item);
    if (!multiple) toggle();
    setFilter('');
  };
  const Caret = open ? IconChevronUp : props.rightIcon ? IconChevronRight : IconChevronDown;
  const hasElement = typeof customFieldName === 'object' && !props.text;
  return (
    <View>
      <FieldButton
        label={props.titleModal || (chips.length > 0 ? 'Pilih' : undefined)}
        hasButtons={chips.length > 0}
        text={props.text || chips.map(({ label }) => label).join(', ')}
        placeholder={hasElement ? undefined : String(customFieldName)}
        icon={<Caret width={20} height={20} />}
        onPress={toggle}
        disabled={props.disabled}
        textStyle={labelStyle}
        style={[
          props.greyBackground && styles.grey,
          props.boxStyle,
          props.disabled && styles.disabled,
        ]}
      >
        {chips.length > 0 ? (
          <Chips items={chips} onRemove={setSelItem} />
        ) : hasElement ? (
          customFieldName
        ) : undefined}
      </FieldButton>
      <ModalChoose
        {...props}
        visible={open}
        title={props.titleModal}
        data={filter ? data?.filter(({ label }) => isNamed(label, filter)) : data}
        selItem={props.marked}
        onClosePress={close}
        onBackButtonPress={close}
        onSwipeComplete={close}
        onChoosePress={choose}
        search={
          props.withoutSearch
            ? undefined
            : {
                isLoading: props.isLoading,
                bordered: props.whiteSearch,
                placeholder: props.placeholderSearch,
                onChangeText: search,
              }
        }
      />
    </View>
  );
}

type ChipsProps<Item> = { items: readonly Item[]; onRemove?: (item: Item) => void };

/** The chosen options, each with a cross that removes it. */
function Chips<Item extends ChooseItem>({ items, onRemove }: ChipsProps<Item>) {
  const styles = useStyles();
  return (
    <View style={styles.chips} pointerEvents="box-none">
      {items.map((item, index) => (
        <View key={index} style={styles.chip} pointerEvents="box-none">
          <View style={styles.name} pointerEvents="none">
            <Text style={styles.label}>{item.label}</Text>
          </View>
          <Press
            style={styles.cross}
            hitSlop={0}
            onPress={() => onRemove?.(item)}
            aria-label={`Hapus ${item.label}`}
          >
            <IconCloseX width={14} height={14} />
          </Press>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  grey: { backgroundColor: c.card },
  disabled: { backgroundColor: c.containerInactive },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, rowGap: 14 },
  chip: {
    ...row,
    flexShrink: 1,
    minHeight: 30,
    maxWidth: 320,
    paddingLeft: 10,
    borderRadius: 15,
    backgroundColor: c.border,
  },
  name: { flexShrink: 1, paddingVertical: 6 },
  label: text.regular12,
  // Higher than the chip, so that a finger finds it.
  cross: { ...centred, width: 36, height: 44, marginVertical: -7 },
}));
