/*
 * Shows the newest status and note of an order's shipment, and its tracking number with a button
 * to copy it. The order comes with the route params, while `useHistory` asks for the history on
 * arrival and turns the outcome into the flags that the load wrapper takes. The tracking number
 * doesn't depend on that request, so it shows even when the history fails.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Text as Label } from '../../components/base/Text';
import { ButtonIcon } from '../../components/buttons/ButtonIcon';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../core/state/appState';
import type { Outcome } from '../../core/state/send';
import { onCopyText } from '../../foundation/clipboard';
import { IconCopy } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import type { Id } from '../../services/types/shared';
import type { ShippingHistoryEntry } from '../../services/types/shipment';
import { getShippingHistory } from '../orders/actions';

/** An order's newest step on its way to the buyer. */
export function DeliveryStatus({ route }: ScreenProps<'deliveryStatus'>) {
  const styles = useStyles();
  // Without params or a detail both are undefined, and the page still draws.
  const { invoice_number, shipment } = route.params?.detail ?? {};
  // `load` is split off so that the rest can go to the wrapper as its state.
  const { load, ...state } = useHistory(invoice_number);
  // An empty number is treated like a missing one: "-" shows, without a copy button.
  const awb = shipment?.shipping_awb;
  // Relies on the answer having its newest entry first, as nothing here sorts it. An empty list
  // gives undefined, which leaves the badge out and the note blank.
  const newest = state.data?.[0];
  return (
    <Page white title="Riwayat Pengiriman" contentStyle={styles.page}>
      <View style={styles.block}>
        <Text style={styles.heading}>Status</Text>
        <WrapperLoadList inCard state={state} onErrorPress={load}>
          {Boolean(newest?.status) && (
            <View style={styles.badge}>
              <Label h5 success withBadge>
                {newest?.status}
              </Label>
            </View>
          )}
          <Text style={styles.text}>{newest?.note}</Text>
        </WrapperLoadList>
      </View>
      <View style={styles.block}>
        <Text style={styles.heading}>Nomor Resi</Text>
        <View style={styles.row}>
          <Text style={styles.text}>{awb || '-'}</Text>
          {Boolean(awb) && (
            <ButtonIcon
              icon={<IconCopy width={16} height={16} />}
              label="Salin Nomor Resi"
              onPress={() => onCopyText(awb ?? '', 'Berhasil di salin.')}
            />
          )}
        </View>
      </View>
      <View style={styles.block}>
        <Text style={styles.heading}>Lacak Melalui Situs</Text>
        <Text style={styles.text}>-</Text>
      </View>
    </Page>
  );
}

/** The slice may still hold another order's history, so only this visit's own answer shows. */
function useHistory(invoice: Id) {
  const dispatch = useAppDispatch();
  // Undefined until the first answer. Loading, success and error all derive from this one value,
  // so no two of them hold at once.
  const [outcome, setOutcome] = useState<Outcome>();
  // Kept apart from the outcome, so entries once loaded outlast a later failure.
  const [data, setData] = useState<ShippingHistoryEntry[]>();
  // Leaves the previous outcome standing while the request runs. Only `load` clears it beforehand,
  // so a retry swaps the error for the loading state, whereas the call on arrival doesn't reset
  // what is there.
  async function ask() {
    const ended = await dispatch(getShippingHistory(invoice));
    setOutcome(ended);
    if (ended.ok) setData(ended.reply.data);
  }
  useOnArrival(() => void ask());
  return {
    load() {
      setOutcome(undefined);
      void ask();
    },
    isLoading: !outcome,
    isSuccess: outcome?.ok === true,
    isError: outcome?.ok === false,
    message: outcome?.ok === false ? outcome.message : '',
    data,
  };
}

const useStyles = makeStyles((_c, text) => ({
  page: { gap: 16 },
  block: { gap: 4 },
  badge: { flexDirection: 'row' },
  row: { ...row, gap: 8 },
  heading: text.bold14,
  text: { ...text.regular14, lineHeight: 21 },
}));
