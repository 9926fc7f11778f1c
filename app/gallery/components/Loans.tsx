/*
 * Shows the loan components with invented orders: cards in two states, the sort and filter inputs,
 * and the sheets of an application. ORDER is the base that the other orders extend, so a field
 * changed there changes the cards too. Both components take the name of the open sheet, a close
 * function and the opening buttons from useSheets, and compare the name to decide which sheet is
 * visible.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BadgeLoan } from '../../../components/basic';
import {
  HeaderLoanAvailable,
  ModalLoanApply,
  ModalLoanRegister,
  ModalLoanSuccess,
  ModalPOApproved,
  ModalWhitelistSubmit,
} from '../../../components/featureModal';
import { CardLoan, CardSummaryLoan, InputSortFilter } from '../../../components/form';
import type { SortFilterOption } from '../../../components/loans/ModalSortFilter';
import { noop } from '../../../foundation/values';
import type { AvailableLoan } from '../../../services/types/loan';
import { Group } from '../Group';
import { useSheets } from '../useSheets';

/**
 * One logo for all three vendors, which are told apart by slug and type.
 */
const icon = 'files.umkm.example/seed/logo-modal-nusantara.png';
/**
 * Long names and a total of eleven digits, to show how a card wraps its text. The vendors are two
 * of type 'konvensional' and one 'syariah'.
 */
const ORDER: AvailableLoan = {
  vso: 'VSO-2026-0000000123',
  invoice_number: 'INV-2026-0000000123',
  grand_total: 12_345_678_900,
  buyer_name: 'Raden Ajeng Kartika Sari Dewi Wulandari',
  buyer_group: 'PT Energi Khatulistiwa Nusantara Sejahtera (Persero)',
  due_at: '2026-03-01',
  payment_remaining: 12,
  vendors: [
    { slug: 'a', type: 'konvensional', icon },
    { slug: 'b', type: 'konvensional', icon },
    { slug: 'c', type: 'syariah', icon },
  ],
};
/**
 * An order already submitted: the note and the financer's name are added to the base and nothing
 * is replaced.
 */
const ASKED: AvailableLoan = {
  ...ORDER,
  submitted_note: 'Terkirim',
  submitted_loan_to: 'Modal Nusantara',
};
/**
 * A rejected order with its reason and a proposed tenor of 45. It keeps all of the base's fields,
 * including the vendors.
 */
const REFUSED: AvailableLoan = {
  ...ORDER,
  status: 'rejected_buyer',
  registration_status: 'pending',
  tenor_proposed: 45,
  rejected_reason: 'Pembayaran dipercepat',
};

/**
 * One option with a description and one without, so both row heights can be seen in the list.
 */
const OPTIONS: SortFilterOption[] = [
  { id: 1, name: 'Tempo Terpendek', description: 'Pesanan yang paling cepat dibayar lebih dahulu' },
  { id: 2, name: 'Tempo Terpanjang' },
];

export function Loans() {
  // Shared by the three sort inputs through field: choosing in one shows the same choice in the
  // other two.
  const [option, setOption] = useState<SortFilterOption | null>(null);
  // Either type, since the tenor sheet's change handler sets it directly. It starts at 0, below
  // the minimumTenor of 30 given to the sheet.
  const [tenor, setTenor] = useState<number | string>(0);
  const [isConfirmed, setConfirmed] = useState(false);
  const [isTicked, setTicked] = useState(false);
  // These names are compared with open further down, so renaming one here without its comparison
  // leaves a sheet that never shows.
  const { open, close, buttons } = useSheets('Syarat', 'Tenor', 'Berhasil');
  // Props common to the three inputs. They are spread first, and each input then adds its own
  // label, type or message.
  const field = {
    entries: OPTIONS,
    value: option,
    placeholder: 'Urutkan',
    onSortChange: setOption,
  };
  return (
    <Group title="CardLoan, InputSortFilter, the sheets of an application">
      <CardLoan pageType="invoice_financing" data={ASKED} />
      <CardLoan pageType="po_financing" data={REFUSED} />
      <BadgeLoan financerName="MODAL NUSANTARA" />
      <InputSortFilter {...field} />
      <InputSortFilter {...field} label="Status" type="list-description" infoStatus />
      <InputSortFilter {...field} radioType message="Wajib dipilih" />
      {buttons}
      <ModalLoanRegister
        visible={open === 'Syarat'}
        isActive={isTicked}
        setActive={setTicked}
        isLoading={false}
        onRegister={close}
        onClose={close}
        openSnk={noop}
      />
      <ModalLoanApply
        visible={open === 'Tenor'}
        tenor={tenor}
        onChangeTenor={setTenor}
        minimumTenor={30}
        isConfirmTenor={isConfirmed}
        onConfirmTenor={setConfirmed}
        isLoading={false}
        onClose={close}
        handleLoanApply={close}
      />
      <ModalLoanSuccess visible={open === 'Berhasil'} onCloseSuccess={close} />
    </Group>
  );
}

const BUYERS = [{ buyer_id: '1', buyer_name: 'Dinas Pendidikan Kabupaten Kepulauan Seribu' }];

/**
 * The header's filters have fixed values and noop handlers, so they can be opened but keep no
 * choice. The names given to useSheets are again the ones the two notices are compared with.
 */
export function LoanLists() {
  const { open, close, buttons } = useSheets('Disetujui', 'Terkirim');
  return (
    <Group title="Above the lists of loans">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <CardSummaryLoan title="Belum Dibayar" price={12_345_678_901} invoice={1500} />
        <CardSummaryLoan title="Jatuh Tempo" isLoading />
      </View>
      <HeaderLoanAvailable
        tab="po_financing"
        sort={null}
        status={null}
        buyers={BUYERS}
        isShariaLoan={false}
        onSortChange={noop}
        onStatusChange={noop}
        onBuyersChange={noop}
        onShariaLoanChange={noop}
      />
      {buttons}
      <ModalPOApproved visible={open === 'Disetujui'} page="PO Financing" onPress={close} />
      <ModalWhitelistSubmit visible={open === 'Terkirim'} onClose={close} />
    </Group>
  );
}
