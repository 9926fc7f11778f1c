import { Text } from 'react-native';
import { makeStyles } from '../../../../../foundation/theme';
import type { TaxDocumentKind } from '../../../../../services/types/order';
import type { OrderViewProps } from '../../view.types';
import { TaxDocument } from './TaxDocument';
import { TaxInvoice } from './TaxInvoice';
import { documentsOf } from './documentsOf';

const PROOFS: [title: string, kind: TaxDocumentKind][] = [
  ['Bukti Setor PPN', 'spt_ppn'],
  ['SSP PPh15', 'pph15'],
  ['SSP PPh21', 'pph21'],
  ['SSP PPh22', 'pph22'],
  ['SSP PPh23', 'pph23'],
  ['SSP PPh4(2)', 'pph4_2'],
];

/** The rows under "Pajak". */
export function TaxDocuments(props: OrderViewProps) {
  const { order, facts, operations } = props;
  const styles = useStyles();
  const has = documentsOf(order, facts);
  if (!has.tax) {
    return (
      <Text style={styles.text}>
        {order.status?.slug === 'sent'
          ? '-'
          : 'Dokumen dapat dilihat/diunduh disini setelah pesanan Anda proses.'}
      </Text>
    );
  }
  if (facts.isRetailBuyer && !has.taxInvoice) return <Text style={styles.text}>-</Text>;
  return (
    <>
      {has.taxInvoice && <TaxInvoice {...props} />}
      {!facts.isRetailBuyer &&
        PROOFS.map(([title, kind]) => (
          <TaxDocument
            key={kind}
            title={title}
            kind={kind}
            file={order.files?.[kind]}
            onUpload={() => operations.fileSelect(kind)}
            onDelete={() => operations.deleteDocumentTax(kind)}
          />
        ))}
    </>
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular12, lineHeight: 18 } }));
