import { Text, View } from 'react-native';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { RegisterCard } from '../../components/register/RegisterCard';
import { ChangePill, StatusPill } from '../../components/register/pills';
import { useNav } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import { formatDate } from '../../foundation/dates';
import { IconDocument } from '../../foundation/icons';
import { asText } from '../../foundation/text';
import { makeStyles, useColors } from '../../foundation/theme';
import { hasMembers } from '../../foundation/values';
import { selectNibStatus } from '../nib-registration/selectors';
import type { ListedDocument } from './certificate';
import { reviewOf } from './documentDetail';
import { useChangeDocument } from './useChangeDocument';

type DocumentCardProps = { document: ListedDocument; onDetail: () => void };

/** One kind of document, whether or not the seller has given it. */
export function DocumentCard({ document, onDetail }: DocumentCardProps) {
  const { type, name, data } = document;
  const styles = useStyles();
  const { secondary } = useColors();
  const change = useChangeDocument();
  const isGiven = hasMembers(data);
  const review = reviewOf(document);
  return (
    <RegisterCard
      title={isGiven && <Text style={styles.number}>{data?.doc_number}</Text>}
      mark={<Text style={styles.time}>{formatDate(data?.createdAt, 'DD MMM YYYY, HH:mm:ss')}</Text>}
      status={isGiven && <StatusPill {...review} />}
      button={
        isGiven
          ? { text: 'Lihat Detail', onPress: onDetail }
          : { text: 'Ubah', onPress: () => change(document) }
      }
    >
      <View style={styles.row}>
        <IconDocument color={secondary} />
        <View style={styles.names}>
          <Text style={styles.name}>{name}</Text>
          <ChangePill {...review} />
        </View>
      </View>
      {!isGiven && type === 'nib_file' && <LicenceButton />}
    </RegisterCard>
  );
}

const TITLES: Partial<Record<string, string>> = {
  'sedang direview': 'Lihat Status Pengajuan',
  'nib sudah disahkan': 'Lihat Status Pengajuan',
  ditolak: 'Revisi & Ajukan Ulang',
};

/** Leads a seller who has applied for a business licence to the application. */
function LicenceButton() {
  const nav = useNav();
  const status = useAppSelector(selectNibStatus);
  const title = TITLES[asText(status).toLowerCase()];
  return title && <ButtonMain title={title} onPress={() => nav.navigate('register-nib-detail')} />;
}

const useStyles = makeStyles((c, text) => ({
  number: { ...text.bold12, color: c.secondary },
  time: { ...text.regular12, color: c.textInactive },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  names: { flex: 1, gap: 4 },
  name: text.regular14,
}));
