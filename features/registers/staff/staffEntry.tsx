/*
 * Turns a member of the staff into what a register page shows: a card for the list and the facts
 * for the detail view. Both take account of a change that is still waiting, the card by preferring
 * the proposed values and the facts by handing the whole member to the shared helpers.
 */
import { RegisterCard } from '../../../components/register/RegisterCard';
import { changedFact, changedFile } from '../../../components/register/changedFact';
import { ChangePill, StatusPill } from '../../../components/register/pills';
import type { HumanResource } from '../../../services/types/companyRecords';
import { staffType } from './types';

/** What it says once the admins agree. */
export function renderStaffCard(member: HumanResource, open: () => void) {
  // Undefined when no change is waiting, and each value then comes from the member itself.
  const next = member.changes?.new_data;
  return (
    <RegisterCard
      title={next?.name || member.name}
      line={[staffType(next?.type || member.type), next?.field || member.field]}
      mark={<ChangePill changes={member.changes} />}
      status={<StatusPill {...member} />}
      button={{ text: 'Lihat Detail', onPress: open }}
    />
  );
}

/**
 * `years &&` leaves a missing number as it is, so that no unit is put behind nothing.
 */
export const staffFacts = (member: HumanResource, close: () => void) => [
  changedFact(member, 'Nama', 'name'),
  changedFact(member, 'Tipe', 'type', staffType),
  changedFact(member, 'Bidang', 'field'),
  changedFact(member, 'Pengalaman Kerja', 'experience', (years) => years && `${years} Tahun`),
  changedFile(member, 'CV/Resume', 'resume', close),
];
