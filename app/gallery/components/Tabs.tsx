/*
 * Shows TabView with a few tabs, with many tabs and with custom chip labels. Each view has its own
 * index state, so changing one leaves the others alone, and all three share one page renderer that
 * prints the tab's title.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { TabView } from '../../../components/tabs/TabView';
import { makeStyles, outlined } from '../../../foundation/theme';
import { Group } from '../Group';

const FEW = [
  { key: 'invoice', title: 'Invoice Financing', count: 12 },
  { key: 'po', title: 'PO Financing' },
];
/**
 * Only the tab at position 2, "Tagihan", gets a count; the rest carry undefined.
 */
const MANY = ['Semua', 'Status Pesanan', 'Tagihan', 'Pembayaran', 'Perubahan', 'Selesai'].map(
  (title, key) => ({ key, title, count: key === 2 ? 108 : undefined }),
);
const CHIPS = ['Tersedia (12)', 'Terpakai (3)', 'Dibatalkan (0)', 'Gagal (1)'].map((title) => ({
  key: title,
  title,
}));

export function Tabs() {
  const styles = useStyles();
  const [few, setFew] = useState(0);
  // Starts on the last of the six tabs, so the row opens at its far end. Removing a tab from MANY
  // would leave this index out of range.
  const [many, setMany] = useState(5);
  const [chip, setChip] = useState(0);
  const page = ({ title }: { title: string }) => <Text style={styles.page}>{`Isi ${title}`}</Text>;
  return (
    <Group title="TabView">
      <TabView tabs={FEW} index={few} onIndexChange={setFew} renderPage={page} />
      <TabView tabs={MANY} index={many} onIndexChange={setMany} renderPage={page} />
      <TabView
        lineless
        swipes={false}
        tabs={CHIPS}
        index={chip}
        onIndexChange={setChip}
        renderPage={page}
        renderLabel={({ title }, isChosen) => (
          <View style={[styles.chip, isChosen && styles.chosen]}>
            <Text style={styles.label}>{title}</Text>
          </View>
        )}
      />
    </Group>
  );
}

/**
 * chosen is applied after chip in the style array, so its border colour replaces the outlined one.
 * For the other chips the entry is false, which React Native ignores.
 */
const useStyles = makeStyles((c, text) => ({
  page: { ...text.regular14, padding: 16 },
  chip: { ...outlined(c), padding: 8, borderRadius: 16 },
  chosen: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  label: text.regular12,
}));
