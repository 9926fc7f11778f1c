/*
 * Lets the seller pick up to 30 days on a calendar and asks the server for a report of the orders
 * in them. The tab and chip come from the store, and feed both the request and the sentence above
 * the calendar. Sending goes through a change that can look in the report history for a new entry,
 * so its outcome may be success, refusal or unsure. Only a confirmed request clears the chosen
 * days.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Calendar } from '../../../components/dates/Calendar';
import { dayNumber } from '../../../components/dates/days';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { dataOf, lookFor, tellFailure } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { PAGINATE_TYPE } from '../../../foundation/constants/paging';
import { makeStyles } from '../../../foundation/theme';
import { EXPORT } from '../../../services/export';
import { getExportHistory } from '../actions';

/** When the latest reports were asked for, by which they are known. */
const loadReports = () =>
  lookFor(
    ask(() => EXPORT.getExportHistory()),
    (history) => history?.exports?.map(({ created_at }) => created_at) ?? [],
  );

/** A report covers 30 days, counting both ends. */
const LONGEST = 29;

/** The chosen days count whole: a calendar gives their noon. */
const startOf = (day: Date) => new Date(new Date(day).setHours(0, 0, 0, 0)).toISOString();
/**
 * The inner Date is a copy, as setHours changes the object it is called on and the calendar's day
 * must stay as it is. The hours are local and the result is UTC: at UTC+7, the 5th runs from the
 * 4th 17:00:00.000Z to the 5th 16:59:59.999Z.
 */
const endOf = (day: Date) => new Date(new Date(day).setHours(23, 59, 59, 999)).toISOString();

/** Asks for a report of the orders that the Transaksi tab shows now, for the chosen days. */
export function ExportDownload({ onSent }: { onSent: () => void }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const content = useContent();
  const { type_id, status_id } = useAppSelector((state) => state.transaction.selectedStatus);
  const { isBusy, change } = useChange();
  // Taken once on mount, so the calendar gets the same limit on every render.
  const [today] = useState(() => new Date());
  const [first, setFirst] = useState<Date | null>(null);
  const [last, setLast] = useState<Date | null>(null);
  // Both ends count: from the 1st to the 28th is 28 - 1 + 1 = 28. With only a last day it stands
  // in for the first, which gives 1.
  const days = (dayNumber(last) ?? 0) - (dayNumber(first ?? last) ?? 0) + 1;

  // The last day comes as an argument because the state may be null; the button passes it only
  // when it is set.
  async function send(end: Date) {
    // Without a first day the report covers the last day alone. The status is looked up under the
    // open tab's type, since each tab keeps its own chip; no choice is sent as null.
    const body = {
      keyword: '',
      start_date: startOf(first ?? end),
      end_date: endOf(end),
      type: type_id || null,
      status: status_id[type_id ?? ''] || null,
    };
    // The moments read before sending are what find compares with: a created_at that wasn't among
    // them counts as the new report. Without that earlier reading, an old report could pass for
    // this one.
    const outcome = await change({
      about: 'order report',
      name: 'Laporan',
      done: 'diminta',
      where: 'Periksa riwayatnya',
      entered: body,
      before: () => dataOf(loadReports()),
      sendOnce: () => ask(() => EXPORT.postExportOrders(body), lacksSuccess),
      find: (before) =>
        lookFor(loadReports(), (now) => now?.some((report) => !before.includes(report))),
    });
    tellFailure(outcome);
    // A clear refusal ends here, with the days still chosen for another try. An unsure outcome
    // goes on to the history.
    if (!outcome.ok && !outcome.isUnsure) return;
    // The history shows whether the report is there; until it is, the days stay chosen.
    void dispatch(getExportHistory({}, PAGINATE_TYPE.RESET));
    onSent();
    if (!outcome.ok) return;
    setFirst(null);
    setLast(null);
    analyticsLog('transaksi_download_laporan');
  }
  return (
    <View style={styles.tab}>
      <ScrollView contentContainerStyle={styles.calendar}>
        <Text style={styles.text}>{content}</Text>
        <Calendar
          startDate={first}
          endDate={last}
          maxDate={today}
          maxRangeDays={LONGEST}
          onDateChange={(day, kind) => (kind === 'END_DATE' ? setLast(day) : setFirst(day))}
        />
      </ScrollView>
      <View style={styles.footer}>
        <ButtonMain
          title={last ? `${days} Hari Terpilih` : 'Pilih'}
          disabled={!last}
          isLoad={isBusy}
          onPress={() => last && void send(last)}
        />
      </View>
    </View>
  );
}

/** Which orders the report holds, in the words of the tab and the chip that are open. */
function useContent() {
  // The chip is searched only within the tab that is open, because a status is chosen per tab.
  // Without a chosen status, the sentence names the tab alone.
  const { summary, selectedStatus } = useAppSelector((state) => state.transaction);
  const { type_id, status_id } = selectedStatus;
  const tab = summary.data.find((one) => one.type_id === type_id);
  const chosen = status_id[type_id ?? ''];
  const chip = chosen ? tab?.children?.find((one) => one.status_id === chosen) : undefined;
  if (!type_id || !tab) return 'Laporan berisi semua pesanan.';
  const status = chip ? ` dengan status “${chip.name}”` : '';
  return `Laporan hanya berisi pesanan di tab “${tab.name}”${status}.`;
}

const useStyles = makeStyles((_, text) => ({
  tab: { flex: 1 },
  calendar: { gap: 12, padding: 16 },
  text: text.regular12,
  footer: { flexDirection: 'row', padding: 16, paddingTop: 8 },
}));
