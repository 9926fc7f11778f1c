import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Tick } from '../../../../components/base/Tick';
import { ButtonMain, TooltipWalkthrough } from '../../../../components/basic';
import { InputTextSearch } from '../../../../components/form';
import { AppList } from '../../../../components/list/AppList';
import { EmptyList } from '../../../../components/list/EmptyList';
import { Page } from '../../../../components/page/Page';
import type { ScreenProps } from '../../../../core/navigation/navigation';
import { IconCarretDown, IconFilter } from '../../../../foundation/icons';
import { makeStyles } from '../../../../foundation/theme';
import { bulkConfig, walkthroughConfig } from '../texts';
import { BulkDialogs } from './BulkDialogs';
import { CardBulkTransaction } from './CardBulkTransaction';
import { ModalFilterTransaction } from './ModalFilterTransaction';
import { initialFilter, type BulkFilter } from './filter';
import { invoicesOf, useBulkOrders } from './useBulkOrders';
import { useFormTour } from './useFormTour';
import { useSelection } from './useSelection';
import { useSubmitBulk } from './useSubmitBulk';

/** Accepts several new orders at once, or sends several accepted ones. */
export function FormBulkTransaction({ route }: ScreenProps<'form-bulk-transaction'>) {
  const { selected, tooltipWalkthrough, callback, ...params } = route.params ?? {};
  // A link may name anything.
  const type = params.type === 'sent-order' ? params.type : 'accept-order';
  const styles = useStyles();
  const texts = bulkConfig[type];
  const [keyword, setKeyword] = useState('');
  const [isFiltering, setFiltering] = useState(false);
  const [filter, setFilter] = useState<BulkFilter>({
    ...initialFilter,
    shipping_agency_name: selected ? [selected] : [],
  });
  const selection = useSelection();
  const { list, total } = useBulkOrders({
    type,
    filter,
    keyword,
    onLoaded: (orders) => tour.begin(invoicesOf(orders)),
  });
  const loaded = invoicesOf(list.data ?? []);
  const tour = useFormTour({ type, asked: tooltipWalkthrough, selection, loaded });
  const action = useSubmitBulk(type, selection, () => {
    list.onRefresh();
    callback?.();
  });
  const count = selection.keys.length;
  return (
    <>
      <Page
        title={texts.title}
        scrolls={false}
        footer={
          list.data && (
            <>
              <View style={styles.submit}>
                <TooltipWalkthrough {...walkthroughConfig[type].submit} {...tour.at('submit')}>
                  <View style={styles.row}>
                    <ButtonMain
                      title={`${texts.title_button_submit} ${count} Pesanan Sekaligus`}
                      disabled={count === 0}
                      onPress={action.ask}
                    />
                  </View>
                </TooltipWalkthrough>
              </View>
              <TooltipWalkthrough {...walkthroughConfig[type].all} {...tour.at('all')}>
                <Press
                  role="checkbox"
                  aria-checked={selection.isAll}
                  aria-label="Pilih Semua"
                  style={styles.all}
                  onPress={() => (selection.isAll ? selection.clear() : selection.addAll(loaded))}
                >
                  <Tick isOn={selection.isAll} />
                </Press>
              </TooltipWalkthrough>
            </>
          )
        }
      >
        <View style={styles.search}>
          <View style={styles.field}>
            <InputTextSearch
              placeholder={texts.placeholder_search}
              debounce={350}
              onChangeText={setKeyword}
            />
          </View>
          <TooltipWalkthrough
            {...tour.at('filter')}
            title="Filter Kurir"
            description="Ganti kurir untuk melihat pesanan dengan kurir lainnya."
          >
            <Press style={styles.filter} onPress={() => setFiltering(true)}>
              <Text style={styles.filterName}>
                {type === 'sent-order'
                  ? `Kurir: ${filter.shipping_agency_name[0] ?? 'Semua'}`
                  : 'Filter'}
              </Text>
              {type === 'sent-order' ? <IconCarretDown /> : <IconFilter width={16} height={16} />}
            </Press>
          </TooltipWalkthrough>
        </View>
        <AppList
          {...list}
          keyExtractor={({ invoice_number }, index) => invoice_number ?? String(index)}
          ListHeaderComponent={
            <Text style={styles.total}>{`Menampilkan ${total} ${texts.status_pesanan}`}</Text>
          }
          renderItem={({ item, index }) => {
            const { invoice_number = '' } = item;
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
          empty={<EmptyList title={`Belum ada ${texts.status_pesanan}`} />}
          contentContainerStyle={styles.cards}
        />
      </Page>
      <ModalFilterTransaction
        visible={isFiltering}
        value={filter}
        onFilterChange={setFilter}
        onClose={() => setFiltering(false)}
      />
      <BulkDialogs type={type} count={count} action={action} />
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: c.container,
  },
  field: { flex: 1 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  filterName: text.semiBold12,
  total: text.regular12,
  cards: { gap: 10 },
  submit: { flex: 1 },
  row: { flexDirection: 'row' },
  all: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
}));
