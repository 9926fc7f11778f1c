/*
 * Draws a tax return's card from its proposed values where there are any, and leaves opening the
 * details to the caller.
 */
import { Text } from 'react-native';
import { RegisterCard } from '../../../components/register/RegisterCard';
import { ChangePill, StatusPill } from '../../../components/register/pills';
import { makeStyles } from '../../../foundation/theme';
import type { AnnualTax } from '../../../services/types/companyRecords';

/** A tax return as it will be once the admins agree. */
export function AnnualTaxCard({ tax, onDetail }: { tax: AnnualTax; onDetail: () => void }) {
  const styles = useStyles();
  // Undefined without a pending change, so the stored values show. A stored 0123456789 with a
  // proposed 99 shows 99; an empty proposal falls back, too.
  const next = tax.changes?.new_data;
  return (
    <RegisterCard
      title={<Text style={styles.number}>{next?.tax_number || tax.tax_number}</Text>}
      line={[next?.year || tax.year]}
      mark={<ChangePill changes={tax.changes} />}
      status={<StatusPill {...tax} />}
      button={{ text: 'Lihat Data', onPress: onDetail }}
    />
  );
}

const useStyles = makeStyles((c) => ({ number: { color: c.information } }));
