/*
 * Leads to the product list or to the form for a new product. Both rows go through
 * openUnlessMissing, which sends the seller to the 'complete' screen instead while mustComplete
 * holds.
 */
import { Text } from 'react-native';
import { Press } from '../../components/base/Press';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { SELLER_STATUS } from '../../foundation/constants/sellerStatus';
import { IconChevronRight } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';

/** The way to the products. A seller whose company data are still missing completes them first. */
export function GateProduct() {
  const nav = useNav();
  // A draft has to be completed whatever its complete flag says, an approved seller only when that
  // flag is not set. Any other status passes, and so does a state without a seller, where status
  // is undefined.
  const mustComplete = useAppSelector((state) => {
    const { status, complete } = selectSeller(state) ?? {};
    return status === SELLER_STATUS.DRAFT || (status === SELLER_STATUS.APPROVED && !complete);
  });
  const add = () => nav.navigate('addProduct');
  // Returns the handler for a row instead of opening anything itself, so the choice is made on the
  // press.
  const openUnlessMissing = (open: () => void) => () =>
    mustComplete ? nav.navigate('complete') : open();
  return (
    <Page title="Produk">
      <Row title="Data Produk" onPress={openUnlessMissing(() => nav.navigate('productList'))} />
      <Row title="Tambah Produk" onPress={openUnlessMissing(add)} />
    </Page>
  );
}

function Row({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press style={styles.row} onPress={onPress}>
      <Text style={styles.title}>{title}</Text>
      <IconChevronRight />
    </Press>
  );
}

const useStyles = makeStyles((_, text, card) => ({
  row: { ...card, ...row, justifyContent: 'space-between', minHeight: 56, paddingHorizontal: 16 },
  title: text.semiBold14,
}));
