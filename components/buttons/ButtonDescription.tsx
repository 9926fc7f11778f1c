/*
 * Renders one option in either of two modes and holds no choice itself: the parent passes what is
 * selected and reacts to the press. With multiple, a list of chosen options decides whether a
 * checkbox is ticked; without it, a plain true puts a check mark at the end of the row. The role
 * and state told to screen readers follow the same mode.
 */
import { Text, View } from 'react-native';
import { IconCheckBlue } from '../../foundation/icons';
import { makeStyles, openSans, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { Tick } from '../base/Tick';

type ButtonDescriptionProps = {
  title?: string;
  description?: string;
  onPress?: () => void;
  /** Several options may be chosen: a checkbox comes before the title. */
  multiple?: boolean;
  /** The chosen options, or whether this only one is chosen. */
  selectedItem?: readonly { value?: unknown }[] | boolean;
  value?: number | string;
  semiBold?: boolean;
};

/** One option of a choice list. */
export function ButtonDescription(props: ButtonDescriptionProps) {
  const { title, description, onPress, multiple = false, selectedItem, value, semiBold } = props;
  const styles = useStyles();
  const chosen = typeof selectedItem === 'object' ? selectedItem : undefined;
  // A checkbox needs a list to look in and a truthy value; a value of 0 or an empty string gets
  // none.
  const hasTick = multiple && Boolean(value) && chosen !== undefined;
  // Compared as text and strictly: the value 3 matches an item holding '3', but not one holding
  // the number 3.
  const isTicked = hasTick && chosen.some((item) => item.value === String(value));
  const isChosen = !multiple && selectedItem === true;
  return (
    <Press
      style={styles.area}
      onPress={onPress}
      role={hasTick ? 'checkbox' : 'button'}
      aria-checked={hasTick ? isTicked : undefined}
      aria-selected={isChosen || undefined}
      aria-label={title}
      accessibilityHint={description}
    >
      <View style={styles.row}>
        {hasTick && (
          <View style={styles.mark}>
            <Tick isOn={isTicked} />
          </View>
        )}
        <Text style={[styles.title, semiBold && styles.semiBold]}>{title}</Text>
        {isChosen && (
          <View style={[styles.mark, styles.end]}>
            <IconCheckBlue />
          </View>
        )}
      </View>
      {Boolean(description) && <Text style={styles.description}>{description}</Text>}
    </Press>
  );
}

/**
 * Mark and title share the row's width 1 to 9, but the mark never gets less than 28 points, so the
 * 20-point tick fits.
 */
const useStyles = makeStyles((c, text) => ({
  area: { justifyContent: 'center', minHeight: 44, paddingVertical: 8 },
  row,
  mark: { flex: 1, minWidth: 28 },
  end: { alignItems: 'flex-end' },
  title: { ...text.regular14, flex: 9 },
  semiBold: { fontFamily: openSans.semiBold },
  description: { ...text.regular12, marginTop: 4, color: c.textInactive },
}));
