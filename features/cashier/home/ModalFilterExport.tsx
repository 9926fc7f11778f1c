/*
 * Collects the status, period and payment method of a report, asks the marketplace for it and
 * hands the outcome to `onFinish`. The choices live with the caller as `wanted`, so they outlast
 * this sheet; just the calendar's and the request's state are local. Download needs a range, and
 * while the request runs the fields, Reset and closing are blocked.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ModalDateRange } from '../../../components/dates/ModalDateRange';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { Sheet } from '../../../components/sheets/Sheet';
import { reasonOr } from '../../../core/state/outcome';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { toDate, type Moment } from '../../../foundation/dates';
import { OFFLINE } from '../../../services/offline';
import { METHODS, NO_FILTER, queryOf, type SaleFilter } from '../saleFilter';
import { MethodField, RangeField, StatusField } from './FilterFields';

type ModalFilterExportProps = {
  visible: boolean;
  wanted: SaleFilter;
  setWanted: (next: SaleFilter) => void;
  onClose: () => void;
  /** Given the report's address, or why there is none; '' where the marketplace said nothing. */
  onFinish: (ok: boolean, text: string) => void;
};

/** Which sales a report is to hold; in `WhileOpen`. */
export function ModalFilterExport(props: ModalFilterExportProps) {
  const { visible, wanted, setWanted, onClose, onFinish } = props;
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const [isBusy, setBusy] = useState(false);
  // Lays one changed field over the others, so `{ status }` leaves range and payment as they were.
  const choose = (more: Partial<SaleFilter>) => setWanted({ ...wanted, ...more });
  const chooseRange = (first: Moment, last: Moment) => {
    // If the first day can't be read, the range becomes empty and Download is disabled. With the
    // 5th as first day and no readable last one, the range runs from the 5th to the 5th.
    const start = toDate(first);
    // One day alone is a range, too.
    choose({ range: start && { start, end: toDate(last) ?? start } });
    setCalendarOpen(false);
  };
  async function download() {
    setBusy(true);
    const outcome = await ask(() => OFFLINE.downloadCSV(queryOf(wanted)), lacksSuccess);
    setBusy(false);
    // An outdated request ends without a word to the caller, but after the busy state is cleared,
    // or the sheet could no longer be closed.
    if (outcome.end === 'outdated') return;
    // A reply without `data` still goes out as ok, so the receiver has to check the text as well;
    // `finish` in Report does.
    if (outcome.ok) return onFinish(true, outcome.reply.data ?? '');
    onFinish(false, reasonOr(outcome, ''));
  }
  return (
    <Sheet
      visible={visible}
      title="Download laporan"
      onClose={() => {
        if (!isBusy) onClose();
      }}
      footer={
        <>
          <ButtonMain
            inverse
            title="Reset"
            onPress={() => setWanted(NO_FILTER)}
            disabled={isBusy}
          />
          <ButtonMain
            title="Download"
            onPress={() => void download()}
            disabled={!wanted.range}
            isLoad={isBusy}
          />
        </>
      }
    >
      <View style={{ gap: 16 }}>
        <StatusField
          value={wanted.status}
          onChange={(status) => choose({ status })}
          disabled={isBusy}
        />
        <RangeField range={wanted.range} onPress={() => setCalendarOpen(true)} disabled={isBusy} />
        <MethodField
          options={METHODS.report}
          value={wanted.payment}
          onChange={(payment) => choose({ payment })}
          disabled={isBusy}
        />
      </View>
      <WhileOpen visible={isCalendarOpen}>
        <ModalDateRange
          visible={isCalendarOpen}
          nested
          start={wanted.range?.start ?? ''}
          end={wanted.range?.end ?? ''}
          onSubmit={chooseRange}
          onClose={() => setCalendarOpen(false)}
        />
      </WhileOpen>
    </Sheet>
  );
}
