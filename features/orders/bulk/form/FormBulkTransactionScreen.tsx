/*
 * Puts together the form on which orders are chosen and sent in as one action. Filter and keyword
 * live here and feed useBulkOrders, whose list feeds the cards and the submit bar. One selection,
 * keyed by invoice number, is shared by the cards, the bar, the tour and the submit hook, so a
 * change by one shows in the others. The bar's button only opens the question in BulkDialogs;
 * confirming it there starts the request.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { AppList } from '../../../../components/list/AppList';
import { EmptyList } from '../../../../components/list/EmptyList';
import { NoneFound } from '../../../../components/list/NoneFound';
import { orderChanges } from '../../../../components/orders/orderChanges';
import { Page } from '../../../../components/page/Page';
import type { ScreenProps } from '../../../../core/navigation/navigation';
import { makeStyles } from '../../../../foundation/theme';
import { bulkConfig } from '../texts';
import { BulkDialogs } from './BulkDialogs';
import { CardBulkTransaction } from './CardBulkTransaction';
import { SearchBar } from './SearchBar';
import { SubmitBar } from './SubmitBar';
import { filterQuery, initialFilter, type BulkFilter } from './filter';
import { invoicesOf, useBulkOrders } from './useBulkOrders';
import { useFormTour } from './useFormTour';
import { useSelection } from './useSelection';
import { useSubmitBulk } from './useSubmitBulk';

/** Accepts several new orders at once, or sends several accepted ones. */
export function FormBulkTransaction({ route }: ScreenProps<'form-bulk-transaction'>) {
  const {
    selected,
    tooltipWalkthrough,
    callback = orderChanges.notify,
    ...params
  } = route.params ?? {};
  // A link may name anything.
  const type = params.type === 'sent-order' ? params.type : 'accept-order';
  const styles = useStyles();
  const texts = bulkConfig[type];
  const [keyword, setKeyword] = useState('');
  // The courier from the route only seeds the first filter; later changes come from the filter
  // sheet. Opened with a courier, the list counts as narrowed from the start.
  const [filter, setFilter] = useState<BulkFilter>({
    ...initialFilter,
    shipping_agency_name: selected ? [selected] : [],
  });
  // filterQuery leaves out what is not set, so an untouched filter yields no keys. Product type
  // 'all' does yield one, '1,2', and counts as narrowing.
  const isNarrowed = keyword !== '' || Object.keys(filterQuery(filter)).length > 0;
  const selection = useSelection();
  const { list, total } = useBulkOrders({
    type,
    filter,
    keyword,
    // tour is declared further down, so this may run only after the render has passed that line;
    // called before it, the access would throw.
    onLoaded: (orders) => tour.begin(invoicesOf(orders)),
  });
  // Covers the orders loaded so far, which can be fewer than total, and skips those without an
  // invoice number.
  const loaded = invoicesOf(list.data ?? []);
  const tour = useFormTour({ type, asked: tooltipWalkthrough, selection, loaded });
  // After a partial failure only callback runs, so the form's own list is left as it is.
  const action = useSubmitBulk(type, selection, {
    reloadOwn: list.reload,
    onChanged: callback,
  });
  return (
    <>
      <Page
        title={texts.title}
        scrolls={false}
        footer={
          list.data && (
            <SubmitBar
              type={type}
              selection={selection}
              loaded={loaded}
              isNarrowed={isNarrowed}
              tour={tour}
              onSubmit={action.ask}
            />
          )
        }
      >
        <SearchBar
          type={type}
          filter={filter}
          tour={tour}
          onSearch={setKeyword}
          onFilterChange={setFilter}
        />
        <AppList
          {...list}
          keyExtractor={({ invoice_number }, index) => invoice_number ?? String(index)}
          ListHeaderComponent={
            list.data && (
              <Text style={styles.total}>{`Menampilkan ${total} ${texts.status_pesanan}`}</Text>
            )
          }
          renderItem={({ item, index }) => {
            const { invoice_number = '' } = item;
            // With ten chosen, isFull disables an eleventh card but leaves the ten free to be
            // unticked.
            const isChosen = selection.keys.includes(invoice_number);
            return (
              <CardBulkTransaction
                data={item}
                type={type}
                selected={isChosen}
                disabled={selection.isFull && !isChosen}
                onPress={() => selection.toggle(invoice_number)}
                tour={index === 0 ? tour.at('choice') : undefined}
              />
            );
          }}
          empty={
            isNarrowed ? (
              <NoneFound what="Pesanan" />
            ) : (
              <EmptyList title={`Belum ada ${texts.status_pesanan}`} />
            )
          }
          contentContainerStyle={styles.cards}
        />
      </Page>
      <BulkDialogs type={type} count={selection.keys.length} action={action} />
    </>
  );
}

const useStyles = makeStyles((_, text) => ({ total: text.regular12, cards: { gap: 10 } }));
