/*
 * Draws a card with the balance in rupiah above a button, wrapped in a walkthrough tooltip. It
 * keeps no state: the parent decides through the props whether the tooltip is open, what the
 * button says and what a press does. The amount goes from the props through setCurrency into the
 * text.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { TooltipWalkthrough } from '../../../components/walkthrough/TooltipWalkthrough';
import { IconWalletPrimary } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { makeStyles, row } from '../../../foundation/theme';

type AccountBalanceProps = {
  title?: string;
  /** Rupiah; nobody knows them when left out. */
  balance?: number;
  buttonTitle?: string;
  onPressRefund?: () => void;
  disabled?: boolean;
  /**
   * The tooltip's onDone does nothing but call onPressCloseTooltip, so the parent has to pass
   * false here to hide it.
   */
  isTooltipOpen?: boolean;
  onPressCloseTooltip?: () => void;
};

/** The balance with its button, which the second step of a walkthrough explains. */
export function AccountBalance(props: AccountBalanceProps) {
  // Balance gets no default, unlike disabled: undefined has to reach the check below, which shows
  // "-" for it. A balance of 0 is known, so it goes through setCurrency and shows as an amount.
  const { title, balance, buttonTitle, onPressRefund, disabled = false } = props;
  const styles = useStyles();
  return (
    <TooltipWalkthrough
      visible={props.isTooltipOpen}
      placement="bottom"
      title="Tarik Saldo Pendapatan"
      description="Disini Anda bisa melihat saldo pendapatan dan bisa menariknya ke rekening Anda. Info selengkapnya"
      descLink="Klik Disini"
      currentStep={2}
      maxStep={2}
      end
      onDone={props.onPressCloseTooltip}
    >
      <View style={styles.card}>
        <View style={styles.row}>
          <IconWalletPrimary width={32} height={32} />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.amount}>
              {balance === undefined ? '-' : `Rp ${setCurrency(balance)}`}
            </Text>
          </View>
        </View>
        <ButtonMain title={buttonTitle} onPress={onPressRefund} disabled={disabled} />
      </View>
    </TooltipWalkthrough>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 150,
    padding: 16,
    borderRadius: 8,
    backgroundColor: c.container,
    boxShadow: '0 1px 4px #00000026',
  },
  row: { ...row, gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { ...text.regular12, color: c.textAshen },
  amount: text.bold20,
}));
