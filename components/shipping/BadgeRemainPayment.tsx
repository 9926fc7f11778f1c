import { useState } from 'react';
import { Text, View } from 'react-native';
import { hoursMinutesSeconds } from '../../foundation/countdowns';
import { toDate } from '../../foundation/dates';
import { IconClock } from '../../foundation/icons';
import { makeStyles, row, useColors } from '../../foundation/theme';
import { Countdown } from '../base/Countdown';

const leftOrOver = (seconds: number) =>
  seconds > 0 ? hoursMinutesSeconds(seconds) : 'sudah habis';

/** The marketplace ends the payment by a clock of its own. */
const MARKET_NEEDS_MS = 3000;

type BadgeRemainPaymentProps = {
  expiredAt?: string;
  /** Called once the time has run out while this shows, not for one that was over before. */
  onEnd?: () => void;
};

/** How long the seller can still pay for the courier. */
export function BadgeRemainPayment({ expiredAt, onEnd }: BadgeRemainPaymentProps) {
  const { danger } = useColors();
  const styles = useStyles();
  const [openedAt] = useState(Date.now);
  const end = () => {
    if (onEnd && Number(toDate(expiredAt)) > openedAt) setTimeout(onEnd, MARKET_NEEDS_MS);
  };
  return (
    <View style={styles.badge}>
      <IconClock width={16} height={16} color={danger} />
      <Text style={styles.text}>
        {'Batas Waktu Pembayaran: '}
        <Countdown to={expiredAt} format={leftOrOver} onEnd={end} />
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
