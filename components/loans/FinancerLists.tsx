/*
 * Shows the first few logos of a group of lenders and, if there are more, a tile with the number
 * left out. One flag, isSharia, sets the heading, the colours of the tile and the look of the
 * logos, so the caller must pass lenders of a single kind. The caller also sets max, depending on
 * how many groups share the row.
 */
import { Text, View } from 'react-native';
import { centred, makeStyles, row, ubuntu } from '../../foundation/theme';
import { VornaText } from '../../kit';
import type { AvailableLoan } from '../../services/types/loan';
import { LenderLogo } from './LenderLogo';
import { lenderTints } from './lenderTints';

type FinancerListsProps = {
  data: NonNullable<AvailableLoan['vendors']>;
  isSharia?: boolean;
  /** How many logos show; the others are counted. */
  max: number;
  /** Only there the group has a heading. */
  isInvoiceFinancing?: boolean;
};

/** The lenders of one kind that an order may go to. */
export function FinancerLists(props: FinancerListsProps) {
  // Without the flags a group counts as not sharia and has no heading.
  const { data, isSharia = false, max, isInvoiceFinancing = false } = props;
  const styles = useStyles();
  const { light, border, strong } = lenderTints(isSharia);
  // Zero or negative when all logos fit, and then there is no tile: 5 lenders with max 2 give +3,
  // 2 give 0 and 1 gives -1. slice copes with a max beyond the end.
  const more = data.length - max;
  return (
    <View style={styles.group}>
      {isInvoiceFinancing && (
        <View style={styles.row}>
          <VornaText variant="BodyLargeSemibold">{isSharia ? 'Syariah' : 'Konvensional'}</VornaText>
          {isSharia && <Text style={[styles.pill, { backgroundColor: strong }]}>Baru</Text>}
        </View>
      )}
      <View style={styles.row}>
        {data.slice(0, max).map(({ slug, icon }, index) => (
          <LenderLogo key={slug ?? index} icon={icon} isSharia={isSharia} />
        ))}
        {more > 0 && (
          <View style={[styles.more, { backgroundColor: light, borderColor: border }]}>
            <Text style={[styles.count, { color: strong }]}>{`+${more}`}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The group may shrink so that two fit side by side. The pill hides its overflow so that the
 * background follows the rounded corners of the Text on iOS as well.
 */
const useStyles = makeStyles((c, text) => ({
  group: { flexShrink: 1, gap: 8 },
  row: { ...row, gap: 8 },
  pill: {
    fontFamily: ubuntu.medium,
    fontSize: 10,
    lineHeight: 14,
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 10,
    color: c.container,
  },
  more: {
    ...centred,
    minWidth: 32,
    height: 26,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
  },
  count: text.semiBold12,
}));
