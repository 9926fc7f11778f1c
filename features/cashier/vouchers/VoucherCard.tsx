/*
 * Draws one voucher as a radio option with its name, description, remaining time and code. It
 * keeps no state: the parent decides what is chosen or faint and acts on a press.
 */
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { makeStyles } from '../../../foundation/theme';
import type { BuyerVoucher } from '../../../services/types/offline';
import { getRemain } from './promo';

type VoucherCardProps = {
  voucher: BuyerVoucher;
  /**
   * Also read out by screen readers through `aria-checked`, so the choice doesn't rest on the
   * border's colour alone.
   */
  isChosen: boolean;
  /** Another one is chosen. */
  isFaint: boolean;
  onPress: () => void;
};

/**
 * The remaining time is worked out while rendering and doesn't count down by itself; 59 minutes
 * before the end it reads 0 days, 0 hours and 59 minutes.
 */
export function VoucherCard({ voucher, isChosen, isFaint, onPress }: VoucherCardProps) {
  const styles = useStyles();
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen, isFaint && styles.faint]}
    >
      <Text style={styles.name}>{voucher.name}</Text>
      <Text numberOfLines={2} style={styles.text}>
        {voucher.description}
      </Text>
      <Text numberOfLines={2} style={styles.text}>
        {getRemain(voucher.end_time)}
      </Text>
      <Text style={styles.code}>{voucher.voucher_code}</Text>
    </Press>
  );
}

/**
 * Chosen and faint are laid over `card`, so they must come after it in the style list.
 */
const useStyles = makeStyles((c, text) => ({
  card: {
    overflow: 'hidden',
    gap: 4,
    paddingTop: 12,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: c.card,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.secondary },
  faint: { opacity: 0.3 },
  name: { ...text.bold14, paddingHorizontal: 12 },
  text: { ...text.regular12, paddingHorizontal: 12, color: c.textAshen },
  code: {
    ...text.semiBold12,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    color: c.secondary,
    backgroundColor: c.containerMilky,
  },
}));
