/*
 * Shows the search box and a row of chips for the filter in force, and offers the choice between
 * goods and services that the filter sheet uses. The bar keeps only the typed text; the applied
 * type and category path come from the parent, which hears of a search through `onSearch` and
 * opens the sheet on `onFilter`. `TYPES` feeds both the chip's label and the choice, so the two
 * show the same names.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { SearchBox } from '../../../components/search/SearchBox';
import { IconCheckBlue, IconFilter } from '../../../foundation/icons';
import { chip, lineBelow, makeStyles } from '../../../foundation/theme';
import type { ProductFilter } from './useProducts';

type FilterBarProps = {
  /**
   * What the list is loaded with now, not what the open sheet shows before it is applied.
   */
  applied: ProductFilter;
  /**
   * Called with the text on submit, and with an empty one as soon as the box is cleared.
   */
  onSearch: (text: string) => void;
  /**
   * Each chip calls it, also those of an applied type or category: they open the sheet and remove
   * nothing themselves.
   */
  onFilter: () => void;
};

/** Stays above the products: the search by name, and what they are filtered by. */
export function FilterBar({ applied, onSearch, onFilter }: FilterBarProps) {
  const styles = useStyles();
  // Kept apart from `applied`, so typing alone loads nothing.
  const [text, setText] = useState('');
  const { type, path } = applied;
  const change = (next: string) => {
    setText(next);
    // Nothing is left to be submitted.
    if (next === '') onSearch('');
  };
  return (
    <View style={styles.bar}>
      <View style={styles.search}>
        <SearchBox
          placeholder="Cari nama produk"
          value={text}
          onChangeText={change}
          onSubmitEditing={() => onSearch(text)}
          autoComplete="off"
          autoCorrect={false}
        />
      </View>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        <Chip
          label="Filter"
          isActive={type !== undefined || path.length > 0}
          onPress={onFilter}
          hasIcon
        />
        {type && <Chip label={TYPES[type - 1]?.name} isActive onPress={onFilter} />}
        {path.map(({ value, label }) => (
          <Chip key={value} label={label} isActive onPress={onFilter} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `label` may be missing because the type's name is looked up by index.
 */
type ChipProps = { label?: string; isActive: boolean; hasIcon?: boolean; onPress: () => void };

/**
 * An active chip gets the check mark. The first one is active as soon as a type or a category is
 * applied.
 */
function Chip({ label, isActive, hasIcon = false, onPress }: ChipProps) {
  const styles = useStyles();
  return (
    <Press style={[styles.chip, isActive && styles.active]} onPress={onPress}>
      {hasIcon && <IconFilter width={16} height={16} />}
      <Text style={styles.label}>{label}</Text>
      {isActive && <IconCheckBlue width={16} height={16} />}
    </Press>
  );
}

/**
 * Without a `type` neither pill is chosen. Pressing the chosen one reports it again; it can't be
 * switched off here.
 */
type TypeChoiceProps = { type?: 1 | 2; onChange: (type: 1 | 2) => void };

/**
 * The order matters: the bar finds a name at `type - 1`, so type 2 reads index 1, "Jasa". `as
 * const` keeps the types as 1 and 2, as `onChange` demands.
 */
const TYPES = [
  { type: 1, name: 'Barang' },
  { type: 2, name: 'Jasa' },
] as const;

/** Goods or services. */
export function TypeChoice({ type: chosen, onChange }: TypeChoiceProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {TYPES.map(({ type, name }) => {
        const isChosen = type === chosen;
        return (
          <Press
            key={type}
            aria-pressed={isChosen}
            style={[styles.pill, isChosen && styles.chosen]}
            onPress={() => onChange(type)}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
          </Press>
        );
      })}
    </View>
  );
}

/**
 * Shared by the bar, its chips and the type choice. `active` and `chosen` come after the base
 * style in their arrays, so their colours win.
 */
const useStyles = makeStyles((c, text) => ({
  bar: { ...lineBelow(c), backgroundColor: c.container },
  search: { paddingHorizontal: 16, paddingTop: 12 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  chip: { ...chip(c), minHeight: 32 },
  active: { borderColor: c.secondary, backgroundColor: c.card },
  label: text.regular12,
  row: { flexDirection: 'row', gap: 8, padding: 16 },
  pill: { ...chip(c), paddingHorizontal: 20 },
  chosen: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  name: text.regular14,
  chosenName: { color: c.secondary },
}));
