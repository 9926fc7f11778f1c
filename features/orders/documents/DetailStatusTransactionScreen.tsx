/*
 * Loads the log of one order by the id in the params and draws each remaining step as a card. The
 * answer passes through foldWaybills first, so the cards, the active mark and the end of the line
 * all go by the shortened list. The list is expected newest first: its first entry is drawn as the
 * active one.
 */
import { View } from 'react-native';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { CardOrderStatus } from '../../../components/orders/CardOrderStatus';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { Page } from '../../../components/page/Page';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useGetService } from '../../../core/state/useGetService';
import { stepColour, stepName } from '../../../foundation/orderSteps';
import { asText } from '../../../foundation/text';
import { makeStyles } from '../../../foundation/theme';
import { TRANSACTION } from '../../../services/transaction';
import type { TransactionLog } from '../../../services/types/order';

/** All steps of one order; push messages lead to it. */
export function DetailStatusTransaction({ route }: ScreenProps<'statusTransaction'>) {
  const styles = useStyles();
  // Not the history in the store: that one belongs to an order detail that may lie below.
  const { state, load: loadSteps } = useGetService(TRANSACTION.getTransactionLogs);
  // Arrival and the retry button share this loader. Its promise is dropped because success and
  // failure are both read from state.
  const load = () => void loadSteps(route.params?.id);
  useOnArrival(load);
  // As long as data is no list, no card is drawn.
  const steps = Array.isArray(state.data) ? foldWaybills(state.data) : [];
  return (
    <Page white title="Detail Pesanan">
      <SectionTitle>Status Pesanan</SectionTitle>
      <View style={styles.line} />
      <WrapperLoadList state={state} onErrorPress={load}>
        {steps.map(({ status, notes, createdAt }, index) => (
          <CardOrderStatus
            key={index}
            active={index === 0}
            statusType={stepColour('history', status)}
            statusText={stepName('history', status)}
            description={notes}
            date={createdAt}
            end={index === steps.length - 1}
          />
        ))}
      </WrapperLoadList>
    </Page>
  );
}

/**
 * The mark is the exact text "AWB:" anywhere in the notes, capitals and colon included.
 */
const isWaybill = ({ notes }: TransactionLog) => asText(notes).includes('AWB:');

/** Each new waybill number writes a step. Only the newest of them is shown. */
function foldWaybills(logs: readonly TransactionLog[]) {
  // The search stops at the first match, which is the newest one in a list that runs from new to
  // old.
  const shown = logs.find(isWaybill)?.id;
  // With waybill steps at positions 0 and 2, the one at 2 goes and the rest keep their order.
  // Without a waybill step the list comes back as it was.
  return shown ? logs.filter((log) => !isWaybill(log) || log.id === shown) : logs;
}

const useStyles = makeStyles((c) => ({ line: { height: 1, backgroundColor: c.border } }));
