/*
 * Draws a row that scrolls sideways: the Filter button, then a chip for each status in the tab's
 * summary entry. The counts and the filter mark come from the transaction state, the chosen status
 * from the props. A press changes nothing here but is reported through onChoose or onFilter, so
 * the parent holds the choice.
 */
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { useStyles as useOrderStyles, viewCountBadge } from '../../../components/orders/styles';
import { useChosenInView } from '../../../components/tabs/useChosenInView';
import { useAppSelector } from '../../../core/state/appState';
import { IconFilter } from '../../../foundation/icons';
import { makeStyles, row } from '../../../foundation/theme';
import type { TransactionSummaryStatus } from '../../../services/types/order';
import type { OrderListKey } from './useOrders';

type FilterProps = OrderListKey & {
  onChoose: (status: number) => void;
  onFilter: () => void;
};

/**
 * One shared array, so that the fallback is the same reference in each render.
 */
const NO_CHIPS: TransactionSummaryStatus[] = [];

/** The statuses of a summary tab with their counts, and the way to the filter. */
export function Filter({ type, status: chosen, onChoose, onFilter }: FilterProps) {
  const styles = useStyles();
  const looks = useOrderStyles();
  const hasFilter = useAppSelector((state) => state.transaction.filterSelected);
  const tab = useAppSelector(({ transaction }) =>
    transaction.summary.data.find(({ type_id }) => type_id === type),
  );
  // An empty type, a tab that the summary lacks or one without children leaves the Filter button
  // alone in the row.
  const chips = (type !== '' && tab?.children) || NO_CHIPS;
  // 0 stands for no choice, and no chip has that id. Inside this component row means these props
  // and hides the imported style of that name, which useStyles below still uses.
  const { row, place } = useChosenInView(chosen ?? 0);
  return (
    <ScrollView
      {...row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      <Press
        aria-pressed={hasFilter}
        style={[styles.filter, hasFilter ? looks.filterButtonActive : looks.filterButton]}
        onPress={onFilter}
      >
        <IconFilter width={16} height={16} />
        <Text style={styles.filterName}>Filter</Text>
      </Press>
      {chips.map(({ status_id = 0, name, count = 0 }) => {
        // An entry without an id has become 0 by default and is left out as well: of the ids 8, 0
        // and none, just 8 gets a chip.
        if (status_id === 0) return null;
        const isChosen = status_id === chosen;
        return (
          <Press
            key={status_id}
            {...place(status_id)}
            aria-pressed={isChosen}
            style={[styles.chip, isChosen ? looks.filterButtonActive : looks.filterButton]}
            onPress={() => onChoose(status_id)}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
            {count > 0 && (
              <View style={viewCountBadge(count)}>
                <Text style={styles.count}>{count}</Text>
              </View>
            )}
          </Press>
        );
      })}
    </ScrollView>
  );
}

/**
 * A ScrollView grows to fill its parent by default. Without flexGrow 0 on the bar it would take
 * height from the list under it.
 */
const useStyles = makeStyles((c, text) => ({
  bar: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 10, paddingHorizontal: 16, paddingVertical: 4 },
  filter: { ...row, gap: 8, height: 40, paddingHorizontal: 12 },
  filterName: text.semiBold12,
  chip: {
    ...row,
    justifyContent: 'center',
    gap: 6,
    minWidth: 120,
    height: 40,
    paddingHorizontal: 12,
  },
  name: text.semiBold10,
  chosenName: { color: c.secondary },
  count: { ...text.bold10, lineHeight: 14, color: c.container },
}));
