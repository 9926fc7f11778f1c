/*
 * Takes cash for a cart that isn't stored yet. The number field and the note buttons write to the
 * same `receive`, from which the page works out the change and whether the sale may be confirmed.
 * 'Sudah Bayar' then hands the sale, the cash received and the total to `create`. While that is
 * busy, the ways back are held and the calculator takes no presses, so the amount can't change
 * under a sale on its way.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { NumberInput } from '../../../components/fields/NumberInput';
import { Page } from '../../../components/page/Page';
import { goingBack } from '../../../core/navigation/leftScreens';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { useBackKey } from '../../../core/navigation/useBackKey';
import { useAppSelector } from '../../../core/state/appState';
import { rupiah } from '../../../foundation/money';
import { makeStyles, outlined } from '../../../foundation/theme';
import { QuickPresses } from '../../../platform/input/pressPlaces';
import { isCartOf } from '../cart';
import { selectCart } from '../selectors';
import { useCreateSale } from '../useCreateSale';
import { AmountRow, PaymentCard } from './PaymentCard';

/**
 * The delimiter groups the thousands: 15500 is shown as Rp15.500.
 */
const RUPIAH = { prefix: 'Rp', delimiter: '.' };

/** The buyer pays in cash: the change for what he hands over, and the sale is stored. */
export function PaymentCash({ route }: ScreenProps<'konfirmasi-cash'>) {
  // Without params the total is 0 and `data` is undefined; the press on 'Sudah Bayar' checks
  // `data` before it calls `create`.
  const { totalTransaksi = 0, data } = route.params ?? {};
  const styles = useStyles();
  const nav = useNav();
  const { isBusy, create } = useCreateSale();
  /** 0 is the exact amount. */
  const [receive, setReceive] = useState(0);
  // A browser's own buttons may lead here once more, after the sale or with another cart.
  const isOpen = isCartOf(data?.product_items, useAppSelector(selectCart));
  // Whoever leaves while the sale is being stored would miss its payment.
  useBackKey(() => isBusy);
  // The page's own back button and 'Kembali' share this, so both wait for the sale just as the
  // back key does.
  const goBack = () => {
    if (!isBusy) goingBack(nav.goBack);
  };
  // For a total of 15_000, a `receive` of 10_000 is too little and 15_000 is enough. 0 passes as
  // well, because it stands for the exact amount and not for no cash.
  const isTooLittle = receive > 0 && receive < totalTransaksi;
  // The change is cut off at 0: 10_000 for a total of 15_000 shows Rp0, not a negative amount, and
  // 20_000 shows Rp5.000.
  return (
    <Page
      title="Pembayaran Cash"
      onBack={goBack}
      footer={
        <>
          <ButtonMain inverse title="Kembali" disabled={isBusy} onPress={goBack} />
          <ButtonMain
            title="Sudah Bayar"
            disabled={isTooLittle || !isOpen}
            isLoad={isBusy}
            onPress={() => data && void create(data, { isCash: true, receive }, totalTransaksi)}
          />
        </>
      }
    >
      <PaymentCard title="Total Transaksi">
        <Text style={styles.total}>{rupiah(totalTransaksi)}</Text>
        <Text style={styles.text}>Silakan konfirmasi pembayaran secara cash</Text>
      </PaymentCard>
      <View style={styles.calculator} pointerEvents={isBusy ? 'none' : 'auto'}>
        <PaymentCard title="Kalkulator kembalian">
          <AmountRow label="Total Transaksi:" value={rupiah(totalTransaksi)} />
          <AmountRow label="Uang Diterima:">
            <NumberInput
              value={receive}
              mask={RUPIAH}
              onChangeNumber={(amount) => setReceive(amount ?? 0)}
              editable={!isBusy}
              selectTextOnFocus
              aria-label="Uang Diterima"
              style={[styles.input, receive === 0 && styles.nothing]}
            />
          </AmountRow>
          <AmountRow
            label="Kembalian:"
            value={rupiah(Math.max(0, Math.floor(receive - totalTransaksi)))}
          />
        </PaymentCard>
        <Text style={styles.label}>Uang Diterima</Text>
        <QuickPresses>
          <Notes received={receive} onChange={setReceive} />
        </QuickPresses>
      </View>
    </Page>
  );
}

/**
 * Each row is keyed by its first value, which therefore has to differ from row to row.
 */
const ROWS = [
  [100_000, 50_000],
  [20_000, 10_000],
  [5000, 2000],
];
/**
 * These share the last row with the Reset button.
 */
const SMALLEST = [1000, 500];

/**
 * `onChange` gets the whole new amount, not the value of the pressed note, so it can be the state
 * setter itself.
 */
type NotesProps = { received: number; onChange: (received: number) => void };

/** The notes and coins that a buyer hands over: each press adds one. */
function Notes({ received, onChange }: NotesProps) {
  const styles = useStyles();
  // Adds to whatever the field holds, typed or pressed: 10_000 typed and then a press on 5000
  // makes 15_000.
  const note = (value: number) => (
    <ButtonMain
      key={value}
      inverse
      title={rupiah(value)}
      onPress={() => onChange(received + value)}
    />
  );
  return (
    <View style={styles.notes}>
      {ROWS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map(note)}
        </View>
      ))}
      <View style={styles.row}>
        {SMALLEST.map(note)}
        <ButtonMain inverse title="Reset" disabled={received === 0} onPress={() => onChange(0)} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  total: text.bold20,
  text: { ...text.regular12, color: c.textAshen },
  calculator: { gap: 12 },
  input: {
    ...text.bold14,
    ...outlined(c),
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 5,
    textAlign: 'right',
  },
  nothing: { color: c.textInactive },
  label: text.bold14,
  notes: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
}));
