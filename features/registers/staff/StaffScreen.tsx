/*
 * The staff register as a page of cards with tabs, a filter, a detail view and the ways to add,
 * edit and remove. Sort and keyword live here: the filter changes them, and the page receives them
 * as its query. The register from the store supplies the data, and the two functions at the end
 * turn a member into a card and into the facts of the detail view.
 */
import { useState } from 'react';
import { RegisterCard } from '../../../components/register/RegisterCard';
import { RegisterPage } from '../../../components/register/RegisterPage';
import { changedFact, changedFile } from '../../../components/register/changedFact';
import { ChangePill, StatusPill } from '../../../components/register/pills';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import type { HumanResource } from '../../../services/types/companyRecords';
import { StaffFilter, type StaffSort } from './StaffFilter';
import { staff } from './store';
import { staffType } from './types';

/** Who works for the company. */
export function CompanySdm({ route }: ScreenProps<'companySdm'>) {
  const nav = useNav();
  // The first list is sorted by newest, so that chip is checked from the start. Undefined means
  // that no sort is chosen, which is the state after a change of tab.
  const [sort, setSort] = useState<StaffSort | undefined>('createdAt_desc');
  const [keyword, setKeyword] = useState('');
  // After a save, and when its message is closed, the whole list shows again.
  const [answered, setAnswered] = useState(route.params);
  // New params are noticed by identity and remembered at once, so the keyword is cleared once per
  // arrival and the render does not loop. The sort stays as it was.
  if (answered !== route.params) {
    setAnswered(route.params);
    setKeyword('');
  }
  return (
    <RegisterPage
      route={route}
      title="SDM"
      register={staff}
      hasTabs
      covers="init"
      pulls="init"
      query={{ sort, keyword }}
      onTab={() => {
        // Each tab starts without a sort or keyword, so nothing carried over from the previous tab
        // narrows its list.
        setSort(undefined);
        setKeyword('');
      }}
      add={{
        text: '+ Tambah SDM',
        isInHeader: true,
        onPress: () => nav.navigate('formCompanySdm'),
      }}
      edit={{
        text: 'Ubah SDM',
        // The whole item travels with its id, so the form can be given the record as it stands in
        // the list.
        onPress: (item) => nav.navigate('formCompanySdm', { action: 'edit', id: item._id, item }),
      }}
      removal={{
        title: 'Hapus SDM',
        question: 'Apakah yakin akan menghapus SDM ini?',
        done: 'SDM telah dihapus.',
      }}
      saved={{ add: 'SDM telah ditambahkan.', edit: 'SDM telah diubah.' }}
      opens="detail"
      renderCard={renderStaffCard}
      detail={{ title: 'Detail SDM', facts: staffFacts }}
    >
      <StaffFilter keyword={keyword} onKeyword={setKeyword} sort={sort} onSort={setSort} />
    </RegisterPage>
  );
}

/** What it says once the admins agree. */
function renderStaffCard(member: HumanResource, open: () => void) {
  // Proposed values win over stored ones, field by field. Because of `||`, an empty text or a 0 in
  // the proposal falls back to the stored value too.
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

const staffFacts = (member: HumanResource, close: () => void) => [
  changedFact(member, 'Nama', 'name'),
  changedFact(member, 'Tipe', 'type', staffType),
  changedFact(member, 'Bidang', 'field'),
  changedFact(member, 'Pengalaman Kerja', 'experience', (years) => years && `${years} Tahun`),
  changedFile(member, 'CV/Resume', 'resume', close),
];
