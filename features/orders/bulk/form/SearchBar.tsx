/*
 * Shows the search field and the button that opens the filter sheet. Typed text goes to onSearch
 * through the debounced field, and an applied filter goes to onFilterChange; both values are kept
 * by the caller. Only whether the sheet is open is held here.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { WhileOpen } from '../../../../components/presenter/WhileOpen';
import { InputTextSearch } from '../../../../components/search/InputTextSearch';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { IconCarretDown, IconFilter } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import { bulkConfig, type BulkType } from '../texts';
import { ModalFilterTransaction } from './ModalFilterTransaction';
import type { BulkFilter } from './filter';
import type { Tour } from './useFormTour';

type SearchBarProps = {
  type: BulkType;
  filter: BulkFilter;
  /**
   * Used for the 'filter' step, which only the 'sent-order' tour has; with 'accept-order' the
   * bubble stays hidden.
   */
  tour: Tour;
  onSearch: (keyword: string) => void;
  /**
   * Called some time after the sheet was told to close, not at the press itself.
   */
  onFilterChange: (filter: BulkFilter) => void;
};

/** What the orders are searched and filtered by. */
export function SearchBar(props: SearchBarProps) {
  const { type, filter, tour, onSearch, onFilterChange } = props;
  const styles = useStyles();
  const isSending = type === 'sent-order';
  // Drives WhileOpen as well as the sheet, whose draft has to start from the current filter at
  // each opening.
  const [isFiltering, setFiltering] = useState(false);
  // Takes the first chosen courier alone: for sending, A and B give 'Kurir: A', and an empty
  // choice gives 'Kurir: Semua'.
  const [courier = 'Semua'] = filter.shipping_agency_name;
  return (
    <View style={styles.search}>
      <View style={styles.field}>
        <InputTextSearch
          placeholder={bulkConfig[type].placeholder_search}
          debounce={350}
          onChangeText={onSearch}
        />
      </View>
      <TooltipWalkthrough {...tour.at('filter')}>
        <Press style={styles.filter} onPress={() => setFiltering(true)}>
          <Text style={styles.filterName}>{isSending ? `Kurir: ${courier}` : 'Filter'}</Text>
          {isSending ? <IconCarretDown /> : <IconFilter width={16} height={16} />}
        </Press>
      </TooltipWalkthrough>
      <WhileOpen visible={isFiltering}>
        <ModalFilterTransaction
          visible={isFiltering}
          value={filter}
          onFilterChange={onFilterChange}
          onClose={() => setFiltering(false)}
        />
      </WhileOpen>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  search: {
    ...row,
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: c.container,
  },
  field: { flex: 1 },
  filter: { ...row, gap: 4, minHeight: 44 },
  filterName: text.semiBold12,
}));
