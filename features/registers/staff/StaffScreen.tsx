import { useState } from 'react';
import { RegisterPage } from '../../../components/register/RegisterPage';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { StaffFilter, type StaffSort } from './StaffFilter';
import { renderStaffCard, staffFacts } from './staffEntry';
import { staff } from './store';

/** Who works for the company. */
export function CompanySdm({ route }: ScreenProps<'companySdm'>) {
  const nav = useNav();
  const [sort, setSort] = useState<StaffSort | undefined>('createdAt_desc');
  const [keyword, setKeyword] = useState('');
  // A save, and the word of it that the seller closes, show the whole list again.
  const [answered, setAnswered] = useState(route.params);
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
        onPress: (item) => nav.navigate('formCompanySdm', { action: 'edit', id: item._id, item }),
      }}
      removal={{
        title: 'Hapus SDM',
        question: 'Apakah yakin akan menghapus SDM ini?',
        done: 'SDM telah dihapus.',
      }}
      saved={{ add: 'SDM telah ditambahkan.', edit: 'SDM telah diubah.' }}
      reloads={{ removed: 'tab', add: 'tab', edit: 'tab' }}
      opens="detail"
      renderCard={renderStaffCard}
      detail={{ title: 'Detail SDM', facts: staffFacts }}
    >
      <StaffFilter keyword={keyword} onKeyword={setKeyword} sort={sort} onSort={setSort} />
    </RegisterPage>
  );
}
