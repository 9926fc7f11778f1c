import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { IlustrationNoResult } from '../../foundation/illustrations';
import { makeStyles, normalize } from '../../foundation/theme';
import { ButtonDescription } from '../buttons/ButtonDescription';
import { SheetTitle } from '../sheets/SheetTitle';
import { WrapperModalSwipe, type WrapperModalSwipeProps } from '../sheets/WrapperModalSwipe';
import { isChosen, type ChooseItem } from './ChooseItem';

export type ModalChooseProps<Item extends ChooseItem> = Pick<
  WrapperModalSwipeProps,
  | 'visible'
  | 'height'
  | 'isLoading'
  | 'nested'
  | 'onBackdropPress'
  | 'onSwipeComplete'
  | 'onBackButtonPress'
  | 'onBottomReached'
> & {
  title?: string;
  data?: readonly Item[] | null;
  /** The chosen option; with `multiple` the list of them. */
  selItem?: ChooseItem | readonly ChooseItem[] | null;
  multiple?: boolean;
  semiBold?: boolean;
  /** Between the title and the options. */
  header?: ReactNode;
  withoutHeader?: boolean;
  /** A cross instead of "Tutup". */
  iconClose?: boolean;
  onClosePress?: () => void;
  onChoosePress?: (item: Item) => void;
};

/** The sheet with one row per option. */
export function ModalChoose<Item extends ChooseItem>(props: ModalChooseProps<Item>) {
  const { title, data, header, withoutHeader, iconClose, onClosePress, ...sheet } = props;
  const styles = useStyles();
  return (
    <WrapperModalSwipe
      {...sheet}
      hideFooter
      height={props.height || normalize(500, 'height')}
      label={title}
    >
      {!withoutHeader && <SheetTitle title={title} hasCross={iconClose} onClose={onClosePress} />}
      {header}
      {data?.length === 0 && !props.isLoading && (
        <View style={styles.empty}>
          <Image source={IlustrationNoResult} resizeMode="contain" style={styles.picture} />
          <Text style={styles.emptyText}>Data tidak ditemukan</Text>
        </View>
      )}
      <Options {...props} />
    </WrapperModalSwipe>
  );
}

/** Apart, so that a form doesn't build the rows of its closed sheets at every key. */
function Options<Item extends ChooseItem>(props: ModalChooseProps<Item>) {
  const { data, selItem, multiple = false, semiBold, onChoosePress } = props;
  const styles = useStyles();
  const list = Array.isArray(selItem) ? (selItem as readonly ChooseItem[]) : undefined;
  const single = list ? undefined : (selItem as ChooseItem | null | undefined);
  return (
    <View style={styles.rows}>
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

const useStyles = makeStyles((c, text) => ({
  rows: { paddingHorizontal: 16 },
  rule: { borderTopWidth: 1, borderColor: c.border },
  empty: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 200, height: 140 },
  emptyText: { ...text.regular14, textAlign: 'center' },
}));
