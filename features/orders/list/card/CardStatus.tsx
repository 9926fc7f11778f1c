/*
 * Turns an order's status into a coloured badge and shows the countdowns that go with it. Both
 * exported components ask getShowBadge, and that shared answer decides which of them draws the
 * product type. Payout problems are looked up by code and appear only beside a verified payment.
 */
import { View, Text as PlainText } from 'react-native';
import { Text } from '../../../../components/base/Text';
import { BadgeOrderLimit } from '../../../../components/orders/BadgeOrderLimit';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { sendDeadline, validateCountdownProcessOrder } from '../../../../foundation/orderDeadlines';
import { STEP } from '../../../../foundation/orderStatus';
import { stepColour, stepName } from '../../../../foundation/orderSteps';
import { makeStyles, row, useRoom } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { getShowBadge } from '../cardRules';

/** Why the income of a paid order hasn't arrived. */
const PAYOUT_PROBLEMS: Readonly<Record<string, string>> = {
  WRONG_BANK_ACCOUNT: 'Rekening Salah',
  GENERAL_ERROR: 'Penarikan Dana Gagal',
};

/** The first line of an order's card: its kind and how far it has come. */
export function CardStatus({ order }: { order: TransactionOrder }) {
  const { status, product_type, disbursement_status } = order;
  const styles = useStyles();
  const { width } = useRoom();
  const { id, slug = '' } = status ?? {};
  // The colour's name picks the badge's look. 'success' is good, 'rejected' is failed, and any
  // other colour counts as waiting, unless the system canceled the order: that is failed whatever
  // its colour.
  const colour = stepColour('card', status);
  const isGood = colour === 'success';
  const hasFailed = colour === 'rejected' || id === STEP.CANCELED_BY_SYSTEM;
  const isWaiting = !isGood && !hasFailed;
  const problem = PAYOUT_PROBLEMS[disbursement_status?.code ?? ''];
  // The product type is left out here exactly when CardDeadlines draws it next to the cancellation
  // countdown. Both tests must stay opposites, or a card shows the type twice or not at all. The
  // status badge may take 44% of the available width, about 158 of 360, which leaves room for its
  // neighbours.
  return (
    <View style={styles.row}>
      {!getShowBadge(order) && <ProductType type={product_type} />}
      <View style={{ maxWidth: width * 0.44 }}>
        <Text
          withBadge
          containerStyle={styles.badge}
          semiBold
          fontSize={12}
          success={isGood}
          error={hasFailed}
          warning={isWaiting}
          style={isWaiting ? styles.waiting : undefined}
        >
          {stepName('card', status)}
        </Text>
      </View>
      {slug === 'payment-verified' && problem && (
        <PlainText style={styles.problem}>{problem}</PlainText>
      )}
    </View>
  );
}

/** How long the seller has until the order is canceled. */
export function CardDeadlines({ order }: { order: TransactionOrder }) {
  const { cancel_by_system, product_type } = order;
  const styles = useStyles();
  const mustBeSent = validateCountdownProcessOrder(order, FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER);
  const mustBeAnswered = getShowBadge(order);
  if (!mustBeSent && !mustBeAnswered) return null;
  // Sending and answering are checked separately, so both badges can share the row. The product
  // type belongs to the second one only.
  return (
    <View style={styles.row}>
      {mustBeSent && <BadgeOrderLimit badge type="timestamp" value={sendDeadline(order)} />}
      {mustBeAnswered && (
        <>
          <ProductType type={product_type} />
          <View>
            <BadgeOrderLimit canceled value={cancel_by_system} />
          </View>
        </>
      )}
    </View>
  );
}

/** "Barang" or "Jasa". */
function ProductType({ type }: { type: string | undefined }) {
  // Both style hooks run before type is tested, because React needs the same hooks in the same
  // order on every render.
  const styles = useStyles();
  const { productTypeBadge } = useOrderStyles();
  return type ? (
    <View style={productTypeBadge}>
      <PlainText style={styles.type}>{type}</PlainText>
    </View>
  ) : null;
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  badge: { paddingVertical: 2 },
  waiting: { color: c.textWaiting },
  type: text.regular12,
  problem: { ...text.bold12, flexShrink: 1, color: c.danger },
}));
