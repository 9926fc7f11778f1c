/*
 * Shows the order's documents under a fold button, with the transaction list first and the tax
 * list after it if the seller's pkp_status is set. Orders from a 'klpd' buyer get a sentence
 * pointing to the web version instead, with neither lists nor button. Folding unmounts both lists,
 * so any state inside them is lost.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { makeStyles } from '../../../../foundation/theme';
import type { OrderViewProps } from '../useOrderDetail';
import { FoldButton } from './FoldButton';
import { TaxDocuments } from './documents/TaxDocuments';
import { TransactionDocuments } from './documents/TransactionDocuments';

/** "Dokumen": both lists under one toggle. */
export function DocumentsSection(props: OrderViewProps) {
  const { users, seller } = props.order;
  const styles = useStyles();
  const [isOpen, setOpen] = useState(true);
  const toggle = () => {
    setOpen(!isOpen);
    // isOpen still holds the value from before the press, so the event is sent on folding and not
    // on unfolding.
    if (isOpen) analyticsLog('detail_transaksi_dokumen_lebih_sedikit');
  };
  // This return has to stay below the hooks, since React needs them called in the same order on
  // each render.
  if (users?.buyer?.type === 'klpd') {
    return (
      <>
        <SectionTitle>Dokumen</SectionTitle>
        <Text style={styles.text}>
          Dokumen bisa diakses pada versi Web khusus untuk transaksi KLPD
        </Text>
      </>
    );
  }
  return (
    <>
      <SectionTitle>Dokumen</SectionTitle>
      {isOpen && (
        <>
          <Text style={styles.subtitle}>Transaksi</Text>
          <TransactionDocuments {...props} />
          {seller?.pkp_status && (
            <>
              <Text style={styles.subtitle}>Pajak</Text>
              <TaxDocuments {...props} />
            </>
          )}
        </>
      )}
      <FoldButton
        isOpen={isOpen}
        title={isOpen ? 'Lebih Sedikit' : 'Lihat Semua'}
        onPress={toggle}
      />
    </>
  );
}

const useStyles = makeStyles((_, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  subtitle: text.semiBold12,
}));
