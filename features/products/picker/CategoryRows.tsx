/*
 * Draws category rows in two ways: the rows of one level, with the chosen one marked, and the
 * results of a search, each with its full path. Both go through one shared list that sets spacing
 * and skeleton, and both report a press by handing the row to the parent.
 */
import { Fragment } from 'react';
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { AppList, type AppListProps } from '../../../components/list/AppList';
import { Bone } from '../../../components/list/Bone';
import { NoneFound } from '../../../components/list/NoneFound';
import type { CategoryChoice } from '../../../core/navigation/params';
import type { ListRecord } from '../../../core/state/listRecord';
import { IconCheckmark, IconChevronRight } from '../../../foundation/icons';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';
import type { CategoryRow } from '../types';
import { getCategoryParts } from './paths';

type CategoriesProps = {
  list: ListRecord<CategoryRow>;
  onChoose: (row: CategoryRow) => void;
};

/**
 * `isLast` removes the arrows, while `isEnd` allows the checkmark. They are separate because a
 * choice may end on a level that still has others below it.
 */
type CategoryLevelProps = CategoriesProps & {
  chosen?: CategoryChoice;
  /** Nothing lies below its rows. */
  isLast: boolean;
  /** The choice ends with this level. */
  isEnd: boolean;
};

/** The categories of one level. */
export function CategoryLevel({ list, chosen, isLast, isEnd, onChoose }: CategoryLevelProps) {
  const styles = useStyles();
  return (
    <Rows
      {...list}
      renderItem={({ item }) => {
        // Without a choice no row is marked. A chosen row gets the checkmark only if `isEnd` is
        // set; otherwise it keeps its arrow, unless the level is the last.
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

/** What a search has found on any level, each with its path. */
export function FoundCategories({ list, onChoose }: CategoriesProps) {
  // A path of three names gets two arrows, as none stands before the first. The index serves as
  // key, so equal names within one path do not clash.
  const styles = useStyles();
  return (
    <Rows
      {...list}
      renderItem={({ item }) => (
        <Press style={[styles.row, styles.path]} onPress={() => onChoose(item)}>
          {getCategoryParts(item).map((name, index) => (
            <Fragment key={index}>
              {index > 0 && <IconChevronRight width={16} height={16} />}
              <Text style={styles.name}>{name}</Text>
            </Fragment>
          ))}
        </Press>
      )}
      empty={<NoneFound what="Kategori" />}
    />
  );
}

/**
 * The spread comes first, so the spacing and skeleton set here win over any that a caller passes.
 * Whatever else a caller gives, such as `empty`, reaches AppList unchanged.
 */
const Rows = (list: AppListProps<CategoryRow>) => (
  <AppList
    {...list}
    contentContainerStyle={{ gap: 0, paddingTop: 0 }}
    skeleton={<Bone style={{ marginTop: 16 }} />}
  />
);

const useStyles = makeStyles((c, text) => ({
  row: { ...row, ...lineBelow(c), justifyContent: 'space-between', gap: 12, minHeight: 48 },
  path: { flexWrap: 'wrap', alignContent: 'center', justifyContent: 'flex-start', gap: 4 },
  name: { ...text.regular14, flexShrink: 1 },
  chosen: { color: c.secondaryLight },
}));
