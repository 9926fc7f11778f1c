/*
 * Lists the categories that a search has found, writing each as its path of names with arrows
 * between them. The parts come from `getCategoryParts`, and a press hands over the row itself, not
 * the part that was touched. If nothing was found, a text says so in place of the rows.
 */
import { Fragment } from 'react';
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { AppList } from '../../../components/list/AppList';
import { Bone } from '../../../components/list/Bone';
import { EmptyList } from '../../../components/list/EmptyList';
import type { ListRecord } from '../../../core/state/listRecord';
import { IconChevronRight } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import type { CategoryRow } from '../types';
import { getCategoryParts } from './paths';

type FoundCategoriesProps = {
  list: ListRecord<CategoryRow>;
  /**
   * The whole path is one button, so a press on a parent's name still chooses the found row.
   */
  onChoose: (row: CategoryRow) => void;
};

/** What a search has found on any level, each with its path. */
export function FoundCategories({ list, onChoose }: FoundCategoriesProps) {
  // Parts are keyed by position, which allows the same name twice in a path.
  const styles = useStyles();
  return (
    <AppList
      {...list}
      contentContainerStyle={styles.rows}
      skeleton={<Bone style={styles.bone} />}
      renderItem={({ item }) => (
        <Press style={styles.row} onPress={() => onChoose(item)}>
          {getCategoryParts(item).map((name, index) => (
            <Fragment key={index}>
              {index > 0 && <IconChevronRight width={16} height={16} />}
              <Text style={styles.name}>{name}</Text>
            </Fragment>
          ))}
        </Press>
      )}
      empty={
        <EmptyList
          title="Kategori Tidak ditemukan"
          description="Silakan tambahkan data untuk ditampilkan"
        />
      }
    />
  );
}

/**
 * A long path wraps onto further lines, so the row's height is a minimum and not fixed.
 */
const useStyles = makeStyles((c, text) => ({
  rows: { gap: 0, paddingTop: 0 },
  bone: { marginTop: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 4,
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: c.border,
  },
  name: { ...text.regular14, flexShrink: 1 },
}));
