import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { InputTextSearch } from '../../../../components/search/InputTextSearch';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { IconCarretDown, IconFilter } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import { bulkConfig, type BulkType } from '../texts';
import type { Tour } from './useFormTour';

type SearchBarProps = {
  type: BulkType;
  /** The one that the list is filtered by. */
  courier: string | undefined;
  tour: Tour;
  onSearch: (keyword: string) => void;
  onFilter: () => void;
};

export function SearchBar({ type, courier, tour, onSearch, onFilter }: SearchBarProps) {
  const styles = useStyles();
  const isSending = type === 'sent-order';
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
        <Press style={styles.filter} onPress={onFilter}>
          <Text style={styles.filterName}>
            {isSending ? `Kurir: ${courier ?? 'Semua'}` : 'Filter'}
          </Text>
          {isSending ? <IconCarretDown /> : <IconFilter width={16} height={16} />}
        </Press>
      </TooltipWalkthrough>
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
