import { useStateFrom } from '../../../components/base/useStateFrom';
import { PlainInput } from '../../../components/fields/PlainInput';
import { EmptyList } from '../../../components/list/EmptyList';
import { useDelayedReport } from '../../../components/search/useDelayedReport';
import { useNav } from '../../../core/navigation/navigation';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IconFavInActive } from '../../../foundation/icons/signs';
import { withoutThousandsDots } from '../../../foundation/numbers';
import { makeStyles } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';
import { mostOf } from '../stock';
import { getListPilihProduct, setFavoriteProduct } from '../store/products';
import { PickerPage } from './PickerPage';
import { ProductCard, useCartEntry } from './ProductCard';
import { usePicker } from './usePicker';

/** The seller's products, to be put into the cart of a sale. */
export function PilihProduk() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const picker = usePicker({
    rows: useAppSelector((state) => state.vornaKasir.listPilihProduk),
    paginator: useAppSelector((state) => state.vornaKasir.paginatorPilihProduk),
    load: (query, type) => dispatch(getListPilihProduct({ ...query, is_vorna_kasir: true }, type)),
  });
  const { reload } = picker;
  // Marks may have changed among the favourites.
  useOnReturn(reload);
  return (
    <PickerPage
      picker={picker}
      favorites={{
        Icon: <IconFavInActive />,
        iconLabel: 'Produk favorit',
        action: () => nav.navigate('favorite'),
      }}
      renderCard={(product) => <CardPilihProduk item={product} onChange={reload} />}
      empty={<EmptyList title="Data yang Anda cari tidak ditemukan" />}
    />
  );
}

type CardPilihProdukProps = { item: ProductListItem; onChange: () => void };

/** A product of the picker. */
function CardPilihProduk({ item, onChange }: CardPilihProdukProps) {
  const dispatch = useAppDispatch();
  const entry = useCartEntry(item);
  const most = mostOf(item);
  const turnMark = async () => {
    await dispatch(setFavoriteProduct({ product_id: item._id ?? '' }));
    // Sooner it might bring the old mark back.
    onChange();
  };
  return (
    <ProductCard
      product={item}
      entry={entry}
      isFull={entry.quantity >= most}
      onHeart={() => void turnMark()}
    >
      <QuantityInput quantity={entry.quantity} most={most} onChange={entry.change} />
    </ProductCard>
  );
}

type QuantityInputProps = { quantity: number; most: number; onChange: (quantity: number) => void };

const REST_MS = 150;

/** Whatever isn't a number of pieces counts as one. */
const piecesIn = (text: string) =>
  Math.max(1, Number.parseInt(withoutThousandsDots(text), 10) || 1);

/** Types a quantity into the cart, no more than there is. An emptied field waits for its number. */
function QuantityInput({ quantity, most, onChange }: QuantityInputProps) {
  const styles = useStyles();
  const [text, setText] = useStateFrom(String(quantity));
  const put = (typed: string) => {
    if (typed === String(quantity)) return;
    const pieces = Math.min(piecesIn(typed), most);
    setText(String(pieces));
    if (pieces !== quantity) onChange(pieces);
  };
  // What + and - have put there isn't reported: late, it would undo the next press.
  const isTyped = text !== '' && text !== String(quantity);
  useDelayedReport(text, isTyped ? REST_MS : undefined, put);
  return (
    <PlainInput
      value={text}
      onChangeText={(typed) => setText(typed && String(piecesIn(typed)))}
      onBlur={() => put(text)}
      keyboardType="number-pad"
      selectTextOnFocus
      aria-label="Jumlah"
      style={styles.input}
    />
  );
}

const useStyles = makeStyles((_, text) => ({
  input: {
    ...text.bold14,
    width: 44,
    height: 42,
    paddingVertical: 0,
    textAlign: 'center',
  },
}));
