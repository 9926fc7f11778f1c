import type { ReactNode } from 'react';
import { View } from 'react-native';
import { lineAbove, makeStyles, normalize } from '../../foundation/theme';
import { ButtonDescription } from '../buttons/ButtonDescription';
import { EmptyList } from '../list/EmptyList';
import { WithoutRows } from '../list/WithoutRows';
import { Sheet, type SheetProps } from '../sheets/Sheet';
import { callerGestures, type CallerGestures } from '../sheets/callerGestures';
import { isChosen, type ChooseItem } from './ChooseItem';

export type ModalChooseProps<Item extends ChooseItem> = Pick<
  SheetProps,
  'visible' | 'title' | 'height' | 'isLoading' | 'nested' | 'search'
> &
  CallerGestures & {
    data?: readonly Item[] | null;
    /** The chosen option; with `multiple` the list of them. */
    selItem?: ChooseItem | readonly ChooseItem[] | null;
    multiple?: boolean;
    semiBold?: boolean;
    /** Stays between the title and the options. */
    header?: ReactNode;
    withoutHeader?: boolean;
    onClosePress?: () => void;
    onChoosePress?: (item: Item) => void;
    onBottomReached?: () => void;
    /** Why there are no options; `onRetry` loads them again. */
    failure?: string;
    onRetry?: () => void;
    /** Written by callers; it changes nothing. */
    iconClose?: boolean;
  };

/** The sheet with one row per option. Its gestures do only what the caller gives for each. */
export function ModalChoose<Item extends ChooseItem>(props: ModalChooseProps<Item>) {
  const { title, data, withoutHeader = false, isLoading, failure, onRetry } = props;
  return (
    <Sheet
      {...props}
      title={withoutHeader ? undefined : title}
      label={title}
      onClose={withoutHeader ? undefined : () => props.onClosePress?.()}
      {...callerGestures(props)}
      height={props.height || normalize(500, 'height')}
      onEndReached={props.onBottomReached}
    >
      {data?.length === 0 && !isLoading && (
        <WithoutRows
          isLoading={false}
          failure={failure}
          onRetry={onRetry}
          empty={<EmptyList title="Data tidak ditemukan" />}
        />
      )}
      <Options {...props} />
    </Sheet>
  );
}

/** Apart, so that a form doesn't build the rows of its closed sheets at every key. */
function Options<Item extends ChooseItem>(props: ModalChooseProps<Item>) {
  const { data, selItem, multiple = false, semiBold, onChoosePress } = props;
  const styles = useStyles();
  const list = Array.isArray(selItem) ? (selItem as readonly ChooseItem[]) : undefined;
  const single = list ? undefined : (selItem as ChooseItem | null | undefined);
  return (
    <View>
      {data?.map((item, index) => (
        <View key={index} style={index > 0 && styles.rule}>
          <ButtonDescription
            title={String(item.label ?? '')}
            description={item.desc ?? undefined}
            value={item.value as string | number | undefined}
            multiple={multiple}
            semiBold={semiBold}
            selectedItem={list ?? isChosen(item, single)}
            onPress={() => onChoosePress?.(item)}
          />
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  rule: lineAbove(c),
}));
