/*
 * Shows the seller's store in two parts with a thin line between them: the logo with name and
 * address, then a row of figures. The outer component takes one flat set of props and divides it,
 * so each part receives just what it draws. It reads nothing from the state; the caller supplies
 * all values.
 */
import { Text, View } from 'react-native';
import { SafeImage } from '../../../components/base/SafeImage';
import { disc, makeStyles, outlined, row } from '../../../foundation/theme';

type Store = {
  name?: string;
  address?: string;
  /** The address of its logo. */
  ava?: string;
};

type Figures = {
  rating?: string | number;
  follower?: string | number;
  chatPerformance?: string | number;
};

/** The store that offers a product. */
export function SellerProduct({ name, address, ava, ...figures }: Store & Figures) {
  const styles = useStyles();
  return (
    <>
      <ListFollow name={name} address={address} ava={ava} />
      <View style={styles.line} />
      <ListReachSeller {...figures} />
    </>
  );
}

function ListFollow({ name, address, ava }: Store) {
  const styles = useStyles();
  // An empty name or address gets the fallback text too, which `??` would let through.
  return (
    <View style={styles.store}>
      <View style={styles.frame}>
        <SafeImage source={{ uri: ava }} style={styles.logo} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{name || 'Nama Perusahaan belum terisi'}</Text>
        <Text style={styles.address}>{address || 'Alamat belum terisi'}</Text>
      </View>
    </View>
  );
}

/**
 * A missing rating or follower count reads 0, but a caller's "-" is shown as it is. The last
 * figure has no default.
 */
function ListReachSeller({ rating = 0, follower = 0, chatPerformance }: Figures) {
  const styles = useStyles();
  // `chatPerformance` is shown under "Total order". The labels double as keys and must differ from
  // each other.
  const figures = [
    ['Rating & Ulasan', rating],
    ['Pengikut', follower],
    ['Total order', chatPerformance],
  ] as const;
  return (
    <View style={styles.figures}>
      {figures.map(([label, value]) => (
        <View key={label} style={styles.figure}>
          <Text style={styles.name}>{value}</Text>
          <Text style={styles.address}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The logo's radius is half its side, which makes it a circle inside the frame of 40.
 */
const useStyles = makeStyles((c, text) => ({
  line: { height: 1, backgroundColor: c.border },
  store: { ...row, gap: 12 },
  frame: { ...outlined(c), ...disc(40) },
  logo: { width: 26, height: 26, borderRadius: 13 },
  texts: { flex: 1, gap: 2 },
  name: text.bold14,
  address: { ...text.regular12, color: c.textAshen },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  figure: { alignItems: 'center', gap: 2 },
}));
