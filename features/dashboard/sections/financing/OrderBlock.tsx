/*
 * Shows one kind of financing as a card with a header, the state of its list and one button.
 * `Orders` picks between loading bars, a failure with a retry, a picture for no orders and the
 * rows, while `OrderBlock` picks the button's title and action from the same list. Both therefore
 * read `data` and `isError` of one `PagedList`, which the caller owns and reloads.
 */
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { LoadFailure } from '../../../../components/list/LoadFailure';
import type { PagedList } from '../../../../core/state/pagedList';
import { ImageNoTransaction } from '../../../../foundation/images';
import { centred, makeStyles, row } from '../../../../foundation/theme';
import type { AvailableLoan } from '../../../../services/types/loan';
import { OrderRow } from './OrderRow';
import { SkeletonLoanRecomendation } from './SkeletonLoanRecomendation';

type OrderBlockProps = {
  kind: 'PO' | 'Invoice';
  icon: ReactNode;
  list: PagedList<AvailableLoan>;
  onRetry: () => void;
  onChoose: (order: AvailableLoan) => void;
  onSeeAll: () => void;
  /** What the button does while there is no order. */
  onLearn: () => void;
};

/** Up to three orders that are open for one kind of financing. */
export function OrderBlock(props: OrderBlockProps) {
  const { kind, icon, list, onSeeAll, onLearn } = props;
  const styles = useStyles();
  // For the kind "PO" this gives "PO Financing" in the header and "Pelajari PO Financing" on the
  // button of an empty list.
  const name = `${kind} Financing`;
  // Of a list that failed to load nobody knows whether it is empty.
  const isEmpty = list.data.length === 0 && !list.isError;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        {icon}
        <View style={styles.names}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.text}>Transaksi yang dapat diajukan</Text>
        </View>
      </View>
      <Orders {...props} />
      <ButtonMain
        inverse
        title={isEmpty ? `Pelajari ${name}` : 'Lihat Semua Transaksi'}
        onPress={isEmpty ? onLearn : onSeeAll}
      />
    </View>
  );
}

/**
 * Loaded orders win over both flags: the bars and the failure need an empty list, so a reload, or
 * one that fails, leaves the old rows in place.
 */
function Orders({ kind, list, onRetry, onChoose }: OrderBlockProps) {
  const styles = useStyles();
  const { data, isLoading, isError } = list;
  // Loading is checked before the error, so a retry shows the bars even if the flag of the last
  // failure is still set.
  if (data.length === 0 && isLoading) return <SkeletonLoanRecomendation />;
  if (isError && data.length === 0) {
    return <LoadFailure isSmall message={list.message} onRetry={onRetry} style={styles.instead} />;
  }
  if (data.length === 0) {
    return (
      <View style={styles.instead}>
        <Image source={ImageNoTransaction} style={styles.picture} />
        <Text style={[styles.text, styles.centred]}>
          {`Anda belum memiliki transaksi yang dapat diajukan untuk ${kind} Financing`}
        </Text>
      </View>
    );
  }
  // `slice` copies, so the list in the store stays whole. An order without an invoice number takes
  // its position, 0 to 2, as its key.
  return (
    <View style={styles.rows}>
      {data.slice(0, 3).map((order, index) => (
        <OrderRow key={order.invoice_number ?? index} order={order} onPress={onChoose} />
      ))}
    </View>
  );
}

/**
 * The 202 of `instead` is three rows of 62 and two gaps of 8: 186 + 16. It has to follow when the
 * row height in `OrderRow` or the skeleton changes.
 */
const useStyles = makeStyles((c, text, card) => ({
  block: { ...card, gap: 12, padding: 12 },
  header: { ...row, gap: 12 },
  names: { flex: 1 },
  name: text.bold14,
  text: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  rows: { gap: 8 },
  // As high as the three rows that load, so that the page below stays where it is.
  instead: { ...centred, gap: 8, minHeight: 202 },
  picture: { width: 160, height: 112 },
  centred: { textAlign: 'center' },
}));
