import { EmptyList } from '../../../components/list/EmptyList';
import { useNav } from '../../../core/navigation/navigation';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IconFavInActive } from '../../../foundation/icons/signs';
import type { ProductListItem } from '../../../services/types/product';
import { mostOf } from '../stock';
import { getListPilihProduct, setFavoriteProduct } from '../store/products';
import { PickerPage } from './PickerPage';
import { ProductCard, useCartEntry } from './ProductCard';
import { QuantityInput } from './QuantityInput';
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
  const { refresh } = picker;
  // Marks may have changed among the favourites.
  useOnReturn(refresh);
  return (
    <PickerPage
      picker={picker}
      favorites={{
        Icon: <IconFavInActive />,
        iconLabel: 'Produk favorit',
        action: () => nav.navigate('favorite'),
      }}
      renderCard={(product) => <CardPilihProduk item={product} onRefresh={refresh} />}
      empty={<EmptyList title="Data yang Anda cari tidak ditemukan" />}
    />
  );
}

type CardPilihProdukProps = { item: ProductListItem; onRefresh: () => void };

/** A product of the picker. */
function CardPilihProduk({ item, onRefresh }: CardPilihProdukProps) {
  const dispatch = useAppDispatch();
  const entry = useCartEntry(item);
  const most = mostOf(item);
  const turnMark = () => {
    void dispatch(setFavoriteProduct({ product_id: item._id ?? '' }));
    onRefresh();
  };
  return (
    <ProductCard product={item} entry={entry} isFull={entry.quantity >= most} onHeart={turnMark}>
      <QuantityInput quantity={entry.quantity} most={most} onChange={entry.change} />
    </ProductCard>
  );
}
