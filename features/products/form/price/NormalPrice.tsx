/*
 * Renders the single price of a product with its optional earlier price, the seller's estimated
 * income and, for some sellers, the VAT choice. Typed prices go to `pricing`, the earlier price is
 * bound to the separate price form, and the switches report to the caller's setters. The price
 * read back from `pricing` feeds both the discount preview and the estimate, so they follow the
 * typing.
 */
import { Text, View } from 'react-native';
import { Checkbox } from '../../../../components/choices/Checkbox';
import { ToggleMain } from '../../../../components/choices/ToggleMain';
import { FormMain } from '../../../../components/fields/FormMain';
import { useFeatureFlag } from '../../../../core/flags/remoteFlags';
import { calculateEstimationPriceProduct, setCurrency } from '../../../../foundation/money';
import { makeStyles, row } from '../../../../foundation/theme';
import type { Price } from '../../pricing/pricing';
import type { ProductType } from '../../types';
import { nounOf } from '../opening';
import { Notice } from '../sections/Notice';
import type { ProductFields } from '../useProductFields';
import { DiscountPreview } from './DiscountPreview';
import { FeeNotice } from './FeeNotice';
import { RUPIAH } from './FormCard';

export type PriceProps = Pick<ProductFields['price'], 'bind' | 'form'> & {
  /** The prices themselves, in every type of price. */
  pricing: ProductFields['pricing'];
  /** An earlier price shows, struck through. */
  value: boolean;
  /**
   * Gets the wanted state, not a toggle event: the switch below passes `!value`.
   */
  setValue: (value: boolean) => void;
  type: ProductType;
  /** The seller charges VAT; `charge` is whether it comes on top of this price. */
  pkpStatus: boolean;
  charge: boolean;
  setCharge: (charge: boolean) => void;
  jasaActive: boolean;
};

/** One price for everybody, with or without an earlier one. */
export function NormalPrice(props: PriceProps) {
  const { form, bind, pricing, value, setValue, type, pkpStatus, jasaActive } = props;
  const styles = useStyles();
  // This is the price after any discount. The earlier price only serves the preview and has no
  // part in the estimate.
  const { unit_price_normal: price } = pricing.form;
  // Both conditions are needed. The label then names a service price without VAT, in place of the
  // one made from `parts`, and the VAT choice is left out even when `pkpStatus` is true.
  const isNewService = jasaActive && type.service.checked;
  const placeholder = `Harga ${nounOf(type)}`;
  // Parts that don't apply are false and are filtered out before joining. With both conditions
  // true the label is "Harga Satuan Sebelum PPN (Setelah Diskon)", with neither it is just "Harga
  // Satuan".
  const parts = ['Harga Satuan', pkpStatus && 'Sebelum PPN', value && '(Setelah Diskon)'];
  return (
    <>
      <FormMain
        {...price}
        {...RUPIAH}
        label={isNewService ? 'Harga Jasa Diluar PPN' : parts.filter(Boolean).join(' ')}
        hasSymbol
        placeholder={placeholder}
        onChangeText={(typed: number | null) =>
          pricing.func.onChangeFormEstimated(typed, 'unit_price_normal')
        }
      />
      <View style={styles.row}>
        <Text style={styles.text}>Tampilkan Harga Diskon</Text>
        <ToggleMain
          label="Tampilkan Harga Diskon"
          active={value}
          onToggleChange={() => setValue(!value)}
        />
      </View>
      {value && (
        <>
          <FormMain
            {...bind('beforeDiscountPrice')}
            {...RUPIAH}
            label="Harga Sebelum Diskon"
            hasSymbol
            placeholder={placeholder}
          />
          <DiscountPreview price={price.value} before={form.beforeDiscountPrice.value} />
        </>
      )}
      <Estimate price={price.value} />
      {pkpStatus && !isNewService && <VatChoice {...props} />}
    </>
  );
}

/** What the seller gets of one piece, once the marketplace has taken its fee. */
function Estimate({ price }: { price: Price }) {
  const styles = useStyles();
  // One flag steers the calculation, the words in brackets and the notice below. They must change
  // together, or the text would describe another fee than the amount shows.
  const isNewFee = useFeatureFlag('is_use_estimated_value');
  // Less than a hundred rupiah is no price yet.
  const income = Number(price) >= 100 ? calculateEstimationPriceProduct(price, isNewFee) : 0;
  // A price of 99, null or text that is no number gives 0 here, and 0 is shown as "-" rather than
  // as an amount. From 100 on the calculated income is shown.
  return (
    <>
      <View style={styles.estimate}>
        <Text style={styles.small}>
          {`Estimasi pendapatan (setelah dipotong biaya transaksi penjual${isNewFee ? ' dan diluar pajak transaksi yang berlaku' : ''})\u00A0:`}
        </Text>
        <Text style={styles.text}>
          Satuan<Text style={styles.bold}>{` :  Rp ${income ? setCurrency(income) : '-'}`}</Text>
        </Text>
      </View>
      <FeeNotice
        isNewFee={isNewFee}
        before="Mulai 10 Mei 2023,terdapat penambahan biaya transaksi"
        end="."
      />
    </>
  );
}

/** The section states the tax and computes none. */
function VatChoice({ charge, setCharge }: PriceProps) {
  // It takes all the props of the price but reads only the two for the tax. The tick is the
  // caller's `charge`, so it changes only when the caller stores what `setCharge` gets.
  const styles = useStyles();
  return (
    <>
      <Checkbox
        value={charge}
        onChangeValue={setCharge}
        name="Barang/Jasa Dikenakan PPN"
        label={
          <View style={{ gap: 4 }}>
            <Text style={styles.strong}>Barang/Jasa Dikenakan PPN</Text>
            <Text style={styles.small}>
              Harga Barang/ Jasa Dikenakan PPN akan dikenakan PPN (+11%) ketika pembeli melakukan
              transaksi.
            </Text>
          </View>
        }
      />
      <Notice withoutIcon>
        Pastikan pemilihan pengenaan PPN pada barang/jasa Anda sesuai dengan peraturan perundangan
        yang berlaku.
      </Notice>
    </>
  );
}

/**
 * `bold` sets only the font family, because it is for text nested in another Text, which passes
 * its size and colour on.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, justifyContent: 'space-between' },
  text: text.regular14,
  strong: text.bold14,
  bold: { fontFamily: text.bold14.fontFamily },
  small: { ...text.regular12, lineHeight: 18 },
  estimate: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: c.cardTitle },
}));
