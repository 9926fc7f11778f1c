/*
 * Shows the filters above a list of orders, with fields that depend on the tab: a status for
 * purchase orders, a sharia checkbox for invoices, and buyers and sorting for both. It holds no
 * state; each value comes in as a prop and goes out through its own callback. Status and sorting
 * pass through toggled first, so a second pick of the same option reports null.
 */
import { View } from 'react-native';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import { VornaCheckbox, VornaText } from '../../kit';
import type { FinanceBuyer, FinancingKind } from '../../services/types/loan';
import { InputBuyerGroup } from './InputBuyerGroup';
import { InputSortFilter } from './InputSortFilter';
import type { SortFilterOption } from './ModalSortFilter';
import { FILTER } from './filterEntries';

/**
 * Null means no filter or no order of sorting, and the field then shows its placeholder.
 */
type Choice = SortFilterOption | null;

type HeaderLoanAvailableProps = {
  /**
   * Also passed on to the buyer field, which loads the buyers of that kind. A change of tab hides
   * a field but doesn't clear its value; that is up to the caller.
   */
  tab: FinancingKind;
  sort: Choice;
  status: Choice;
  buyers: readonly FinanceBuyer[];
  isShariaLoan: boolean;
  /**
   * Gets null when the current option is picked again. Options are compared by id, not by
   * identity: with id 2 chosen, a pick of id 2 gives null and a pick of id 3 gives that option,
   * even if the entries are new objects.
   */
  onSortChange: (sort: Choice) => void;
  onStatusChange: (status: Choice) => void;
  /**
   * Gets the whole new selection, not the one buyer that changed, and replaces the old one.
   */
  onBuyersChange: (buyers: readonly FinanceBuyer[]) => void;
  onShariaLoanChange: (isShariaLoan: boolean) => void;
};

/** Picking what is chosen already clears it. */
const toggled = (value: Choice, picked: SortFilterOption) =>
  value && value.id === picked.id ? null : picked;

/** By what the orders that are open for financing are filtered and sorted. */
export function HeaderLoanAvailable(props: HeaderLoanAvailableProps) {
  // The current status and sort are needed twice: as the value of their field, and to tell in the
  // callback whether the pick repeats it.
  const { tab, sort, status, isShariaLoan } = props;
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {tab === 'po_financing' && (
          <View style={styles.field}>
            <InputSortFilter
              isCompact
              placeholder="Semua Status"
              modalTitle="Pilih Status"
              infoStatus
              radioType
              value={status}
              entries={FILTER.PO_FINANCING}
              onSortChange={(picked) => props.onStatusChange(toggled(status, picked))}
            />
          </View>
        )}
        <View style={styles.field}>
          <InputBuyerGroup
            isCompact
            tab={tab}
            placeholder="Buyer Group"
            value={props.buyers}
            onChange={props.onBuyersChange}
          />
        </View>
        <View style={styles.field}>
          <InputSortFilter
            isCompact
            placeholder="Urutkan"
            value={sort}
            entries={FILTER.SORTING}
            onSortChange={(picked) => props.onSortChange(toggled(sort, picked))}
          />
        </View>
      </View>
      {tab === 'invoice_financing' && (
        <View style={styles.sharia}>
          <VornaCheckbox
            size="md"
            name="Pinjaman Syariah"
            checked={isShariaLoan}
            onChange={props.onShariaLoanChange}
          />
          <VornaText variant="BodySmallBold">Pinjaman Syariah</VornaText>
        </View>
      )}
    </View>
  );
}

/**
 * Fields share the width equally, so purchase orders show three narrower ones and invoices two
 * wider ones.
 */
const useStyles = makeStyles((c) => ({
  panel: { ...lineBelow(c), gap: 12, padding: 16, backgroundColor: c.container },
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
  sharia: { ...row, gap: 8 },
}));
