/*
 * Lays out the seller's notice, the balance with its withdrawal button, the promotions and the
 * heading with the filter button. It holds no state: the values and handlers come from
 * useIncomeBalanceDetail, and the buttons call back into it. The notice and the promotions come
 * from one request and share its loading state.
 */
import { Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { KeptRoom } from '../../components/dashboard/KeptRoom';
import { IconFilter } from '../../foundation/icons';
import { boxed, makeStyles, row } from '../../foundation/theme';
import { AccountBalance } from './parts/AccountBalance';
import { Discount } from './parts/Discount';
import { Divider } from './parts/Divider';
import { SurfaceWarning } from './parts/SurfaceWarning';
import type { useIncomeBalanceDetail } from './useIncomeBalanceDetail';

/** What is above the history and scrolls with it. */
export function IncomeHeader(props: ReturnType<typeof useIncomeBalanceDetail>) {
  // A missing balance and a balance of 0 both disable "Tarik Saldo", so the withdrawal can't be
  // started from here before an amount is known.
  const { incomeData, info, withdrawal, history, onPressWarningInfo } = props;
  // Until the value is there, both parts are undefined. The promotions are tested through Boolean
  // because a bare length of 0 would be rendered as a number outside a Text, which React Native
  // rejects.
  const { info: sellerInfo, promo: sellerPromo } = info.value ?? {};
  const styles = useStyles();
  return (
    <View>
      <SurfaceWarning
        data={sellerInfo}
        loading={info.isLoading}
        onPressSurface={onPressWarningInfo}
      />
      <View style={styles.balance}>
        <AccountBalance
          title="Total Saldo Pendapatan"
          balance={incomeData}
          buttonTitle="Tarik Saldo"
          disabled={!incomeData}
          onPressRefund={withdrawal.onOpenBottomSheetWithdraw}
          isTooltipOpen={props.isTooltipOpen}
          onPressCloseTooltip={props.onCloseTooltip}
        />
      </View>
      <KeptRoom
        name="income-promos"
        usual={0}
        isComing={info.isLoading}
        isKnown={info.value !== undefined}
      >
        {Boolean(sellerPromo?.length) && (
          <>
            <Divider />
            <Discount data={sellerPromo} onPressDiscount={onPressWarningInfo} />
          </>
        )}
      </KeptRoom>
      <Divider />
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          Riwayat Saldo
        </Text>
        <Press style={styles.filter} onPress={history.openBottomSheetFilter}>
          <IconFilter width={16} height={16} color={styles.filterLabel.color} />
          <Text style={styles.filterLabel}>Filter</Text>
        </Press>
      </View>
      <Divider customStyle={styles.inset} />
    </View>
  );
}

/**
 * The filter icon reads its colour from filterLabel, so that style must keep a colour of its own.
 */
const useStyles = makeStyles((c, text) => ({
  balance: { padding: 16 },
  heading: { ...row, justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 12 },
  title: text.bold16,
  filter: { ...boxed, minHeight: 36, borderWidth: 1, borderColor: c.secondary },
  filterLabel: { ...text.semiBold12, color: c.secondary },
  inset: { width: 'auto', marginHorizontal: 16, marginBottom: 4 },
}));
