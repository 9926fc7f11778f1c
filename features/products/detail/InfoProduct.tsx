/*
 * Lays out a product's facts as rows of a label and a value under one title. The rows are first
 * built as an array of pairs and then mapped to views, so the order of the array is the order on
 * screen. Values are shown as the caller passes them, apart from the minimum purchase, which is
 * joined with its unit here.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import { EMPTY_STOCK } from './productFacts';

type InfoProductProps = {
  stock?: string | number;
  category?: string;
  brand?: string;
  minimumPurchase?: number;
  unitWeight?: string;
  sizeDimension?: string;
  unit?: string;
  /** 1 goods, 2 service. */
  type?: number;
  jasaActive?: boolean;
};

/** The table of a product's data. A service has none but its category. */
export function InfoProduct(props: InfoProductProps) {
  // These defaults step in for undefined only, not for null. With neither a minimum nor a unit the
  // row reads "0 ", and the category and brand have no default, so their rows keep a label beside
  // an empty value.
  const { stock = 0, minimumPurchase = 0, unitWeight = '0Kg', unit = '' } = props;
  const styles = useStyles();
  const category = ['Kategori', props.category] as const;
  // Both conditions must hold for the short table: with the flag off, a product of type 2 gets the
  // six rows of goods. Each label is also the React key of its row, so no two may be equal.
  const rows =
    props.jasaActive && props.type === 2
      ? [category]
      : ([
          ['Stok', stock],
          category,
          ['Brand', props.brand],
          ['Min Pembelian', `${minimumPurchase} ${unit}`],
          ['Berat Satuan', unitWeight],
          ['Dimensi Ukuran', props.sizeDimension],
        ] as const);
  return (
    <>
      <Text style={styles.title}>Detail Produk</Text>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.value, value === EMPTY_STOCK && styles.empty]}>{value}</Text>
        </View>
      ))}
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  title: text.bold16,
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...text.regular14, color: c.textAshen },
  value: { ...text.regular14, flexShrink: 1, textAlign: 'right' },
  empty: { color: c.danger },
}));
