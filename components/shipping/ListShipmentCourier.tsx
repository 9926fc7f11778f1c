/*
 * Draws one courier as a row that can be pressed, or as a plain line when showOnly is set. The
 * price gap is turned into a word and a status on each render, and that one object goes both to
 * the price block and to onPress, so the caller needn't work it out again. Nothing is remembered
 * here: whether the row is chosen comes in through active.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { DIFF_STATUS } from '../../foundation/constants/finance';
import { setCurrency } from '../../foundation/money';
import { makeStyles, openSans, outlined, row, useColors } from '../../foundation/theme';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { Radio } from './Radio';

type Difference = {
  description: string;
  /**
   * Stays unset when the gap is zero or unknown, and then no amount follows the description.
   */
  diffStatus?: (typeof DIFF_STATUS)[keyof typeof DIFF_STATUS];
};

type ListShipmentCourierProps = {
  title?: string;
  /** Host and path, without a scheme. */
  logo?: string;
  active?: boolean;
  /** What the buyer paid for shipping. */
  budget?: number;
  price?: number;
  /** The budget less the price. */
  priceDiff?: number;
  /** The seller pays the price: there is no gain and no loss. */
  isTempo?: boolean;
  /**
   * Leaves out the price block and shows the title even beside a logo. In other framed rows a logo
   * replaces the written title, which then remains only as the accessibility label.
   */
  isSelfKurir?: boolean;
  /** Neither framed nor pressed. */
  showOnly?: boolean;
  suffixContent?: ReactNode;
  onPress?: (difference: Difference) => void;
};

/**
 * Zero is tested first and gets a text without a status. An undefined amount becomes NaN, fails
 * both comparisons and ends in the empty description. So 2500 gives 'Untung' with INCOME, and
 * -2500 gives 'Rugi' with LOSS.
 */
function differenceOf(amount?: number): Difference {
  if (amount === 0) return { description: 'Harga Sudah Sesuai' };
  if (Number(amount) > 0) return { description: 'Untung', diffStatus: DIFF_STATUS.INCOME };
  if (Number(amount) < 0) return { description: 'Rugi', diffStatus: DIFF_STATUS.LOSS };
  return { description: '' };
}

/** A courier with its price and what the seller gains or loses by it. */
export function ListShipmentCourier(props: ListShipmentCourierProps) {
  const { title, logo, active = false, showOnly = false, isSelfKurir = false, onPress } = props;
  const styles = useStyles();
  const difference = differenceOf(props.priceDiff);
  return (
    <Press
      style={[styles.row, showOnly ? styles.shown : styles.framed]}
      onPress={() => onPress?.(difference)}
      disabled={showOnly}
      role={showOnly ? 'none' : 'radio'}
      aria-checked={active}
      aria-label={title}
    >
      {!showOnly && <Radio active={active} />}
      {Boolean(logo) && (
        <FileImage
          source={{ uri: logo }}
          style={[styles.logo, showOnly && styles.smallLogo]}
          resizeMode="contain"
        />
      )}
      {(showOnly || isSelfKurir || !logo) && Boolean(title) && (
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      )}
      {!isSelfKurir && <Price {...props} difference={difference} />}
      {props.suffixContent}
    </Press>
  );
}

type PriceProps = ListShipmentCourierProps & { difference: Difference };

function Price({ budget, price = 0, priceDiff = 0, isTempo = false, difference }: PriceProps) {
  const { success, danger, text } = useColors();
  const styles = useStyles();
  const amount = `Rp${setCurrency(price)}`;
  // Comes before the budget test, so an order on credit shows its price even when the buyer's
  // payment is unknown.
  if (isTempo) return <Text style={[styles.price, styles.tempo]}>{amount}</Text>;
  // Only undefined hides the price. A budget of 0 is a known payment and still shows price and
  // difference.
  if (budget === undefined) return null;
  // With a budget of 10000 and a price of 12000 the gap is -2000: the colour is danger, the word
  // is 'Rugi', and the amount is written from 2000, because the word already carries the sign.
  const color = priceDiff > 0 ? success : priceDiff < 0 ? danger : text;
  return (
    <View style={styles.prices}>
      <Text style={styles.price}>{amount}</Text>
      <Text style={[styles.difference, { color }]} numberOfLines={1} adjustsFontSizeToFit>
        ({difference.description}
        {difference.diffStatus && (
          <Text style={styles.bold}>{` Rp${setCurrency(Math.abs(priceDiff))}`}</Text>
        )}
        )
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  shown: { flex: 1 },
  framed: {
    ...outlined(c),
    minHeight: 44,
    marginHorizontal: 8,
    marginBottom: 8,
    padding: 8,
    borderRadius: 4,
  },
  logo: { width: 82, height: 35 },
  smallLogo: { width: 41 },
  title: { ...text.bold16, flexShrink: 1 },
  prices: { flex: 1, alignItems: 'flex-end' },
  price: { ...text.regular14, textAlign: 'right' },
  tempo: { ...text.medium16, flex: 1, color: c.textInactive },
  difference: text.regular12,
  bold: { fontFamily: openSans.bold },
}));
