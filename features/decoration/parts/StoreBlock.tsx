/*
 * Draws the store's name block and its row of figures at miniature size, for both layouts of the
 * preview. The callers place the two parts differently, one above the other or side by side, so
 * neither sets its own position. Fixed widths and line limits keep long data from pushing the
 * neighbours away.
 */
import { Text, View } from 'react-native';
import { SafeImage } from '../../../components/base/SafeImage';
import { oneDecimal } from '../../../foundation/numbers';
import { makeStyles, openSans, row } from '../../../foundation/theme';
import type { StoreDecorationProfile } from '../../../services/types/settings';

type StoreProps = { data: StoreDecorationProfile };

/**
 * The logo's side comes from the caller, as the layouts need 20.5 and 22.5. A long name wraps to
 * two lines within the width of 50 and is then cut off.
 */
export function Identity({ data, logoSide }: StoreProps & { logoSide: number }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SafeImage
        source={{ uri: data.logo }}
        style={[styles.logo, { width: logoSide, height: logoSide }]}
      />
      <View style={styles.names}>
        <Text style={styles.bold} numberOfLines={2}>
          {data.name}
        </Text>
        <Text style={styles.place} numberOfLines={1}>
          {data.province_name}
        </Text>
      </View>
    </View>
  );
}

/**
 * A profile without `seller_summary` is drawn too: the `{}` makes both parts undefined, so
 * `oneDecimal` gets undefined and the orders fall back to 0.
 */
export function Summary({ data }: StoreProps) {
  const styles = useStyles();
  const { review, order_summary } = data.seller_summary ?? {};
  return (
    <View style={styles.row}>
      <CardSummary label="Rating Ulasan" value={oneDecimal(review?.average_rating)} />
      {/* The marketplace counts no followers yet. */}
      <CardSummary label="Pengikut" value="-" />
      <CardSummary label="Total Order" value={order_summary?.total_invoice ?? 0} />
    </View>
  );
}

/**
 * A value too long for the width of 20 is shortened on its one line instead of widening the row.
 */
function CardSummary({ label, value }: { label: string; value: string | number }) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <Text style={styles.bold} numberOfLines={1}>
        {value}
      </Text>
      <Text style={styles.label} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

// Sizes of a page shown in small, not of texts to be read.
const useStyles = makeStyles((c) => ({
  row: { ...row, gap: 4 },
  logo: { borderRadius: 2, backgroundColor: c.border },
  names: { width: 50 },
  bold: { fontFamily: openSans.bold, fontSize: 5, color: c.text },
  place: { fontFamily: openSans.regular, fontSize: 4, textTransform: 'capitalize', color: c.text },
  figure: { alignItems: 'center', width: 20 },
  label: { fontFamily: openSans.regular, fontSize: 3, color: c.text },
}));
