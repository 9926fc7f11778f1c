/*
 * Shows a badge with the outcome of an automatic tax invoice and, on a press, a bottom sheet with
 * the message that came with it. The outcome is derived from the order on each render; the only
 * state is whether the sheet is open. The badge can be pressed only when there is a message, so
 * the sheet isn't opened without a text.
 */
import { useState } from 'react';
import { View, Text as PlainText } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Text } from '../../../../components/base/Text';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { Sheet } from '../../../../components/sheets/Sheet';
import { IconInfoDanger } from '../../../../foundation/icons';
import { STEP } from '../../../../foundation/orderStatus';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { efakturOf } from '../cardRules';

/** How the automatic tax invoice of an order went; a press says why it failed. */
export function EFakturBadge({ order }: { order: TransactionOrder }) {
  const { status_id, payment_type } = order;
  const { isEFaktur, isEFakturCanceled, isEFakturSuccess, eFakturMessage } = efakturOf(order);
  const styles = useStyles();
  const [isExplained, setExplained] = useState(false);
  // A received order qualifies whatever its payment type, a paid one only if it was prepaid. A
  // paid, postpaid order therefore shows no badge even when it has an outcome.
  const isDue =
    status_id === STEP.RECEIVED || (status_id === STEP.PAID && payment_type === 'prepaid');
  // This return has to stay below the hooks, since an order can start or stop qualifying between
  // renders.
  if (!isDue || !(isEFaktur || isEFakturCanceled)) return null;

  // A cancellation takes precedence over this text in the badge, and the sheet's title makes the
  // same distinction.
  const outcome = `E-Faktur Otomatis ${isEFakturSuccess ? 'Berhasil' : 'Gagal'} Dibuat`;
  const close = () => setExplained(false);
  return (
    <View style={styles.row}>
      <Press disabled={!eFakturMessage} onPress={() => setExplained(true)}>
        <Text
          withBadge
          containerStyle={styles.badge}
          fontSize={12}
          success={isEFakturSuccess}
          error={!isEFakturSuccess}
          icon={!isEFakturSuccess && <IconInfoDanger width={16} height={16} />}
        >
          {isEFakturCanceled ? 'E-Faktur Dibatalkan' : outcome}
        </Text>
      </Press>
      <Sheet
        visible={isExplained}
        title={`E-Faktur Otomatis ${isEFakturCanceled ? 'Berhasil Dibatalkan' : 'Gagal Dibuat'}`}
        onGesture={close}
        footer={<ButtonMain inverse title="Tutup" onPress={close} />}
      >
        <PlainText style={styles.message}>{eFakturMessage}</PlainText>
      </Sheet>
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { flexDirection: 'row' },
  badge: { paddingVertical: 2 },
  message: text.regular14,
}));
