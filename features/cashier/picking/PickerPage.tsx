/*
 * Builds the page that the product lists share: a header with a search, the rows, and a bar for
 * the cart once it holds something. PickerPage splits the picker in two, giving the list to
 * ListPage and the search functions to PickerHeader. A text that has rested goes from the header
 * to the picker, whose keyword changes the query, and the new rows come back as list props. The
 * cart is read from the store, apart from that path.
 */
import { useState, type ComponentProps, type ReactElement } from 'react';
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { HeaderSearch } from '../../../components/headers/HeaderSearch';
import { ListPage } from '../../../components/page/ListPage';
import { useDelayedReport } from '../../../components/search/useDelayedReport';
import { useNav } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { IconArrowRightWhite } from '../../../foundation/icons/controls';
import { IconShoppingBagWhite } from '../../../foundation/icons/orders';
import { rupiah } from '../../../foundation/money';
import { boxed, makeStyles } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';
import { piecesIn, totalOf } from '../cart';
import { selectCart } from '../selectors';
import type { usePicker } from './usePicker';

type PickerPageProps = {
  picker: ReturnType<typeof usePicker>;
  /**
   * The action opens the favourites from the picker; the favourites screen leaves it out.
   */
  favorites: Pick<ComponentProps<typeof HeaderSearch>, 'Icon' | 'iconLabel' | 'action'>;
  renderCard: (product: ProductListItem) => ReactElement;
  empty: ReactElement;
};

/** Products to put into the cart, with their search. */
export function PickerPage({ picker, favorites, renderCard, empty }: PickerPageProps) {
  const { list, ...search } = picker;
  // Selecting a boolean instead of the cart spares the page a render at each change of quantity:
  // from 1 piece to 2 it stays true.
  const hasCart = useAppSelector((state) => selectCart(state).length > 0);
  return (
    <ListPage
      header={<PickerHeader {...favorites} {...search} />}
      footer={hasCart && <CartBar />}
      {...list}
      renderItem={({ item }) => renderCard(item)}
      empty={empty}
    />
  );
}

type PickerHeaderProps = PickerPageProps['favorites'] & Omit<PickerPageProps['picker'], 'list'>;

/**
 * Milliseconds without typing before the text is reported, so a word typed quickly costs one
 * request.
 */
const REST_MS = 800;
const SHORTEST = 3;

/** With a shorter text all products show. */
function PickerHeader({ find, onType, reload, ...favorites }: PickerHeaderProps) {
  const nav = useNav();
  // Closing the search merely empties this text. The keyword then becomes '' and the full list
  // returns through the delayed report.
  const [text, setText] = useState('');
  // "ko" gives '' and "kop" gives "kop", so cutting a searched text down to two letters ends the
  // search.
  const keyword = text.length >= SHORTEST ? text : '';
  // Typing goes to onType, which normally just sets the keyword. The search button calls find
  // instead, which asks again even for the same text.
  useDelayedReport(keyword, REST_MS, onType);
  return (
    <HeaderSearch
      {...favorites}
      nav={nav}
      title="Pilih Produk"
      placeholder="Cari nama produk"
      value={text}
      onChangeText={setText}
      searchProduct={() => find(keyword)}
      onBlur={() => text === '' && reload()}
      closeSearch={() => setText('')}
    />
  );
}

/** What is in the cart, and the way to its confirmation. */
function CartBar() {
  const nav = useNav();
  const styles = useStyles();
  // The bar subscribes to the whole cart itself, so a new quantity redraws it without the page.
  const cart = useAppSelector(selectCart);
  return (
    <Press style={styles.bar} onPress={() => nav.navigate('konfirmasi')}>
      <IconShoppingBagWhite />
      <Text style={[styles.text, styles.count]}>
        {`${cart.length} Produk (${piecesIn(cart)} item)`}
      </Text>
      <Text style={styles.text}>{rupiah(totalOf(cart))}</Text>
      <IconArrowRightWhite />
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { ...boxed, flex: 1, minHeight: 48, borderRadius: 8, backgroundColor: c.secondary },
  text: { ...text.bold14, color: c.textSecondary },
  count: { flex: 1 },
}));
