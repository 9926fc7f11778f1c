/*
 * Takes the weight and the three sizes of a parcel, shows the volume weight they amount to, and
 * lets the seller take over the shipping cost. The fields are bound to the shipment form, while
 * the unit and the free shipping are changed through callbacks. The volume weight is worked out on
 * each render and compared with the real weight, to tell the seller when it will set the cost.
 */
import { Text, View } from 'react-native';
import { Checkbox } from '../../../../components/choices/Checkbox';
import { Field } from '../../../../components/fields/Field';
import { FormMain } from '../../../../components/fields/FormMain';
import { withoutThousandsDots } from '../../../../foundation/numbers';
import { getLabelWeight } from '../../../../foundation/text';
import { makeStyles } from '../../../../foundation/theme';
import { HEAVIEST, volumeWeight } from '../fields';
import type { ProductFields } from '../useProductFields';
import { Notice } from './Notice';
import { Section } from './Section';

type ShipmentProps = Pick<ProductFields['shipment'], 'form' | 'bind'> & {
  /**
   * Needed beside `bind` because the typed weight is tidied before it is stored.
   */
  setForm: ProductFields['shipment']['change'];
  /** Opens the sheet of weight units. The chosen one is `form.weightUnit`. */
  clickUnit: () => void;
  shipFee: boolean;
  setShipFee: (shipFee: boolean) => void;
};

/**
 * The keys are names of form fields; `as const` keeps them literal, so that `bind(key)` and
 * `form[key]` accept them.
 */
const SIZES = [
  { key: 'productLength', name: 'Panjang' },
  { key: 'productWidth', name: 'Lebar' },
  { key: 'productHeight', name: 'Tinggi' },
] as const;

/** What couriers need to know of the parcel, and who pays them. */
export function SectionShipment(props: ShipmentProps) {
  const { form, bind, setForm, clickUnit, shipFee, setShipFee } = props;
  const styles = useStyles();
  const { productWeight, weightUnit } = form;
  // In kilograms, to compare with the volume weight: 500 with 'gram' gives 0.5, and 2 with another
  // unit stays 2. An empty weight counts as 0, so any volume above zero then brings up the notice.
  const weight = Number(productWeight.value) / (weightUnit.value === 'gram' ? 1000 : 1);
  // A size that is no number has a message of its own.
  const volume = volumeWeight(form) || 0;
  // The limit is the one that `missingParcel` uses for saving, and a volume of exactly `HEAVIEST`
  // passes. The message goes under all three sizes, as none of them alone is to blame, but a
  // size's own message comes before it.
  const message = volume > HEAVIEST ? 'Berat Volume Produk maksimal 1.000 kg' : '';
  // In the weight field `onChangeText` must follow the spread of `bind` to take the place of a
  // bound handler. It removes leading zeros, so "007" is stored as "7" and a lone "0" as empty.
  return (
    <Section title="Pengiriman">
      <FormMain
        {...bind('productWeight')}
        onChangeText={(text) =>
          setForm('productWeight', withoutThousandsDots(text.replace(/^0+/, '')))
        }
        label="Berat Produk"
        hasSymbol
        description="Perhatikan dengan baik berat produk agar tidak terjadi selisih data dengan pihak kurir."
        placeholder="Berat Produk"
        type="numeric"
        maxLength={50}
        hasUnit
        changeUnit
        units={getLabelWeight(weightUnit.value)}
        openUnit={clickUnit}
      />
      <Field
        label="Dimensi"
        tags={['Wajib']}
        description="Masukkan ukuran produk setelah dikemas untuk menghitung berat volume."
      >
        <View style={styles.sizes}>
          {SIZES.map(({ key, name }) => (
            <View key={key} style={styles.size}>
              <FormMain
                {...bind(key)}
                message={form[key].message || message}
                placeholder={name}
                type="numeric"
                maxLength={50}
                hasUnit
                units="cm"
              />
            </View>
          ))}
        </View>
      </Field>
      <Text style={styles.tag}>{`Berat Volume: ${volume.toFixed(2)} kg`}</Text>
      {volume > weight && (
        <Notice>
          {`Ongkir akan dihitung menggunakan Berat Volume ${volume.toFixed(2)} kg karena nilainya lebih besar dari Berat Aktual.`}
        </Notice>
      )}
      <Field label="Ongkos Kirim">
        <Checkbox value={shipFee} onChangeValue={setShipFee} label="Jadikan Gratis Ongkir" />
      </Field>
      <Notice>
        Apabila Gratis Ongkir diaktifkan, Ongkos kirim akan ditanggung oleh Seller, biaya akan
        dipotong dari total penjualan.
      </Notice>
    </Section>
  );
}

/**
 * `alignSelf` keeps the tag as wide as its text; otherwise its background would stretch across the
 * section.
 */
const useStyles = makeStyles((c, text) => ({
  sizes: { flexDirection: 'row', gap: 8 },
  size: { flex: 1 },
  tag: {
    ...text.semiBold12,
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    color: c.secondary,
    backgroundColor: c.containerMilky,
  },
}));
