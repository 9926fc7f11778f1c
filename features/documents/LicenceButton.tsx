import { ButtonMain } from '../../components/buttons/ButtonMain';
import { useNav } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import { asText } from '../../foundation/text';
import { selectNibStatus } from '../nib-registration/selectors';

const TITLES: Partial<Record<string, string>> = {
  'sedang direview': 'Lihat Status Pengajuan',
  'nib sudah disahkan': 'Lihat Status Pengajuan',
  ditolak: 'Revisi & Ajukan Ulang',
};

/** Leads a seller who has applied for a business licence to the application. */
export function LicenceButton() {
  const nav = useNav();
  const status = useAppSelector(selectNibStatus);
  const title = TITLES[asText(status).toLowerCase()];
  return title && <ButtonMain title={title} onPress={() => nav.navigate('register-nib')} />;
}
