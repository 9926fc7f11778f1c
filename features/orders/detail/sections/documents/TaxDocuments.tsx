/*
 * Chooses what stands in the tax section: a placeholder text, or rows for the tax invoice and the
 * withholding proofs. documentsOf says what the order is ready for, the buyer's type narrows that
 * further, and the flows passed in carry out uploads and deletions. TaxInvoice adds the rules for
 * when its file may still be changed.
 */
import { Text } from 'react-native';
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import { STEP } from '../../../../../foundation/orderStatus';
import { makeStyles } from '../../../../../foundation/theme';
import type { TaxDocumentKind } from '../../../../../services/types/order';
import { TAX_FILES } from '../../../billing/documents';
import type { OrderViewProps } from '../../useOrderDetail';
import { TaxDocument } from './TaxDocument';
import { documentsOf } from './documentsOf';

/**
 * The rows appear in this order, and each kind serves as the key into both TAX_FILES and the
 * order's files.
 */
const PROOFS: TaxDocumentKind[] = ['spt_ppn', 'pph15', 'pph21', 'pph22', 'pph23', 'pph4_2'];

/** The rows under "Pajak". */
export function TaxDocuments(props: OrderViewProps) {
  const { order, facts, flows } = props;
  const styles = useStyles();
  const has = documentsOf(order, facts);
  // Only retail buyers can get here, as documentsOf sets tax to true for the others.
  if (!has.tax) {
    return (
      <Text style={styles.text}>
        {order.status?.slug === 'sent'
          ? '-'
          : 'Dokumen dapat dilihat/diunduh disini setelah pesanan Anda proses.'}
      </Text>
    );
  }
  // Retail buyers get no proof rows, so without the tax invoice the section would be empty; the
  // dash fills it.
  if (facts.isRetailBuyer && !has.taxInvoice) return <Text style={styles.text}>-</Text>;
  return (
    <>
      {has.taxInvoice && <TaxInvoice {...props} />}
      {!facts.isRetailBuyer &&
        PROOFS.map((kind) => (
          <TaxDocument
            key={kind}
            title={TAX_FILES[kind]}
            kind={kind}
            file={order.files?.[kind]}
            onUpload={() => flows.billing.fileSelect(order, kind)}
            onDelete={() => flows.billing.deleteDocumentTax(order, kind)}
          />
        ))}
    </>
  );
}

/** The buyer counts on the tax invoice by now. */
const RELIED_ON = [STEP.SETTLED, STEP.AWAITS_PAYMENT];

/** "Faktur Pajak PPN". One that the marketplace made is revised or canceled, not deleted. */
function TaxInvoice({ order, facts, flows }: OrderViewProps) {
  // Two cases lock the file against removal: a finished prepaid order, whoever made the invoice,
  // and a marketplace invoice in a relied-on status. An invoice the seller uploaded can still be
  // deleted in a relied-on status.
  const { isEFaktur, isPrepaidOrder, taxType } = facts;
  const status = order.status?.id ?? 0;
  const isFixed =
    (status === STEP.DONE && isPrepaidOrder) || (isEFaktur && RELIED_ON.includes(status));
  // Revising is offered for marketplace invoices alone and ends with the same statuses that lock
  // their removal, so in those the row is left with just the preview.
  const canRevise = isEFaktur && FEATURE_FLAG.EFAKTUR_REVISION && !RELIED_ON.includes(status);
  const revise = () => {
    flows.billing.getTaxInvoice(order.invoice_number);
    analyticsLog('revisi_faktur_pajak');
  };
  // A marketplace invoice is withdrawn through its own cancel flow; an uploaded file is deleted
  // under the order's tax type.
  const remove = () =>
    isEFaktur
      ? flows.billing.cancelTaxInvoice(order)
      : flows.billing.deleteDocumentTax(order, taxType);
  return (
    <TaxDocument
      title={TAX_FILES.ppn}
      kind="ppn"
      file={order.files?.ppn}
      onUpload={() => flows.billing.uploadTax(order, taxType)}
      onRevise={canRevise ? revise : undefined}
      onDelete={isFixed ? undefined : remove}
    />
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular12, lineHeight: 18 } }));
