import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Tick } from '../../../components/base/Tick';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Page } from '../../../components/page/Page';
import { useStyles as useFormStyles } from '../../../components/productForm/styles';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { makeStyles } from '../../../foundation/theme';
import texts from '../texts/exemptions.json';
import { Point } from './Point';

const STATEMENT = 'Saya menyatakan bahwa produk yang saya tambahkan tidak termasuk objek PPh22';

/** The cases that are free from income tax 22; the seller declares that the product is one. */
export function TaxDeductible({ route }: ScreenProps<'tax-deductible'>) {
  const { value, selTax } = route.params ?? {};
  const nav = useNav();
  const styles = useStyles();
  const [isDeclared, setDeclared] = useState(false);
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
          <Declaration isDeclared={isDeclared} onPress={() => setDeclared(!isDeclared)} />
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
      <Text style={styles.text}>Berikut informasi klasifikasi PPh yang berlaku:</Text>
      {texts.cases.map((one) => (
        <Point key={one} description={one} />
      ))}
      <Text style={styles.text}>Sumber peraturan perundangan:</Text>
      {texts.sources.map((source) => (
        <Point key={source} description={source} />
      ))}
    </Page>
  );
}

type DeclarationProps = { isDeclared: boolean; onPress: () => void };

function Declaration({ isDeclared, onPress }: DeclarationProps) {
  const styles = useStyles();
  const form = useFormStyles();
  return (
    <Press
      role="checkbox"
      aria-checked={isDeclared}
      aria-label={STATEMENT}
      style={[form.viewCheck, styles.declaration]}
      onPress={onPress}
    >
      <Tick isOn={isDeclared} size={15} />
      <Text style={[form.desc, form.ml10]}>{STATEMENT}</Text>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  list: { gap: 8 },
  title: text.bold16,
  text: { ...text.regular14, lineHeight: 21 },
  footer: { flex: 1, gap: 12 },
  declaration: { padding: 12, borderRadius: 8, backgroundColor: c.containerInactive },
}));
