/*
 * Lists the marketplace's fees grouped by month, with one card per invoice, and lets the seller
 * filter by period or change the order. useTransactionFee owns the rows, the sorting and the
 * period; the screen only keeps which sheet is open. A choice made in a sheet closes it and goes
 * to the hook, whose list is then spread into ListPage. Pressing a card opens the detail screen
 * with the invoice number as id.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { ButtonIcon } from '../../components/buttons/ButtonIcon';
import { HeaderAction } from '../../components/headers/HeaderAction';
import { EmptyList } from '../../components/list/EmptyList';
import { ListPage } from '../../components/page/ListPage';
import { WhileOpen } from '../../components/presenter/WhileOpen';
import { Sheet } from '../../components/sheets/Sheet';
import { useNav } from '../../core/navigation/navigation';
import { formatDate } from '../../foundation/dates';
import { IconCheckmark, IconFilter, IconSort } from '../../foundation/icons';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import { CardTransactionFee } from './list/CardTransactionFee';
import { ModalFilterPeriod } from './list/ModalFilterPeriod';
import { SORTINGS, type Sorting } from './list/sorting';
import { useTransactionFee } from './list/useTransactionFee';

/** What the marketplace has charged, month by month. */
export function TransactionFee() {
  const nav = useNav();
  const styles = useStyles();
  const fee = useTransactionFee();
  const { list, sorting, period } = fee;
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [open, setOpen] = useState<'sorting' | 'period'>();
  const close = () => setOpen(undefined);
  // A list item is a month holding its own invoices, keyed by yearMonth. Inside it, a missing
  // invoice number defaults to '', and || then falls back to the index: the third card without a
  // number gets key 2, where ?? would have kept ''. The sort button is there only when the list
  // has rows.
  return (
    <>
      <ListPage
        {...list}
        title="Biaya Transaksi Penjual"
        actions={
          <HeaderAction
            title="Filter periode"
            icon={<IconFilter />}
            onPress={() => setOpen('period')}
          />
        }
        keyExtractor={({ yearMonth }) => yearMonth}
        renderItem={({ item }) => (
          <View style={styles.month}>
            <Text role="heading" style={styles.heading}>
              {formatDate(item.created_at, 'MMMM YYYY')}
            </Text>
            {item.data.map(({ invoice_number = '', created_at, trx_fee_include_ppn }, index) => (
              <CardTransactionFee
                key={invoice_number || index}
                invoice={invoice_number}
                date={created_at}
                total={trx_fee_include_ppn}
                onDetailPress={() => nav.navigate('transaction-fee-detail', { id: invoice_number })}
              />
            ))}
          </View>
        )}
        empty={<EmptyList title="Biaya Transaksi Tidak Ditemukan." />}
      >
        <View style={styles.info}>
          <Text style={styles.text}>
            Informasi Biaya Transaksi Penjual akan ditampilkan setiap akhir bulan
          </Text>
          {Boolean(list.data?.length) && (
            <ButtonIcon icon={<IconSort />} onPress={() => setOpen('sorting')} label="Urutkan" />
          )}
        </View>
      </ListPage>
      <WhileOpen visible={open === 'period'}>
        <ModalFilterPeriod
          visible={open === 'period'}
          value={period}
          onClose={close}
          onSubmitPress={(chosen) => {
            // Closing comes first, so it does not depend on what setPeriod does with the choice.
            close();
            fee.setPeriod(chosen);
          }}
        />
      </WhileOpen>
      <ModalFilterChoose
        visible={open === 'sorting'}
        value={sorting}
        onClose={close}
        onChoosePress={(chosen) => {
          // As with the period, the sheet is closed before the new order is handed over.
          close();
          fee.sortBy(chosen);
        }}
      />
    </>
  );
}

/**
 * The sheet holds no choice of its own: value comes from the parent, and a press reports the whole
 * Sorting, not just its id.
 */
type ModalFilterChooseProps = {
  visible: boolean;
  value?: Sorting;
  onClose: () => void;
  onChoosePress: (sorting: Sorting) => void;
};

function ModalFilterChoose(props: ModalFilterChooseProps) {
  const styles = useStyles();
  return (
    <Sheet visible={props.visible} title="Pilih Urutan" onClose={props.onClose}>
      {SORTINGS.map((sorting) => {
        // Compared by id, so an equal sorting held as another object is still marked. The optional
        // chaining lets value be absent, in which case no option with an id is marked.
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
 * chosen comes after name in the style array, so its font and colour win for the selected option.
 */
const useStyles = makeStyles((c, text) => ({
  info: { ...row, gap: 12, minHeight: 44, paddingTop: 16, paddingHorizontal: 16 },
  text: { ...text.regular12, flex: 1, color: c.textAshen },
  month: { gap: 12 },
  heading: text.bold14,
  row: lineBelow(c),
  option: { ...row, gap: 8, minHeight: 48 },
  name: { ...text.regular14, flexShrink: 1 },
  chosen: { ...text.semiBold14, color: c.secondary },
}));
