import { View, Text as PlainText } from 'react-native';
import { Text } from '../../../../components/base/Text';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { statusErrorTrx, statusSuccessTrx } from '../../../../foundation/constants/orders';
import { STEP } from '../../../../foundation/orderStatus';
import { makeStyles, row, useRoom } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { stepName } from '../../steps';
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
  const isGood = statusSuccessTrx.includes(slug);
  const hasFailed = statusErrorTrx.includes(slug) || id === STEP.CANCELED_BY_SYSTEM;
  const isWaiting = !isGood && !hasFailed;
  const problem = PAYOUT_PROBLEMS[disbursement_status?.code ?? ''];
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
          {id === STEP.IN_PROCESS ? 'Diproses' : stepName(status)}
        </Text>
      </View>
      {slug === 'payment-verified' && problem && (
        <PlainText style={styles.problem}>{problem}</PlainText>
      )}
    </View>
  );
}

/** "Barang" or "Jasa". */
export function ProductType({ type }: { type: string | undefined }) {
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
