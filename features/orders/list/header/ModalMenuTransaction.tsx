import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Sheet } from '../../../../components/sheets/Sheet';
import { IconDownload } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';

type TransactionMenuEntry = { id: string; name: string; description: string; icon: ReactElement };

const menus: readonly TransactionMenuEntry[] = [
  {
    id: 'report-download',
    name: 'Download Laporan',
    description: 'Unduh Laporan yang berisi riwayat pemesanan',
    icon: <IconDownload />,
  },
];

type ModalMenuTransactionProps = {
  visible: boolean;
  onClose: () => void;
  /** Gets the entry's `id`; the parent hides the sheet. */
  onSelect: (id: string) => void;
};

export function ModalMenuTransaction({ visible, onClose, onSelect }: ModalMenuTransactionProps) {
  return (
    <Sheet visible={visible} title="Lainnya" onClose={onClose} isWide>
      {menus.map(({ id, ...entry }) => (
        <ListMenuTransaction key={id} {...entry} onPress={() => onSelect(id)} />
      ))}
    </Sheet>
  );
}

type ListMenuTransactionProps = Omit<TransactionMenuEntry, 'id'> & { onPress: () => void };

function ListMenuTransaction({ name, description, icon, onPress }: ListMenuTransactionProps) {
  const styles = useStyles();
  return (
    <Press style={styles.row} onPress={onPress}>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      {icon}
    </Press>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { ...row, gap: 12, padding: 16 },
  texts: { flex: 1, gap: 2 },
  name: text.bold12,
  description: text.regular10,
}));
