/*
 * Composes the confirmation of a counter sale from cart, buyer, voucher and payment.
 * `useKonfirmasi` holds the sale and does the work; the page itself only remembers which voucher
 * dialog is open. The middle shows the cart, or the found buyers while one is looked up, and the
 * foot stays below it. Editing a line goes through `edits`, which opens the sheet and later feeds
 * the notice in the foot. Paying leaves from the foot, in cash after a question if a voucher is
 * applied.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { AppScrollView } from '../../../components/list/AppScrollView';
import { EmptyList } from '../../../components/list/EmptyList';
import { Page } from '../../../components/page/Page';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { ImageProdukEmpty } from '../../../foundation/images';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';
import { noop } from '../../../foundation/values';
import type { SelectedProduct } from '../../../services/types/offline';
import { lineTotalOf, nameOf, unitPriceOf } from '../cart';
import { priceText } from '../money';
import { ModalInputVoucher } from '../vouchers/ModalInputVoucher';
import { ModalVoucherUnAvailable } from '../vouchers/ModalVoucherUnAvailable';
import { Buyer, FoundBuyers } from './Buyer';
import { CartTotal, PaymentButtons, VoucherRow } from './Checkout';
import { EditNotice } from './EditNotice';
import { ModalUbahProduk } from './ModalUbahProduk';
import { useKonfirmasi } from './useKonfirmasi';

/** The last look at a counter sale before it is paid. */
export function Konfirmasi() {
  const styles = useStyles();
  // `payloadVoucher` is the checked result that lowers the total, while `voucher` is what the
  // input dialog starts from and what makes cash ask first.
  const { cart, total, edits, buyer, payloadVoucher, voucher, isBusy, ...sale } = useKonfirmasi();
  // One value for both dialogs, so they can't be open together.
  const [open, setOpen] = useState<'voucher' | 'cashWithVoucher'>();
  const close = () => setOpen(undefined);
  // The page doesn't scroll itself because the list inside does, and needs to see its own end to
  // fetch further buyers; over the cart that end does nothing. Both halves ignore touches while
  // the sale is stored, so neither cart nor buyer can differ from what was sent. The edit sheet is
  // mounted anew for each opening, as it reads the line's quantity only when it mounts.
  return (
    <>
      <Page
        white
        title="Konfirmasi Pesanan"
        onBack={sale.goBack}
        scrolls={false}
        footer={
          // What is being stored no longer changes.
          <View style={styles.footer} pointerEvents={isBusy ? 'none' : 'auto'}>
            <EditNotice edits={edits} />
            {!buyer.isFinding && <CartTotal total={total} promo={payloadVoucher} />}
            <Buyer buyer={buyer} />
            {buyer.hasVouchers && (
              <VoucherRow promo={payloadVoucher} onPress={() => setOpen('voucher')} />
            )}
            <PaymentButtons
              isBusy={isBusy}
              disabled={buyer.isTooShort || cart.length === 0}
              onQris={sale.payByQris}
              onCash={voucher ? () => setOpen('cashWithVoucher') : sale.payInCash}
            />
          </View>
        }
      >
        <AppScrollView
          bottomPadding={16}
          onReachEnd={buyer.isFinding ? buyer.findMore : noop}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.content} pointerEvents={isBusy ? 'none' : 'auto'}>
            {buyer.isFinding ? (
              <FoundBuyers buyer={buyer} />
            ) : (
              <Cart cart={cart} onEdit={edits.open} />
            )}
          </View>
        </AppScrollView>
      </Page>
      <WhileOpen visible={edits.isChange}>
        {edits.data && (
          <ModalUbahProduk
            visible={edits.isChange}
            data={edits.data}
            onClose={edits.close}
            onSimpan={edits.onSimpan}
            onDelete={edits.onDelete}
          />
        )}
      </WhileOpen>
      {buyer.hasVouchers && (
        <ModalInputVoucher
          visible={open === 'voucher'}
          voucher={voucher}
          payload={sale.payload}
          onClose={close}
          onSimpanVoucher={(result) => {
            // The result is kept first, so the new total is there when the dialog goes.
            sale.setPayloadVoucher(result);
            close();
          }}
        />
      )}
      <ModalVoucherUnAvailable
        visible={open === 'cashWithVoucher'}
        onClose={close}
        onLanjut={() => {
          // The question is closed before the payment starts, so it doesn't stay open on this
          // page.
          close();
          sale.payInCash();
        }}
      />
    </>
  );
}

type CartProps = {
  cart: readonly SelectedProduct[];
  onEdit: (entry: SelectedProduct) => void;
};

/**
 * An entry is known by its product id, so a product may have one line only. The titles stay above
 * the empty picture too.
 */
function Cart({ cart, onEdit }: CartProps) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.titles}>
        <Text style={styles.title}>Produk</Text>
        <Text style={styles.title}>Harga</Text>
      </View>
      {cart.map((entry) => (
        <CartLine key={entry.product_id} entry={entry} onEdit={onEdit} />
      ))}
      {cart.length === 0 && (
        <EmptyList picture={ImageProdukEmpty} title="Belum ada produk di pesanan ini" />
      )}
    </>
  );
}

type CartLineProps = { entry: SelectedProduct; onEdit: (entry: SelectedProduct) => void };

/**
 * Shows the line total beside the name and the price of one piece below it. The total is the
 * rounded amount that the sum in the foot is made of, so the lines add up to it.
 */
function CartLine({ entry, onEdit }: CartLineProps) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.quantity}>{`${entry.quantity}x`}</Text>
      <View style={styles.product}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {nameOf(entry)}
          </Text>
          <Text style={styles.total}>{priceText(lineTotalOf(entry))}</Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.price}>{priceText(unitPriceOf(entry))}</Text>
          <ButtonText title="Ubah" onPress={() => onEdit(entry)} />
        </View>
      </View>
    </View>
  );
}

/**
 * The name takes the remaining width on one line, which keeps totals aligned at the right edge.
 * The quantity has a least width so that names start at the same place for "1x" and "12x".
 */
const useStyles = makeStyles((c, text) => ({
  footer: { flex: 1, gap: 12 },
  content: { padding: 16, paddingBottom: 0 },
  titles: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: 8,
    ...lineBelow(c),
  },
  title: { ...text.semiBold12, color: c.textAshen },
  line: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    ...lineBelow(c),
  },
  quantity: { ...text.bold14, minWidth: 28 },
  product: { flex: 1, gap: 8 },
  name: { ...text.regular14, flex: 1 },
  row: { ...row, gap: 16 },
  price: { ...text.regular12, color: c.textAshen },
  total: text.bold14,
}));
