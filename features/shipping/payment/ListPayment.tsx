/*
 * Draws one row of a payment's facts: a label and, at the other end, a logo, a value or both. The
 * value is plain text unless onTimeUp is given; then it is the moment handed to Countdown, which
 * gets onTimeUp for its end. That whole end is one Press, enabled only for copyable rows, so logo,
 * value and icon are a single target.
 */
import { Text, View, type ColorValue } from 'react-native';
import { Countdown } from '../../../components/base/Countdown';
import { FileImage } from '../../../components/base/FileImage';
import { Press } from '../../../components/base/Press';
import { onCopyText } from '../../../foundation/clipboard';
import { IconCopy } from '../../../foundation/icons';
import { lineAbove, makeStyles, row, useColors } from '../../../foundation/theme';

type ListPaymentProps = {
  /** A heading: the label alone. */
  isHeader?: boolean;
  /**
   * For a copyable row it also names the button, as in 'Salin Total Harga: Rp1.250.000'.
   */
  label: string;
  value?: string;
  valueColor?: ColorValue;
  /** A press copies the value as it shows. */
  copyable?: boolean;
  bankLogoUri?: string;
  /**
   * InfoPaymentConfirmation sets it where a notice follows instead of another row.
   */
  withBottomBorder?: boolean;
  /** Makes a deadline of the value, which shows as the time left. */
  onTimeUp?: () => void;
};

/** One fact of a payment. */
export function ListPayment(props: ListPaymentProps) {
  const { isHeader, label, value = '', copyable = false, bankLogoUri, withBottomBorder } = props;
  // Both hooks run before the heading returns early, because React needs the same hooks in the
  // same order on each render.
  const { text, secondary } = useColors();
  const styles = useStyles();
  if (isHeader) {
    return (
      <View style={[styles.row, styles.header]}>
        <Text role="heading" style={styles.title}>
          {label}
        </Text>
      </View>
    );
  }
  // The colour stands last in the array so that it wins over one from the text style; a deadline
  // gets its danger colour this way.
  const look = [styles.value, { color: props.valueColor ?? text }];
  return (
    <View style={[styles.row, withBottomBorder && styles.last]}>
      <Text style={styles.label}>{label}</Text>
      <Press
        style={styles.end}
        disabled={!copyable}
        onPress={() => onCopyText(value)}
        role={copyable ? 'button' : 'none'}
        aria-label={copyable ? `Salin ${label}: ${value}` : undefined}
      >
        {Boolean(bankLogoUri) && (
          <FileImage source={{ uri: bankLogoUri }} style={styles.logo} resizeMode="contain" />
        )}
        {Boolean(value) && (
          <View style={styles.values}>
            {props.onTimeUp ? (
              <Countdown to={value} onEnd={props.onTimeUp} style={look} />
            ) : (
              <Text style={look}>{value}</Text>
            )}
            {copyable && <IconCopy width={16} height={16} color={secondary} />}
          </View>
        )}
      </Press>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: {
    ...row,
    ...lineAbove(c),
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    padding: 12,
    paddingHorizontal: 16,
  },
  header: { backgroundColor: c.card },
  last: { borderBottomWidth: 1 },
  title: text.bold16,
  label: { ...text.regular12, flexShrink: 1 },
  end: { flexShrink: 1, alignItems: 'flex-end', gap: 8 },
  logo: { width: 85, height: 24 },
  values: { ...row, gap: 8 },
  value: { ...text.medium16, flexShrink: 1, textAlign: 'right' },
}));
