/*
 * A search box above a row of chips that scrolls sideways, one chip for each sort order. Neither
 * the keyword nor the chosen sort is kept here: both come in as props, and typing or pressing a
 * chip just calls back, so nothing looks different until the parent passes the new value down. The
 * chips are drawn from a single table, whose keys go to the parent and whose texts are shown and
 * read out.
 */
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { FormTextSearch } from '../../../components/search/FormTextSearch';
import { useChosenInView } from '../../../components/tabs/useChosenInView';
import { chip, lineBelow, makeStyles } from '../../../foundation/theme';

/**
 * The chips stand in the order of these entries. StaffSort is derived from the keys, so a new
 * entry brings both its chip and its permitted value.
 */
const SORTS = {
  createdAt_desc: 'Terbaru',
  name_asc: 'Nama Menaik',
  name_desc: 'Nama Menurun',
  experience_asc: 'Pengalaman Kerja Tersingkat',
  experience_desc: 'Pengalaman Kerja Terlama',
} as const;

export type StaffSort = keyof typeof SORTS;

type StaffFilterProps = {
  keyword: string;
  onKeyword: (keyword: string) => void;
  /** None until the seller chooses one. */
  sort?: StaffSort;
  onSort: (sort: StaffSort) => void;
};

/** Finds members of the staff by name and sorts them. */
export function StaffFilter({ keyword, onKeyword, sort, onSort }: StaffFilterProps) {
  const styles = useStyles();
  // `row` belongs on the scroll view and `place(key)` on each chip, under the same key that `sort`
  // uses. While `sort` is undefined no key equals it, so no chip is checked.
  const { row, place } = useChosenInView<string>(sort);
  return (
    <View style={styles.bar}>
      <View style={styles.search}>
        <FormTextSearch bordered placeholder="Cari Nama" value={keyword} onChangeText={onKeyword} />
      </View>
      <ScrollView
        {...row}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {Object.entries(SORTS).map(([key, label]) => (
          <Press
            key={key}
            {...place(key)}
            style={[styles.chip, key === sort && styles.chosen]}
            onPress={() => onSort(key as StaffSort)}
            role="radio"
            aria-checked={key === sort}
            aria-label={label}
          >
            <Text style={styles.label}>{label}</Text>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { ...lineBelow(c), backgroundColor: c.container },
  search: { ...lineBelow(c), paddingHorizontal: 16, paddingVertical: 12 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  chip: { ...chip(c), backgroundColor: c.card },
  chosen: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  label: text.regular12,
}));
