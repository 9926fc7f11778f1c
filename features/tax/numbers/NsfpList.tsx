import { View } from 'react-native';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { CardNsfp } from '../../../components/tax/CardNsfp';
import { useAppSelector } from '../../../core/state/appState';
import { VornaChip } from '../../../kit';
import { useTaxInvoice } from '../screen/useTaxInvoice';
import type { NsfpTab } from '../texts';
import { NsfpSheets } from './NsfpSheets';
import { useNsfpHandlers } from './useNsfpHandlers';
import { useNsfpList } from './useNsfpList';

/** One tab's serial numbers. */
export function NsfpList({ route }: { route: NsfpTab }) {
  const { action } = useTaxInvoice();
  const handlers = useNsfpHandlers();
  const { list, isSorted } = useNsfpList(route.key);
  const hasRows = list.data !== undefined && list.data.length > 0;
  return (
    <>
      <AppList
        {...list}
        contentContainerStyle={{ gap: 8 }}
        ListHeaderComponent={
          isSorted && hasRows ? <SortChip onPressClose={action.resetFilter} /> : undefined
        }
        renderItem={({ item }) => (
          <CardNsfp
            item={item}
            id={route.key}
            goToDetailTransaction={action.goToDetailTransaction}
            {...handlers.card}
          />
        )}
        empty={<EmptyList title="Belum ada data" />}
      />
      <NsfpSheets handlers={handlers} />
    </>
  );
}

function SortChip({ onPressClose }: { onPressClose: () => void }) {
  const title = useAppSelector(({ tax }) => tax.filterList[tax.filterNsfp.index]?.title);
  return (
    <View>
      <VornaChip close label={`Urutkan: ${title ?? ''}`} onPressClose={onPressClose} />
    </View>
  );
}
