/*
 * Shows who bought an order and its payment facts as a column of label and value rows. The order
 * supplies the values, the derived facts decide whether the instalment chip may appear, and the
 * chat press goes out through the operations passed in. A card with the buyer's names comes first,
 * followed by the rows. The chip and the slow payment note sit inside the payment method row as
 * its children. The only state held here is the chip's own open flag, so the rows simply follow
 * the order on each render.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { ButtonMainLine } from '../../../../components/buttons/ButtonMainLine';
import { CopyFact, Fact } from '../../../../components/orders/Fact';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { TempoInfo } from '../../../../components/orders/TempoInfo';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { formatDate } from '../../../../foundation/dates';
import { IconChat, IconHelp } from '../../../../foundation/icons';
import { rupiah } from '../../../../foundation/money';
import { STEP } from '../../../../foundation/orderStatus';
import { asText } from '../../../../foundation/text';
import { disc, makeStyles, row, tag, useColors } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import type { OrderViewProps } from '../useOrderDetail';
import { SlowPaymentNote } from './SlowPaymentNote';

/** "Informasi Pembeli": who bought, and how and when it is paid. */
export function BuyerSection({ order, facts, operations }: OrderViewProps) {
  const styles = useStyles();
  // The total row reads this twice: as the amount and, negated, as a flag that is true both for a
  // missing total and for 0.
  const { price_total_buyer: total } = order;
  // The Boolean() around payment_term matters: a term of 0 would otherwise come out of the && as a
  // bare number, which React Native refuses to draw outside a Text. The due date row exists only
  // while the order awaits payment, and an empty formatted date becomes '-'.
  return (
    <>
      <SectionTitle>Informasi Pembeli</SectionTitle>
      <Buyer users={order.users} onChat={operations.openBuyerChat} />
      <Fact label="Tanggal Transaksi" value={formatDate(order.createdAt, 'DD MMM YYYY, HH:mm')} />
      <Fact label="Metode Pembayaran" value={order.payment_info?.bank_name ?? ''}>
        {facts.isPostpaidOrder && Boolean(order.payment_term) && (
          <TempoChip term={order.payment_term} />
        )}
        <SlowPaymentNote method={order.payment_method} />
      </Fact>
      <Fact label="Total Pembayaran" value={rupiah(total, !total)} />
      {order.status?.id === STEP.AWAITS_PAYMENT && (
        <Fact label="Batas Waktu Pembayaran">
          <Text style={styles.due}>{formatDate(order.due_at, 'DD MMMM YYYY') || '-'}</Text>
        </Fact>
      )}
      <CopyFact label="Nomor Sales Order" prefix="#" number={order.sales_order_number} />
      <CopyFact label="Nomor Invoice" prefix="#" number={order.invoice_number} />
    </>
  );
}

/**
 * Looked up with the buyer's type exactly as it arrives, so the keys are case-sensitive: 'klpd'
 * gives 'KLPD', while a missing or unlisted type falls back to 'Bisnis' in the card.
 */
const KINDS: Readonly<Record<string, string>> = { retail: 'Retail', klpd: 'KLPD' };

type BuyerProps = { users: TransactionOrder['users']; onChat: () => void };

/**
 * The defaults here and in the destructuring below let the card draw without user data; they apply
 * to undefined, not to null.
 */
function Buyer({ users = {}, onChat }: BuyerProps) {
  const { secondary } = useColors();
  const styles = useStyles();
  const { profile = {}, buyer = {} } = users;
  // The avatar letter is taken with charAt(0), which gives an empty string for an empty name, so
  // the disc then stays blank.
  const name = asText(profile.name);
  // The buyer's name gets its own line only when it is filled in and differs from the profile
  // name. Profile 'Budi' with buyer 'Toko A' shows both; 'Budi' with 'Budi' shows one line.
  return (
    <View style={styles.card}>
      <View style={styles.avatar}>
        <Text style={styles.letter}>{name.charAt(0)}</Text>
      </View>
      <View style={styles.names}>
        <Text style={styles.name}>{name}</Text>
        {Boolean(buyer.name) && buyer.name !== name && (
          <Text style={styles.company} numberOfLines={2}>
            {buyer.name}
          </Text>
        )}
        <Text style={styles.kind}>{KINDS[buyer.type ?? ''] ?? 'Bisnis'}</Text>
      </View>
      <ButtonMainLine
        title="Chat"
        customLogo={<IconChat width={16} height={16} color={secondary} />}
        onPress={onChat}
      />
    </View>
  );
}

/**
 * A term of 30 reads "Tempo 30 hari". Pressing the chip only sets the flag; TempoInfo stays
 * mounted beside it and is shown or hidden through its visible prop.
 */
function TempoChip({ term }: { term: TransactionOrder['payment_term'] }) {
  // The shared order styles give the chip its look, and the local style comes later in the array
  // so that it wins on conflicts. The icon takes its colour from the shared text style, which
  // keeps the two in step.
  const look = useOrderStyles();
  const styles = useStyles();
  const [isExplained, setExplained] = useState(false);
  return (
    <>
      <Press
        isSmall
        style={[look.viewTempoPaymentMethod, styles.chip]}
        onPress={() => setExplained(true)}
      >
        <Text style={look.btnTempoPaymentMethod}>{`Tempo ${term} hari`}</Text>
        <IconHelp width={14} height={14} color={look.btnTempoPaymentMethod.color} />
      </Press>
      <TempoInfo visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

/**
 * Spread order counts in these entries: a later key replaces an earlier one, so the card's gap and
 * padding of 12 hold whatever the shared card and row styles set.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, ...row, gap: 12, padding: 12 },
  avatar: { ...disc(40), backgroundColor: c.containerBlackout },
  letter: { ...text.bold16, color: c.container },
  names: { flex: 1, gap: 2 },
  name: text.bold14,
  company: { ...text.regular12, lineHeight: 18 },
  kind: {
    ...text.semiBold10,
    ...tag,
    alignSelf: 'flex-start',
    marginTop: 2,
    backgroundColor: c.containerTint,
  },
  chip: { ...row, gap: 4 },
  due: { ...text.bold12, ...tag, color: c.danger, backgroundColor: c.errorAccent },
}));
