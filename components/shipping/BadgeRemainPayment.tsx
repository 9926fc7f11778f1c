import { Text, View } from 'react-native';
import { hoursMinutesSeconds } from '../../foundation/countdowns';
import { IconClock } from '../../foundation/icons';
import { makeStyles, row, useColors } from '../../foundation/theme';
import { Countdown } from '../base/Countdown';

const leftOrOver = (seconds: number) =>
  seconds > 0 ? hoursMinutesSeconds(seconds) : 'sudah habis';

/** How long the seller can still pay for the courier. */
export function BadgeRemainPayment({ expiredAt }: { expiredAt?: string }) {
  const { danger } = useColors();
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <IconClock width={16} height={16} color={danger} />
      <Text style={styles.text}>
        {'Batas Waktu Pembayaran: '}
        <Countdown to={expiredAt} format={leftOrOver} />
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  badge: {
    ...row,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 11,
    borderRadius: 4,
    backgroundColor: c.containerDanger,
  },
  text: { ...text.medium12, color: c.danger },
}));
