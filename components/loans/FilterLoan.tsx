/*
 * Shows three filter fields in a row, for date, status and lender, and a reset button below once
 * one of them is set. The chosen values belong to the caller and come back through the callbacks;
 * the component itself keeps just the lenders to choose from. Both lender lists load once on
 * mount, whichever kind is shown, so switching isPoFinancing swaps the entries without a new
 * request.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '../../core/state/send';
import { setFinancersFilterData } from '../../foundation/financers';
import { useColors } from '../../foundation/theme';
import { FINANCES } from '../../services/finances';
import { ButtonMain } from '../buttons/ButtonMain';
import { InputDate } from '../dates/InputDate';
import { InputSortFilter } from './InputSortFilter';
import type { SortFilterOption } from './ModalSortFilter';
import { filterStatusEntries, filterStatusEntriesPo } from './filterEntries';

/**
 * Null stands for nothing chosen; the empty string does the same for the date. Both are falsy,
 * which the test for the reset button relies on.
 */
type Choice = SortFilterOption | null;

type FilterLoanProps = {
  isPoFinancing: boolean;
  radioType?: boolean;
  date: Date | '';
  status: Choice;
  bank: Choice;
  onDateChange: (date: Date) => void;
  onStatusChange: (status: SortFilterOption) => void;
  onBankChange: (bank: SortFilterOption) => void;
  /**
   * Has to clear all three values at the caller, since nothing is reset here. With date '', status
   * null and bank null the button disappears again.
   */
  onReset: () => void;
};

/** By what the seller's loans of one kind are filtered. */
export function FilterLoan(props: FilterLoanProps) {
  // radioType reaches the status field alone.
  const { isPoFinancing, radioType, date, status, bank, onReset } = props;
  const { text } = useColors();
  const lenders = useLenders();
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.field}>
          <InputDate
            isCompact
            type="date-submit"
            placeholder="Tanggal"
            colorPlaceholder={text}
            value={date}
            onDateChange={props.onDateChange}
          />
        </View>
        <View style={styles.field}>
          <InputSortFilter
            isCompact
            modalTitle="Pilih Status"
            placeholder="Status"
            colorPlaceholder={text}
            entries={isPoFinancing ? filterStatusEntriesPo : filterStatusEntries}
            type={isPoFinancing ? undefined : 'list-description'}
            radioType={radioType}
            value={status}
            onSortChange={props.onStatusChange}
          />
        </View>
        <View style={styles.wide}>
          <InputSortFilter
            isCompact
            modalTitle="Pilih Pemberi Pinjaman"
            placeholder="Penyedia Pinjaman"
            colorPlaceholder={text}
            entries={isPoFinancing ? lenders.po : lenders.invoice}
            type="list-description"
            value={bank}
            onSortChange={props.onBankChange}
          />
        </View>
      </View>
      {Boolean(date || status || bank) && (
        <View style={styles.row}>
          <ButtonMain inverse title="Reset" onPress={onReset} />
        </View>
      )}
    </View>
  );
}

type Lenders = Record<'invoice' | 'po', readonly SortFilterOption[]>;

/** The lenders of both kinds; where they can't be loaded there are none to choose from. */
function useLenders() {
  // Both lists exist from the start, so the picker can be opened before a reply is in and simply
  // has no entries yet.
  const [lenders, setLenders] = useState<Lenders>({ invoice: [], po: [] });
  useEffect(() => {
    // The two replies come in any order, so each is merged into the latest state. If po arrives
    // first, the later { invoice } keeps it; spreading the lenders of the first render instead
    // would put back an empty po.
    const add = (found: Partial<Lenders>) => setLenders((known) => ({ ...known, ...found }));
    const loadPo = async () => {
      const outcome = await ask(() => FINANCES.getListFinancier());
      // This reply may be the list itself.
      if (outcome.ok) add({ po: listIn(outcome.reply) ?? listIn(outcome.reply.data) ?? [] });
    };
    // The invoice lenders are turned into options by setFinancersFilterData, which is handed
    // undefined when data is no array. A reply that isn't ok adds nothing and leaves this list
    // empty.
    const loadInvoice = async () => {
      const outcome = await ask(() => FINANCES.getMyListFinancier());
      if (outcome.ok) add({ invoice: setFinancersFilterData(listIn(outcome.reply.data)) });
    };
    // Neither waits for the other, so a slow or failed request for one kind doesn't hold up the
    // other. The empty dependency list keeps this to one round per mount.
    void loadPo();
    void loadInvoice();
  }, []);
  return lenders;
}

/**
 * Gives undefined rather than an empty list, so that ?? can go on to the next place: the reply
 * itself, then its data, then []. An empty array counts as found and ends the search.
 */
const listIn = (value: unknown) => (Array.isArray(value) ? value : undefined);

/**
 * The lender field gets 3 of 7 parts of the width left by the gaps, the other two get 2 each, as
 * its placeholder is the longest.
 */
const styles = StyleSheet.create({
  bar: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 2 },
  wide: { flex: 3 },
});
