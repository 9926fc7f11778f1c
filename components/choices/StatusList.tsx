/*
 * Turns the tabs of the order summary into rows and reports the pressed status. The tab for all
 * orders and the finished one become a single bold row each; another tab becomes a heading with a
 * row per child. The tab's `type_id` is added to a child on the press, since a status is
 * recognised by both numbers together.
 */
import { Text, View } from 'react-native';
import { DEFAULT_STATUS } from '../../foundation/constants/orders';
import { makeStyles } from '../../foundation/theme';
import type { TransactionSummary } from '../../services/types/order';
import { ListSelectStatus } from './ListSelectStatus';

/** A status of the order summary, or an entry of the parent's own list. */
export type StatusChoice = {
  id?: string | number | null;
  status_id?: number | null;
  type_id?: number | '' | null;
  name?: string | null;
};

type StatusListProps = {
  tabs: TransactionSummary;
  value?: StatusChoice | null;
  onChoose: (status: StatusChoice) => void;
};

const FINISHED = 6;

/** The statuses of the order list, tab by tab. Pressing the chosen one goes back to all. */
export function StatusList({ tabs, value, onChoose }: StatusListProps) {
  const styles = useStyles();
  // With status 3 of type 1 chosen, pressing it again reports the default, but status 3 under
  // another type is reported itself. The comparison is strict: a finished choice must come back
  // with `status_id` null, as it was reported, for a second press to undo it.
  const choose = (status: StatusChoice) => {
    const isSame = status.status_id === value?.status_id && status.type_id === value?.type_id;
    onChoose(isSame ? DEFAULT_STATUS : status);
  };
  return tabs.map(({ type_id, name, children = [] }, index) => {
    // The children of these two tabs aren't listed. Without a `value` neither row is marked, not
    // even the one for all.
    if (type_id === '' || type_id === FINISHED) {
      const isAll = type_id === '';
      const status = isAll ? DEFAULT_STATUS : { status_id: null, type_id, name: 'Selesai' };
      return (
        <ListSelectStatus
          key={index}
          title={status.name}
          titleStyle={styles.bold}
          active={isAll ? value?.status_id === 0 : value?.type_id === FINISHED}
          onPress={() => choose(status)}
        />
      );
    }
    return (
      <View key={index}>
        <Text style={[styles.bold, styles.heading]}>{name}</Text>
        {children
          ?.filter((status) => status.name !== 'filter')
          .map((status) => (
            <ListSelectStatus
              key={status.status_id}
              title={status.name}
              active={value?.status_id === status.status_id && value?.type_id === type_id}
              onPress={() => choose({ ...status, type_id })}
            />
          ))}
      </View>
    );
  });
}

const useStyles = makeStyles((_, text) => ({
  bold: text.bold14,
  heading: { paddingHorizontal: 16, paddingVertical: 12 },
}));
