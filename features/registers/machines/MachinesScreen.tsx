/*
 * Lists the machines and tools of a company by giving `RegisterPage` the register, the texts and
 * the ways to the form. There is no detail here: the dots on a card call `open`, which leads to
 * the choices to change or delete.
 */
import { RegisterCard } from '../../../components/register/RegisterCard';
import { RegisterPage } from '../../../components/register/RegisterPage';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import type { MachineEquipment } from '../../../services/types/companyRecords';
import { machines } from './store';

/** What the company works with. */
export function Machinery({ route }: ScreenProps<'tools'>) {
  const nav = useNav();
  return (
    <RegisterPage
      route={route}
      title="Mesin & Peralatan"
      register={machines}
      pulls="pulldown"
      add={{ text: 'Tambah Mesin & Peralatan', onPress: () => nav.navigate('formTools') }}
      edit={{
        text: 'Ubah Mesin & Peralatan',
        // The form fills its fields from this row and makes no request for the record, so the
        // whole item has to go along.
        onPress: (item) => nav.navigate('formTools', { action: 'edit', item }),
      }}
      removal={{
        title: 'Hapus Mesin & Peralatan',
        question: 'Apakah yakin akan menghapus Mesin & Peralatan ini?',
        done: 'Mesin & peralatan telah dihapus.',
      }}
      saved={{
        add: 'Mesin & peralatan telah ditambahkan.',
        edit: 'Mesin & peralatan telah diubah.',
      }}
      opens="choices"
      renderCard={renderCard}
    />
  );
}

/**
 * The dots are on every card, whereas a shareholder's card leaves them out in some states.
 */
const renderCard = (machine: MachineEquipment, open: () => void) => (
  <RegisterCard
    title={machine.machinery_name}
    onMore={open}
    facts={[
      ['Tahun Pembuatan', machine.production_year],
      ['Jumlah', machine.amount],
    ]}
  />
);
