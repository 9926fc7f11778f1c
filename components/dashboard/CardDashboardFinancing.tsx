/*
 * Shows two amounts from the seller's financing in one card, either white or filled, with a line
 * between them. Both pass through the same formatter, which decides between a rupiah text and a
 * dash, and then through a small component that swaps the text for a loading bar. The card keeps
 * no state, so the parent drives loading, failure and permission through props.
 */
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { IconInfoWhite } from '../../foundation/icons';
import { setCurrency } from '../../foundation/money';
import { makeStyles, row } from '../../foundation/theme';
import { BadgeInformation } from '../badges/BadgeInformation';
import { SkeletonTextLoader } from './SkeletonTextLoader';

type CardDashboardFinancingProps = {
  title?: string;
  subTitle?: string;
  unpaid?: number;
  unpaidInDue?: number;
  isLoading?: boolean;
  /** Amounts that aren't there are unknown, not none. */
  hasFailed?: boolean;
  /** The filled look; its explanation is `totalLoan`, that of the white one `information`. */
  isBlue?: boolean;
  isAllowedPo?: boolean;
  information?: string;
  totalLoan?: string;
};

/** Two amounts of the seller's financing. */
export function CardDashboardFinancing(props: CardDashboardFinancingProps) {
  const { isLoading = false, hasFailed = false, isBlue = false, isAllowedPo = true } = props;
  const styles = useStyles();
  // False on the white look, which style arrays skip, so the texts then keep their own colours.
  const white = isBlue && styles.white;
  // A dash means that the amount can't be told. After a failure an undefined value gives '-',
  // while a value that is still there, say 5000, goes on showing. Without a failure undefined
  // counts as 0. When `isAllowedPo` is false both amounts are dashes, whatever their values.
  const amount = (value?: number) =>
    isAllowedPo && !(hasFailed && value === undefined) ? `Rp${setCurrency(value ?? 0)}` : '-';
  return (
    <View style={[styles.card, isBlue && styles.filled]}>
      <View style={styles.row}>
        <Text style={[styles.title, white]}>{props.title}</Text>
        {!isBlue && <BadgeInformation information={props.information} />}
      </View>
      <Amount
        text={amount(props.unpaid)}
        bar={isLoading && { width: 160, height: 18 }}
        style={[styles.amount, white]}
      />
      <View style={[styles.line, isBlue && styles.whiteLine]} />
      <View style={styles.row}>
        <Text style={[styles.subTitle, white]}>{props.subTitle}</Text>
        {isBlue && <BadgeInformation information={props.totalLoan} icon={<IconInfoWhite />} />}
      </View>
      <Amount
        text={amount(props.unpaidInDue)}
        bar={isLoading && { width: 100, height: 13 }}
        style={[styles.dueAmount, white]}
      />
    </View>
  );
}

type AmountProps = {
  text: string;
  /** What shows while the amount loads. */
  bar: { width: number; height: number } | false;
  style: StyleProp<TextStyle>;
};

/** The text keeps its room under the bar, so that a reload moves nothing. */
function Amount({ text, bar, style }: AmountProps) {
  const styles = useStyles();
  if (!bar) return <Text style={style}>{text}</Text>;
  // The blank takes the amount's own text style, so its line height sets the height of the box,
  // and the bar lies over it without adding any. For the upper amount a bar of 18 is centred in a
  // line of 26, which leaves 4 above and below.
  return (
    <View>
      <Text style={[style, styles.hidden]} aria-hidden>
        {' '}
      </Text>
      <View style={styles.over}>
        <SkeletonTextLoader {...bar} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 4, padding: 16 },
  filled: { borderColor: '#0092AC', backgroundColor: '#0092AC' },
  row: { ...row, gap: 8 },
  title: { ...text.semiBold14, flexShrink: 1 },
  amount: { ...text.bold18, lineHeight: 26 },
  line: { height: 1, marginVertical: 8, backgroundColor: c.border },
  whiteLine: { backgroundColor: c.container },
  subTitle: { ...text.regular12, flexShrink: 1 },
  dueAmount: { ...text.bold13, lineHeight: 20, color: '#EE3124' },
  white: { color: c.container },
  hidden: { opacity: 0 },
  over: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
}));
