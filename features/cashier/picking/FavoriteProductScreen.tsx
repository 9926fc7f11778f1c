import { EmptyList } from '../../../components/list/EmptyList';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IconFavActive } from '../../../foundation/icons/signs';
import { ImageProdukEmpty } from '../../../foundation/images';
import { getListFavoriteProduct } from '../store/products';
import { CardProduct } from './CardProduct';
import { PickerPage } from './PickerPage';
import { usePicker } from './usePicker';

/** The products that the seller has marked: what is sold every day. */
export function FavoriteProduct() {
  const dispatch = useAppDispatch();
  const picker = usePicker({
    rows: useAppSelector((state) => state.vornaKasir.productFavorite),
    paginator: useAppSelector((state) => state.vornaKasir.paginatorFavProduk),
    load: (query, type) => dispatch(getListFavoriteProduct(query, type)),
  });
  return (
    <PickerPage
      picker={picker}
      favorites={{ Icon: <IconFavActive />, iconLabel: 'Produk favorit' }}
      renderCard={(product) => <CardProduct data={product} />}
      empty={<EmptyList picture={ImageProdukEmpty} title="Belum ada produk favorit" />}
    />
  );
}
