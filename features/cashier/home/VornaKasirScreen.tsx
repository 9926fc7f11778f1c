/*
 * Puts together the page of the cashier's sales: the list with its head, the filter sheet, the
 * report and the dialog of a single sale. Data and filter state come from `useVornaKasir`; this
 * page keeps which sheet is open. The filter sheet edits `choices`, while the head and the empty
 * text follow `filter`, the one applied. `Report` stays mounted with its sheet closed, since it
 * may still have a download to finish and a result to show.
 */
import { useState } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { SaleCard } from '../../../components/cashier/SaleCard';
import { HeaderAction } from '../../../components/headers/HeaderAction';
import { EmptyList } from '../../../components/list/EmptyList';
import { ListPage } from '../../../components/page/ListPage';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { useNav } from '../../../core/navigation/navigation';
import { IconDownloadOflline } from '../../../foundation/icons/controls';
import type { OfflineOrder } from '../../../services/types/offline';
import { isFiltered } from '../saleFilter';
import { ModalFilterKasir } from './ModalFilterKasir';
import { Report } from './Report';
import { SaleSheet } from './SaleSheet';
import { SalesHead } from './SalesHead';
import { useVornaKasir } from './useVornaKasir';

/**
 * Falls back from the invoice number to the order number, and to the position if a row has
 * neither, as fields may arrive empty.
 */
const keyOf = ({ invoice_number, order_number }: OfflineOrder, index: number) =>
  invoice_number ?? order_number ?? String(index);

/** The cashier's home: what was sold over the counter, and the way to the next sale. */
export function VornaKasir() {
  const nav = useNav();
  // `choose` alters the choices, `apply` makes them the filter, and `reset` serves both the head
  // and the sheet.
  const { sales, filter, choices, choose, apply, reset } = useVornaKasir();
  const [open, setOpen] = useState<'filter' | 'report'>();
  // Rows lead to the detail's own page; a sale that is set here shows over the list.
  const [sale, setSale] = useState<OfflineOrder>();
  // A report may be ready after the seller has gone on to the filter.
  const close = (sheet: typeof open) => () => setOpen((now) => (now === sheet ? undefined : now));
  // The route takes the amount as `total_payment`, so a `price_total` of 25000 travels under that
  // name, and `product` is left out of the parameters.
  const openDetail = ({ price_total, product: _product, ...sale }: OfflineOrder) =>
    nav.navigate('detailTransactionKasir', { ...sale, total_payment: price_total });
  return (
    <>
      <ListPage
        title="Vorna Kasir"
        actions={
          <HeaderAction
            title="Download laporan"
            icon={<IconDownloadOflline />}
            onPress={() => setOpen('report')}
          />
        }
        footer={<ButtonMain title="Tambah" onPress={() => nav.navigate('pilihProduk')} />}
        {...sales}
        testID="sales"
        keyExtractor={keyOf}
        renderItem={({ item }) => <SaleCard sale={item} onDetail={() => openDetail(item)} />}
        ListHeaderComponent={
          <SalesHead filter={filter} onFilter={() => setOpen('filter')} onReset={reset} />
        }
        empty={
          <EmptyList
            title={
              isFiltered(filter)
                ? 'Data tidak ditemukan'
                : 'Belum ada transaksi. Gunakan tombol tambah untuk memulai transaksi baru'
            }
          />
        }
      />
      <WhileOpen visible={open === 'filter'}>
        <ModalFilterKasir
          visible={open === 'filter'}
          onClose={close('filter')}
          choices={choices}
          onChoose={choose}
          onReset={reset}
          onSimpan={() => {
            // Closing alone would leave the list as it is; the choices count through `apply`.
            apply();
            setOpen(undefined);
          }}
        />
      </WhileOpen>
      <Report
        isOpen={open === 'report'}
        onOpen={() => setOpen('report')}
        onClose={close('report')}
      />
      <SaleSheet sale={sale} onChange={setSale} onFinished={sales.reload} />
    </>
  );
}
