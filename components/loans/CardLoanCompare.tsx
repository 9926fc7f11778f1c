/*
 * Draws a lender as a row that acts as one checkbox. The tick is held by the caller: a press
 * reports the opposite of checked, and the row changes once the new value comes back as a prop.
 * The kit's checkbox inside is a mere picture, closed to touches and hidden from screen readers,
 * so that the row is the one control.
 */
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { VornaCheckbox } from '../../kit';
import type { Financer } from '../../services/types/loan';
import { Press } from '../base/Press';
import { LenderLogo } from './LenderLogo';
import { interestName, isShariaLender } from './lenderTints';

type CardLoanCompareProps = {
  /**
   * Read just to tell whether the lender is sharia; the texts and the logo come from the props
   * beside it.
   */
  item: Financer;
  title?: string;
  interest?: string;
  tenor?: string;
  /** The address as the marketplace stores it. */
  logo?: string;
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
};

/** A lender to tick for a comparison. */
export function CardLoanCompare(props: CardLoanCompareProps) {
  const { item, title, interest, tenor, logo, checked, onCheckedChange } = props;
  const styles = useStyles();
  // Decides two things together: the look of the logo and the name that the interest goes by.
  const isSharia = isShariaLender(item);
  return (
    <Press
      role="checkbox"
      aria-checked={checked}
      aria-label={title}
      style={styles.row}
      onPress={() => onCheckedChange(!checked)}
    >
      <LenderLogo icon={logo} isSharia={isSharia} />
      <View style={styles.texts}>
        <Text style={styles.name}>{title || '-'}</Text>
        <Text style={styles.fact}>{`• ${interestName(isSharia)}: ${interest || '-'}`}</Text>
        <Text style={styles.fact}>{`• Tenor: ${tenor ?? ''}`}</Text>
      </View>
      <View pointerEvents="none" aria-hidden>
        <VornaCheckbox checked={checked} size="sm" />
      </View>
    </Press>
  );
}

const useStyles = makeStyles((_, text, card) => ({
  row: { ...card, ...row, gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  name: text.bold14,
  fact: text.regular12,
}));
