/*
 * Lays out the hand-over report as a page: order number and dates, buyer, seller, products and the
 * closing statement. The order comes from useOwnOrder, whose wrapper props go to the list around
 * the content, and partiesOf derives both parties from it. The seller's NPWP is the exception: it
 * is read from the seller's documents in the store, which the page asks for on arrival. The small
 * components at the end give the rows their common look.
 */
import { Text } from 'react-native';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Fact } from '../../../components/orders/Fact';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { Page } from '../../../components/page/Page';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { formatDate } from '../../../foundation/dates';
import { makeStyles } from '../../../foundation/theme';
import { getDocumentList } from '../../documents/actions';
import { selectDocument } from '../../documents/selectors';
import { HandOverStatement } from './HandOverStatement';
import { ProductLines } from './ProductLines';
import { Rule } from './Rule';
import { partiesOf } from './parties';
import { useOwnOrder } from './useOwnRecord';

/**
 * Built once outside the component, so each render uses the same selector function.
 */
const selectNpwp = selectDocument('npwp_file');

/** The hand-over report of the order that the detail has loaded, as it is before it is signed. */
export function Bast() {
  const dispatch = useAppDispatch();
  const { data: order, wrapper } = useOwnOrder();
  // Undefined as long as the store has no such document; the row for the seller's NPWP is drawn
  // regardless.
  const npwp = useAppSelector((state) => selectNpwp(state)?.data?.doc_number);
  const { users, products, purchase_order_number, purchase_order_date, receivedAt } = order;
  const parties = partiesOf(order);
  // The buyer's NPWP row depends on isGroup and takes its value from the order's users, not from
  // buyer. For the seller, name serves both as the seller's name and as the company's, with person
  // set beneath the first.
  const { isGroup, buyer, seller } = parties;
  // The braceless arrow would hand back what dispatch returns; void makes the callback return
  // undefined.
  useOnArrival(() => void dispatch(getDocumentList({}, 'init')));
  return (
    <Page white title="Berita Acara Serah Terima">
      <WrapperLoadList {...wrapper}>
        <Head label="No PO">{`#${purchase_order_number ?? ''}`}</Head>
        <Head label="Tanggal Pembelian">{momentOf(purchase_order_date)}</Head>
        <Head label="Tanggal Penerimaan">{momentOf(receivedAt)}</Head>
        <Rule thick />
        <SectionTitle>Informasi Pembeli</SectionTitle>
        <Fact label="Nama Pembeli" value={buyer.name} />
        <Company name={buyer.company} address={buyer.address} />
        <Fact label="No. Telepon" value={buyer.phone} />
        {isGroup && <Fact label="NPWP" value={users?.buyer?.npwp ?? ''} />}
        <Rule />
        <SectionTitle>Informasi Penjual</SectionTitle>
        <Fact label="Nama Penjual" value={seller.name}>
          <Plain>{seller.person}</Plain>
        </Fact>
        <Company name={seller.name} address={seller.address} />
        <Fact label="No. Telepon" value={seller.phone} />
        <Fact label="NPWP" value={npwp} />
        <Rule />
        <ProductLines products={products} />
        <HandOverStatement order={order} parties={parties} />
      </WrapperLoadList>
    </Page>
  );
}

/**
 * When formatDate gives an empty result, a dash stands in, so Head gets the string its children
 * must be.
 */
const momentOf = (moment: string | undefined) => formatDate(moment, 'DD MMM YYYY, HH:mm:ss') || '-';

/**
 * Passes the value as a child instead of through Fact's value, which lets it carry its own bold,
 * colored style.
 */
function Head({ label, children }: { label: string; children: string }) {
  const styles = useStyles();
  return (
    <Fact label={label}>
      <Text style={styles.head}>{children}</Text>
    </Fact>
  );
}

/**
 * Used for both parties, so a change to this row shows in the buyer's and the seller's section
 * alike.
 */
function Company({ name, address }: { name?: string; address: string }) {
  return (
    <Fact label="Nama Perusahaan" value={name}>
      <Plain>{address}</Plain>
    </Fact>
  );
}

/**
 * Missing or empty text renders nothing, so a seller without a person gets no blank line under the
 * name.
 */
function Plain({ children }: { children?: string }) {
  const styles = useStyles();
  return children ? <Text style={styles.plain}>{children}</Text> : null;
}

/**
 * Both styles align right and share a line height of 18, so they differ just in weight and color.
 */
const useStyles = makeStyles((c, text) => ({
  head: { ...text.bold12, lineHeight: 18, textAlign: 'right', color: c.secondary },
  plain: { ...text.regular12, lineHeight: 18, textAlign: 'right' },
}));
