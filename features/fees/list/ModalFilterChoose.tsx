/*
 * Lists the sortings in a sheet, marks the one in force and hands the pressed one to the caller.
 * It neither remembers the choice nor closes itself. The marked row can be pressed as well, which
 * lets the caller treat that as taking the sorting back.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCheckmark } from '../../../foundation/icons';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';
import { SORTINGS, type Sorting } from './sorting';

type ModalFilterChooseProps = {
  visible: boolean;
  /**
   * Undefined while nothing is chosen; then no row is marked.
   */
  value?: Sorting;
  onClose: () => void;
  onChoosePress: (sorting: Sorting) => void;
};

export function ModalFilterChoose(props: ModalFilterChooseProps) {
  const styles = useStyles();
  return (
    <Sheet visible={props.visible} title="Pilih Urutan" onClose={props.onClose}>
      {SORTINGS.map((sorting) => {
        // Compared by id, so an equal sorting from another object is marked, too.
        const isChosen = sorting.id === props.value?.id;
        return (
          <View key={sorting.id} style={styles.row}>
            <Press
              style={styles.option}
              onPress={() => props.onChoosePress(sorting)}
              aria-selected={isChosen}
            >
              <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
                {sorting.name}
              </Text>
              {isChosen && <IconCheckmark width={16} height={16} />}
            </Press>
          </View>
        );
      })}
    </Sheet>
  );
}

/**
 * `chosen` is laid over `name` and replaces its font. `flexShrink` makes a long name give way to
 * the checkmark.
 */
const useStyles = makeStyles((c, text) => ({
  row: lineBelow(c),
  option: { ...row, gap: 8, minHeight: 48 },
  name: { ...text.regular14, flexShrink: 1 },
  chosen: { ...text.semiBold14, color: c.secondary },
}));
