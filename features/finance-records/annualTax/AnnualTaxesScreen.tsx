/*
 * Sets up the shared register page for tax returns. The page works on the `annualTaxes` register
 * and calls back here for the cards, the facts in the detail sheet and the way to the form. Adding
 * and changing lead to the same form, which tells them apart by whether a record comes along.
 */
import { Text } from 'react-native';
import { RegisterCard } from '../../../components/register/RegisterCard';
import { RegisterPage } from '../../../components/register/RegisterPage';
import { changedFact, changedFile } from '../../../components/register/changedFact';
import { ChangePill, inOwnWords, StatusPill } from '../../../components/register/pills';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { makeStyles } from '../../../foundation/theme';
import type { AnnualTax } from '../../../services/types/companyRecords';
import { annualTaxes } from './store';

/** The tax returns that the company has handed in, year by year. */
export function FinanceSPT({ route }: ScreenProps<'spt'>) {
  const nav = useNav();
  return (
    <RegisterPage
      route={route}
      title="SPT Pajak Tahunan"
      register={annualTaxes}
      hasTabs
      covers="init"
      pulls="init"
      add={{ text: 'Tambah SPT Pajak Tahunan', onPress: () => nav.navigate('formSPT') }}
      edit={{
        text: 'Ubah',
        // The whole record travels in the route's parameters, and the form fills its fields from
        // it.
        onPress: (item) => nav.navigate('formSPT', { action: 'edit', item }),
      }}
      removal={{
        title: 'Hapus SPT Pajak Tahunan',
        question: 'Apakah yakin akan menghapus SPT pajak tahunan ini?',
        done: 'SPT pajak tahunan telah  dihapus.',
      }}
      saved={{
        add: 'SPT pajak tahunan telah ditambahkan.',
        edit: 'SPT pajak tahunan telah diubah.',
      }}
      opens="detail"
      renderCard={(tax, open) => <AnnualTaxCard tax={tax} onDetail={open} />}
      detail={{ title: 'Detail SPT Pajak Tahunan', facts }}
      reviewed={inOwnWords}
    />
  );
}

/**
 * Defined below the screen that uses it, which works because it is read only when the screen
 * renders. The order here is the order of the facts handed to the detail; `close` is passed on
 * just for the attachment.
 */
const facts = (tax: AnnualTax, close: () => void) => [
  changedFact(tax, 'Nomor', 'tax_number'),
  changedFact(tax, 'Tahun', 'year'),
  changedFile(tax, 'Lampiran', 'attachment', close),
];

/** A tax return as it will be once the admins agree. */
function AnnualTaxCard({ tax, onDetail }: { tax: AnnualTax; onDetail: () => void }) {
  const styles = useStyles();
  // Each value falls back to the stored one on its own, so a change of the number alone keeps the
  // stored year on the card.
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
