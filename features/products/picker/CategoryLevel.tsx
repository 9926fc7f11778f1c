/*
 * Lists the categories of one level and hands the pressed row to the parent, which decides whether
 * to go deeper or finish. The list record is passed on whole to AppList, so loading and paging
 * stay with whoever made it.
 */
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { AppList } from '../../../components/list/AppList';
import { Bone } from '../../../components/list/Bone';
import type { CategoryChoice } from '../../../core/navigation/params';
import type { ListRecord } from '../../../core/state/listRecord';
import { IconCheckmark, IconChevronRight } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import type { CategoryRow } from '../types';

type CategoryLevelProps = {
  list: ListRecord<CategoryRow>;
  chosen?: CategoryChoice;
  /** Nothing lies below its rows. */
  isLast: boolean;
  /** The choice ends with this level. */
  isEnd: boolean;
  /**
   * Receives the whole row, also when the row is already chosen.
   */
  onChoose: (row: CategoryRow) => void;
};

/** The categories of one level. */
export function CategoryLevel({ list, chosen, isLast, isEnd, onChoose }: CategoryLevelProps) {
  const styles = useStyles();
  return (
    <AppList
      {...list}
      contentContainerStyle={styles.rows}
      skeleton={<Bone style={styles.bone} />}
      renderItem={({ item }) => {
        // Compared by label and not by the name on screen. The check for undefined keeps a row
        // without a label from matching when nothing is chosen.
        const isChosen = chosen !== undefined && item.label === chosen.label;
        return (
          <Press style={styles.row} onPress={() => onChoose(item)} aria-selected={isChosen}>
            <Text style={[styles.name, isChosen && styles.chosen]}>{item.name}</Text>
            {isChosen && isEnd ? (
              <IconCheckmark />
            ) : (
              !isLast && <IconChevronRight width={20} height={20} />
            )}
          </Press>
        );
      }}
    />
  );
}

/**
 * The list's own gap and top padding are set to 0, so the rows touch and only their bottom lines
 * part them.
 */
const useStyles = makeStyles((c, text) => ({
  rows: { gap: 0, paddingTop: 0 },
  bone: { marginTop: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: c.border,
  },
  name: { ...text.regular14, flexShrink: 1 },
  chosen: { color: c.secondaryLight },
}));
