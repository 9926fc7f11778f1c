/*
 * Lists the jobs that a company has done and lets the seller add, change, delete or look into
 * them. The component keeps no state: it hands the register, the texts and the navigation
 * callbacks to `RegisterPage`. `renderCard` draws a row, and its button calls `open`; `facts` then
 * supplies the lines of the detail.
 */
import { FileLink } from '../../../components/register/FileLink';
import { RegisterCard } from '../../../components/register/RegisterCard';
import { RegisterPage } from '../../../components/register/RegisterPage';
import type { Fact } from '../../../components/register/register.types';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { setCurrency } from '../../../foundation/money';
import type { WorkExperience } from '../../../services/types/companyRecords';
import { experience } from './store';

/** The jobs that the company has done. */
export function JobExp({ route }: ScreenProps<'jobExp'>) {
  const nav = useNav();
  return (
    <RegisterPage
      route={route}
      title="Pengalaman Pekerjaan"
      register={experience}
      add={{ text: 'Tambah Pengalaman Pekerjaan', onPress: () => nav.navigate('formJobExp') }}
      edit={{
        text: 'Ubah',
        // The whole row travels as a parameter, where the shareholder list passes an id only.
        onPress: (item) => nav.navigate('formJobExp', { action: 'edit', item }),
      }}
      removal={{
        title: 'Hapus Pengalaman Pekerjaan',
        question: 'Apakah yakin akan menghapus pegalaman pekerjaan ini?',
        done: 'Pengalaman pekerjaan telah dihapus.',
      }}
      saved={{
        add: 'Pengalaman pekerjaan telah ditambahkan.',
        edit: 'Pengalaman pekerjaan telah diubah.',
      }}
      opens="detail"
      renderCard={renderCard}
      detail={{ title: 'Detail Pengalaman Kerja', facts }}
    />
  );
}

/**
 * The employer and year form one line, as in "PT Maju Jaya • 2021".
 */
const renderCard = (job: WorkExperience, open: () => void) => (
  <RegisterCard
    title={job.job_name}
    line={[job.employer, job.year]}
    button={{ text: 'Lihat Detail', onPress: open }}
  />
);

/**
 * A value of 425000000 reads "Rp425.000.000"; when `setCurrency` gives null or undefined, "Rp"
 * stands alone instead of "Rpundefined".
 */
const facts = (job: WorkExperience, close: () => void): Fact[] => [
  { label: 'Nama Pekerjaan', value: job.job_name },
  { label: 'Pemberi Pekerjaan', value: job.employer },
  { label: 'Nilai Pekerjaan', value: `Rp${setCurrency(job.job_value) ?? ''}` },
  { label: 'Tahun Pekerjaan', value: job.year },
  {
    label: 'Bukti Pekerjaan',
    value: job.evidence && <FileLink file={job.evidence} close={close} />,
  },
];
