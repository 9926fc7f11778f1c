/*
 * Asks before a product is deleted, deletes it and tells the list what became of it. The dialog is
 * open exactly while `product` is set, so the parent closes it by clearing that in `onClose`. On
 * success `onChange` is called with the id at once, and again without it from the callback given
 * to the notice.
 */
import { DeletionQuestion } from '../../../components/dialogs/DeletionQuestion';
import { useAppDispatch } from '../../../core/state/appState';
import { isGone, tellFailure } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { showClosable } from '../../../foundation/notices';
import { PRODUCT } from '../../../services/product';
import type { ProductListItem } from '../../../services/types/product';
import { prodDelete } from '../actions';

type DeleteProductProps = {
  /** The product in question; none while nobody asks. */
  product: ProductListItem | undefined;
  onClose: () => void;
  /** The products are to be loaded again. This one is known to be gone. */
  onChange: (gone?: string) => void;
};

/** Asks whether a product is to go. */
export function DeleteProduct({ product, onClose, onChange }: DeleteProductProps) {
  const dispatch = useAppDispatch();
  const { isBusy, change } = useChange();

  const remove = async () => {
    const { _id, name = '' } = product ?? {};
    const outcome = await change({
      about: `delete product ${_id}`,
      name: `"${name}"`,
      done: 'dihapus',
      where: 'Periksa "Daftar Produk"',
      send: () => dispatch(prodDelete(_id)),
      // Asks for the product's detail to find out whether it is gone.
      isDone: () => isGone(ask(() => PRODUCT.getDetail(_id), lacksSuccess)),
    });
    // Leaves the dialog open and the list alone.
    if (outcome.end === 'outdated') return;
    onClose();
    // Without an id the list still loads again, but no row is marked as gone.
    onChange(outcome.ok ? _id : undefined);
    tellFailure(outcome);
    // A failure has been told above; the success notice is only for a seller who is still here.
    if (!outcome.ok || outcome.isAway) return;
    showClosable('Produk berhasil dihapus', () => onChange());
  };
  return (
    <DeletionQuestion
      opened={product !== undefined}
      setOpened={onClose}
      title="Hapus Produk"
      desc="Apakah yakin akan menghapus produk ini?"
      onPress={() => void remove()}
      disabledButton={isBusy}
    />
  );
}
