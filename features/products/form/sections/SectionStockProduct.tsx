/*
 * Renders the stock part of the product form. Text fields get their value through `bind`, the unit
 * and the switches come in as props, and every change goes back through a callback, so no product
 * data is kept here. Two flags shape the section: `ready` swaps the count for a fixed text, and
 * `isPreorder` brings in the processing time. The hint around the pre-order box follows a
 * walkthrough flag in the app's store instead.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Checkbox } from '../../../../components/choices/Checkbox';
import { ToggleMain } from '../../../../components/choices/ToggleMain';
import { FormMain } from '../../../../components/fields/FormMain';
import { ShownBubble, TourStop } from '../../../../components/walkthrough/TourStop';
import { setWalkthroughCore } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { makeStyles, outlined, row } from '../../../../foundation/theme';
import { OTHER_UNIT } from '../units';
import type { ProductFields } from '../useProductFields';
import { Section } from './Section';

type StockProps = Pick<ProductFields['stock'], 'form' | 'bind'> & {
  /**
   * Needed beside `bind` for the processing time, which loses its leading zeros before it is
   * stored: "007" becomes "7", and a lone "0" becomes empty.
   */
  setForm: ProductFields['stock']['change'];
  /**
   * When this equals `OTHER_UNIT`, the smallest order shows the name typed by the seller, or this
   * value while that name is still empty.
   */
  units: string;
  /** Opens the sheet of units. */
  clickUnit: () => void;
  /**
   * The fixed text is spread after `bind` and so only covers the typed count, which is there again
   * once this is false. `FormMain` gets `disabled={!ready}`, and the tests show that the field can
   * be edited when that prop is true.
   */
  ready: boolean;
  setReady: (ready: boolean) => void;
  /**
   * Turning this off only hides the processing time; nothing here empties the field.
   */
  isPreorder: boolean;
  setPreorder: (isPreorder: boolean) => void;
};

/** How much of it there is, how much a buyer must take, and how long it takes. */
export function SectionStockProduct(props: StockProps) {
  const { form, bind, setForm, units, clickUnit, ready, setReady } = props;
  const { isPreorder, setPreorder } = props;
  const styles = useStyles();
  const unit = { hasUnit: true, units };
  return (
    <Section title="Stok Produk">
      <FormMain
        {...bind('stockUnit')}
        {...(ready ? { value: 'Selalu ada stok', message: '' } : { maxLength: 16 })}
        {...unit}
        changeUnit
        openUnit={clickUnit}
        label="Stok Unit"
        hasSymbol
        placeholder="Stok Produk"
        type="numeric"
        disabled={!ready}
      />
      {form.stockUnitOther.required && (
        <FormMain
          {...bind('stockUnitOther')}
          placeholder="Masukkan nama satuan"
          autoCapitalize="none"
          maxLength={10}
        />
      )}
      <Checkbox value={ready} onChangeValue={setReady} label="Jadikan Selalu Ada Stok" />
      <FormMain
        {...bind('minimumOrder')}
        {...unit}
        units={(units === OTHER_UNIT && form.stockUnitOther.value) || units}
        label="Pembelian Minimum"
        hasSymbol
        description="Jumlah minimum yang harus dibeli untuk produk ini."
        placeholder="Pembelian Minimum"
        type="numeric"
        maxLength={100}
      />
      <PreorderHint>
        <View style={styles.box}>
          <View style={styles.row}>
            <ToggleMain
              label="Aktifkan Pre Order"
              active={isPreorder}
              onToggleChange={setPreorder}
            />
            <Text style={styles.name}>Aktifkan Pre Order</Text>
          </View>
          <Text style={styles.text}>
            Jika kamu memerlukan waktu pemrosesan yang lebih lama, silakan aktifkan opsi Pre Order.
          </Text>
        </View>
      </PreorderHint>
      {isPreorder && (
        <FormMain
          {...bind('preorder')}
          onChangeText={(text) => setForm('preorder', text.replace(/^0+/, ''))}
          label="Waktu Proses"
          required
          hasSymbol
          description="Waktu proses wajib diisi untuk memberikan perkiraan lama pemrosesan pesanan. Maksimal 180 hari."
          placeholder="0"
          type="numeric"
          hasUnit
          units="Hari"
          maxLength={100}
        />
      )}
    </Section>
  );
}

/**
 * One key for three uses that must agree: the stop on the tour, the bubble that points at it and
 * the flag in the store.
 */
const NAME = 'preOrder';

/** Shows a seller once where the pre-order switch is: around the box that holds it. */
function PreorderHint({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  // A seller without an entry yet counts as not having seen the hint.
  const wasShown = useAppSelector((state) => Boolean(state.core.walkthrough[NAME]));
  const bubble = {
    at: NAME,
    title: 'Aktifkan Pre order',
    description: 'Anda dapat mengaktifkan fitur pre order dengan klik toggle switch.',
    customBtnTitle: 'Mengerti',
    // Storing the flag makes `wasShown` true, and that takes the bubble away; there is no local
    // state to reset.
    onClose: () => dispatch(setWalkthroughCore(NAME, true)),
  };
  // The wrappers stay when the hint is done and only `value` changes, so closing it doesn't
  // remount the switch inside.
  return (
    <ShownBubble value={wasShown ? undefined : bubble}>
      <TourStop at={NAME} pause={750}>
        {children}
      </TourStop>
    </ShownBubble>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { ...outlined(c), padding: 12, borderRadius: 8 },
  row: { ...row, gap: 8 },
  name: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
}));
