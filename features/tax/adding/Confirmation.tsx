/*
 * Shows the new serial numbers and their date for a last look before they are sent. It only reads
 * the entry from the view store; the buttons to go on or back belong to whoever renders it.
 */
import { View } from 'react-native';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
import { IconDocument } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import { VornaText } from '../../../kit';
import { countOf } from '../screen/newNumbers';
import type { TaxInvoice } from '../screen/useTaxInvoice';

/** The numbers once more: they can't be changed later. */
export function Confirmation({ view }: Pick<TaxInvoice, 'view'>) {
  const styles = useStyles();
  const entry = useViewStore(view, ({ newNsfp }) => newNsfp);
  const { startNumber, endNumber, date } = entry;
  // Decides between two layouts: with startNumber "001" and endNumber "" the page shows "001" and
  // no total, and with endNumber "010" it shows "001 - 010" and the count.
  const isRange = endNumber !== '';
  return (
    <View style={styles.page}>
      <IconDocument width={48} height={48} />
      <VornaText variant="BodySmallRegular">Pastikan NSFP sudah benar.</VornaText>
      <Value>{isRange ? `${startNumber} - ${endNumber}` : startNumber}</Value>
      {isRange && (
        <>
          <VornaText variant="BodySmallRegular">Total NSFP:</VornaText>
          <Value>{String(countOf(entry))}</Value>
        </>
      )}
      <VornaText variant="BodySmallRegular">Tanggal NSFP Dibuat:</VornaText>
      <Value>{formatDate(date, 'DD/MM/Y')}</Value>
    </View>
  );
}

/**
 * Sets a value apart from the label above it by a larger type.
 */
function Value({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <VornaText variant="Heading6" style={styles.value}>
      {children}
    </VornaText>
  );
}

const useStyles = makeStyles(() => ({
  page: { alignItems: 'center', gap: 4 },
  value: { marginBottom: 8, textAlign: 'center' },
}));
