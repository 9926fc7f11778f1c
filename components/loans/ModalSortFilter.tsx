/*
 * Lists options in a sheet and reports the one that is pressed. One of two row components draws
 * the options: radio rows, or text rows that may carry a description. The sheet holds no selection
 * of its own; it compares each option with the caller's value and leaves both closing and storing
 * the choice to the caller.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import {
  IconCheckBlue,
  IconInfoDisable,
  IconRadio,
  IconRadioInactive,
} from '../../foundation/icons';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { Sheet } from '../sheets/Sheet';

/**
 * Ids are compared strictly, so a value with the id '7' doesn't mark the option with the id 7.
 * Only the id decides; name and description are for display.
 */
export type SortFilterOption = { id?: number | string; name?: string; description?: string };

export type ModalSortFilterProps = {
  visible: boolean;
  title?: string;
  entries?: readonly SortFilterOption[];
  /**
   * With null or undefined, the option without an id is marked, such as "Semua Status" in
   * FILTER.PO_FINANCING. If each option has an id, none is marked.
   */
  value?: SortFilterOption | null;
  /** "list-description" for options that are explained. */
  type?: string;
  radioType?: boolean;
  /** An icon beside the title explains the options. */
  infoStatus?: boolean;
  /**
   * Called by the icon beside the title, so it matters only together with infoStatus.
   */
  onInfoStatus?: () => void;
  onClose: () => void;
  /**
   * Called for the marked option too. The sheet doesn't call onClose after it.
   */
  onChoosePress: (option: SortFilterOption) => void;
  /** A sheet over this one. */
  children?: ReactNode;
};

/** The options of a sort or filter field. */
export function ModalSortFilter(props: ModalSortFilterProps) {
  const { title = 'Pilih Urutan', entries = [], value, type, radioType = false } = props;
  // Both candidates are declared at module level and take the same props. A component created in
  // here would be a new type at each render, and React would remount all the rows.
  const Option = radioType ? RadioOption : TextOption;
  return (
    <Sheet
      visible={props.visible}
      title={title}
      titleEnd={
        props.infoStatus && (
          <ButtonIcon icon={<IconInfoDisable />} label="Penjelasan" onPress={props.onInfoStatus} />
        )
      }
      isWide
      onClose={props.onClose}
    >
      {entries.map((option, index) => (
        <Option
          key={index}
          option={option}
          // An option without an id stands for no choice.
          isActive={option.id === value?.id}
          isListed={type === 'list-description'}
          isLast={index === entries.length - 1}
          onPress={() => props.onChoosePress(option)}
        />
      ))}
      {props.children}
    </Sheet>
  );
}

/**
 * Shared by both kinds of row so that they can be swapped; isListed and isLast are read by the
 * text row only.
 */
type OptionProps = {
  option: SortFilterOption;
  isActive: boolean;
  isListed: boolean;
  isLast: boolean;
  onPress: () => void;
};

/**
 * Shows the name alone, even if the option has a description, and draws its line under the last
 * row as well.
 */
function RadioOption({ option, isActive, onPress }: OptionProps) {
  const styles = useStyles();
  return (
    <Press
      role="radio"
      aria-checked={isActive}
      style={[styles.row, styles.inset, styles.line]}
      onPress={onPress}
    >
      {isActive ? <IconRadio /> : <IconRadioInactive />}
      <Text style={styles.radioName}>{option.name}</Text>
    </Press>
  );
}

/**
 * Has two looks. Listed rows are inset, have a bold name and are parted by lines: of three
 * options, the first two get one. Plain rows use the small text for the name and have no lines.
 */
function TextOption({ option, isActive, isListed, isLast, onPress }: OptionProps) {
  const styles = useStyles();
  // False for an option that isn't chosen, which React Native skips in a style array. It comes
  // last in those arrays so that its colour wins.
  const active = isActive && styles.active;
  return (
    <Press
      role="radio"
      aria-checked={isActive}
      style={[
        styles.row,
        isListed ? styles.inset : styles.plain,
        isListed && !isLast && styles.line,
      ]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text style={[isListed ? styles.listedName : styles.name, active]}>{option.name}</Text>
        {Boolean(option.description) && (
          <Text style={[styles.name, active]}>{option.description}</Text>
        )}
      </View>
      {isActive && <IconCheckBlue width={16} height={16} />}
    </Press>
  );
}

/**
 * "inset" uses a margin at the sides where "plain" uses padding, so the line of a listed row stops
 * 16 short of both edges while a plain row can be pressed across the full width.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 12, minHeight: 48 },
  inset: { marginHorizontal: 16, paddingVertical: 12 },
  plain: { padding: 16 },
  line: lineBelow(c),
  texts: { flex: 1, gap: 4 },
  radioName: { ...text.medium14, flex: 1 },
  listedName: text.bold14,
  name: { ...text.regular12, lineHeight: 18 },
  active: { color: c.secondary },
}));
