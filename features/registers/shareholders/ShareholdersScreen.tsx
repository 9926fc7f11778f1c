/*
 * Lists the shareholders of a company in tabs, with changes that still wait for approval marked on
 * the card and in the detail. `RegisterPage` gets the register and the callbacks, while the small
 * helpers below turn types, origins and percentages into text for both views. Leaving the screen
 * clears the stored list.
 */
import { useEffect } from 'react';
import { RegisterCard } from '../../../components/register/RegisterCard';
import { RegisterPage } from '../../../components/register/RegisterPage';
import { changedFact } from '../../../components/register/changedFact';
import { ChangePill, StatusPill } from '../../../components/register/pills';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useAppDispatch } from '../../../core/state/appState';
import type { Shareholder } from '../../../services/types/companyRecords';
import { SHARE_HOLDER_RESET_DATA, shareholders } from './store';

/** Who owns the company. */
export function CompanyShareHolder({ route }: ScreenProps<'companyShareHolder'>) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  // The effect does nothing but return its cleanup, which empties the list and the loaded record
  // when the screen goes away.
  useEffect(() => () => void dispatch(SHARE_HOLDER_RESET_DATA()), [dispatch]);
  return (
    <RegisterPage
      route={route}
      title="Pemegang Saham"
      register={shareholders}
      hasTabs
      covers="all"
      pulls="pulldown"
      add={{
        text: 'Tambah Pemegang Saham',
        onPress: () => nav.navigate('formCompanyShareHolder'),
      }}
      edit={{
        text: 'Ubah Pemegang Saham',
        // `push` opens a new form each time. A form keeps the id it was opened with, so one that
        // is already open would ignore the new id.
        onPress: ({ _id }) => nav.push('formCompanyShareHolder', { action: 'edit', id: _id }),
      }}
      removal={{
        title: 'Hapus Pemegang Saham',
        question: 'Apakah yakin akan menghapus pemegang saham ini?',
      }}
      saved={{ add: 'Pemegang saham telah ditambahkan', edit: 'Pemegang saham telah diubah' }}
      opens="choices"
      renderCard={renderCard}
      detail={{ title: 'Detail Pemegang Saham', choice: 'Lihat Detail ', facts }}
    />
  );
}

// What waits for the admins may hold its numbers as texts.
const isPerson = (type?: number | string) => Number(type) === 1;
/**
 * Only a missing share becomes "-"; 0 reads "0%". The card shows "40%", the detail "40 %" through
 * `blank`.
 */
const shareOf = (percentage: number | undefined, blank = '') =>
  percentage === undefined ? '-' : `${percentage}${blank}%`;
const originOf = (citizenship?: number | string) => (Number(citizenship) === 1 ? 'Lokal' : 'Asing');

function renderCard(row: Shareholder, open: () => void) {
  const { name, type, citizenship, percentage, approval_status, changes } = row;
  // With a status of 1, the dots appear only when the pending change is an update; with any other
  // status they are there. For example, status 1 with no changes has none.
  const hasChoices = approval_status !== 1 || changes?.action === 'update';
  return (
    <RegisterCard
      title={name}
      mark={<ChangePill changes={changes} />}
      status={<StatusPill {...row} />}
      onMore={hasChoices ? open : undefined}
      facts={[
        ['Jenis', isPerson(type) ? 'Perseorangan' : 'Badan'],
        ['Lokal/Asing', originOf(citizenship)],
        ['% Kepemilikan', shareOf(percentage)],
      ]}
    />
  );
}

/**
 * The formatters are handed over instead of finished texts, so that `changedFact` can apply them
 * to the values it picks from the row.
 */
const facts = (row: Shareholder) => [
  changedFact(row, 'Nama', 'name'),
  changedFact(row, 'Jenis', 'type', (type) => (isPerson(type) ? 'Perseorangan' : 'Badan Usaha')),
  changedFact(row, 'Lokal/Asing', 'citizenship', originOf),
  changedFact(row, '% Kepemilikan', 'percentage', (percentage) => shareOf(percentage, ' ')),
];
