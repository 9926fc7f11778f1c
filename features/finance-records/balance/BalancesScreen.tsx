/*
 * Hands the shared register page what is particular to balance sheets: the `balanceSheets`
 * register, the texts, the ways to the form and how a sheet is drawn. The page works the rest out
 * from these props. Card and detail both walk the AMOUNTS table, so a row added there shows in
 * both, in the same order. Adding and editing lead to the same route, `formBalance`, told apart
 * only by the params.
 */
import { RegisterCard } from '../../../components/register/RegisterCard';
import { RegisterPage } from '../../../components/register/RegisterPage';
import { changedFact } from '../../../components/register/changedFact';
import { ChangePill, inOwnWords, StatusPill } from '../../../components/register/pills';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { rupiahIfKnown } from '../../../foundation/money';
import type { BalanceSheet } from '../../../services/types/companyRecords';
import { balanceSheets } from './store';

/** What the company owned, owed and sold, year by year. */
export function FinanceBalance({ route }: ScreenProps<'neraca'>) {
  const nav = useNav();
  return (
    <RegisterPage
      route={route}
      title="Neraca"
      register={balanceSheets}
      hasTabs
      covers="init"
      pulls="init"
      add={{
        text: '+ Tambah Neraca',
        isInHeader: true,
        onPress: () => nav.navigate('formBalance'),
      }}
      edit={{
        text: 'Ubah Neraca',
        onPress: (item) => nav.navigate('formBalance', { action: 'edit', item }),
      }}
      removal={{
        title: 'Hapus Neraca',
        question: 'Apakah yakin akan menghapus neraca ini??',
        done: 'Neraca telah  dihapus.',
      }}
      saved={{ add: 'Neraca telah ditambahkan.', edit: 'Neraca telah diubah.' }}
      opens="choices"
      renderCard={renderCard}
      detail={{ title: 'Detail Neraca', facts }}
      reviewed={inOwnWords}
    />
  );
}

/**
 * Label first, then the key of the sheet. `as const` keeps the keys literal, so `sheet[key]` is
 * checked by the compiler against BalanceSheet.
 */
const AMOUNTS = [
  ['Aktiva (Asset)', 'asset'],
  ['Passiva (Lability)', 'liability'],
  ['Ekuitas (Equity)', 'equity'],
  ['Omset Bersih', 'net_turnover'],
] as const;

function renderCard(sheet: BalanceSheet, open: () => void) {
  const { approval_status, changes } = sheet;
  // A sheet with status 1 and the action 'create' has no menu, nor has one whose change is a
  // 'delete', whatever its status. With status 1 and another action the menu stays.
  const isNew = approval_status === 1 && changes?.action === 'create';
  return (
    <RegisterCard
      title={sheet.year}
      mark={changes?.desc !== 'Ditambahkan' && <ChangePill changes={changes} />}
      status={<StatusPill {...sheet} />}
      onMore={isNew || changes?.action === 'delete' ? undefined : open}
      facts={AMOUNTS.map(([label, key]) => [label, rupiahIfKnown(sheet[key])])}
    />
  );
}

/**
 * The year goes without a formatter, as it is no amount; the others pass through `rupiahIfKnown`,
 * as on the card.
 */
const facts = (sheet: BalanceSheet) => [
  changedFact(sheet, 'Tahun', 'year'),
  ...AMOUNTS.map(([label, key]) => changedFact(sheet, label, key, rupiahIfKnown)),
];
