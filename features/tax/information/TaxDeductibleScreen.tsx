/*
 * Lists the exempt cases with their sources and holds back "Simpan" until the seller has ticked
 * the statement. The tick is local state; saving hands `no_tax: true` back to the product form,
 * along with the `value` that came in with the route.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { TickOption } from '../../../components/choices/TickOption';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { makeStyles } from '../../../foundation/theme';
import texts from '../texts/exemptions.json';
import { Classification } from './Classification';

/** The cases that are free from income tax 22; the seller declares that the product is one. */
export function TaxDeductible({ route }: ScreenProps<'tax-deductible'>) {
  // Opened without params, the screen starts unticked and hands back an undefined `value`.
  const { value, selTax } = route.params ?? {};
  // `popTo` returns to the product form already in the stack and gives it these params, instead of
  // opening another on top.
  const nav = useNav();
  const styles = useStyles();
  const [isDeclared, setDeclared] = useState(false);
  // This can set the tick but never takes it off: a `selTax` with any value but 1 leaves the
  // seller's choice as it is.
  useOnFocus(() => {
    if (selTax?.value === 1) setDeclared(true);
  });
  return (
    <Page
      white
      title="Tambah Produk"
      contentStyle={styles.list}
      footer={
        <View style={styles.footer}>
          <TickOption
            title="Saya menyatakan bahwa produk yang saya tambahkan tidak termasuk objek PPh22"
            isOn={isDeclared}
            onPress={() => setDeclared(!isDeclared)}
            style={styles.declaration}
          />
          <ButtonMain
            title="Simpan"
            disabled={!isDeclared}
            onPress={() => nav.popTo('addProduct', { no_tax: true, value })}
          />
        </View>
      }
    >
      <Text role="heading" style={styles.title}>
        Pengecualian Pemungutan PPh Pasal 22a
      </Text>
      <Classification {...texts} />
    </Page>
  );
}

const useStyles = makeStyles((c, text) => ({
  list: { gap: 16 },
  title: text.bold16,
  footer: { flex: 1, gap: 12 },
  declaration: { padding: 12, borderRadius: 8, backgroundColor: c.containerInactive },
}));
