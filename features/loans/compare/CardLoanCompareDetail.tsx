/*
 * Draws one lender's column in the comparison: logo and name, the rows that `columnRows` derives
 * from the offer and the simulations, and the button to apply. The lender's kind, sharia or not,
 * sets the tints, and `useInvoiceApplication` supplies both the action and its busy state.
 */
import { Text, View } from 'react-native';
import { BadgeInformation } from '../../../components/badges/BadgeInformation';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { LenderLogo } from '../../../components/loans/LenderLogo';
import { isShariaLender, lenderTints } from '../../../components/loans/lenderTints';
import { IconInfoWarn } from '../../../foundation/icons';
import { lineAbove, makeStyles, row } from '../../../foundation/theme';
import { colors } from '../../../kit';
import type { AvailableLoan, Financer, LoanSimulation } from '../../../services/types/loan';
import { useInvoiceApplication } from '../applying/useInvoiceApplication';
import { columnRows } from './columnRows';

type CardLoanCompareDetailProps = {
  /**
   * The lender carries the order along, since the application needs both.
   */
  data: Financer & { order: AvailableLoan };
  simulation: readonly LoanSimulation[];
  /**
   * Sets the height of the rows as well, at two thirds of it: a column 180 wide has rows 120 high.
   * Columns side by side need the same width, or their rows won't line up.
   */
  width: number;
};

/** What one lender would give for the order, and the way to apply there. */
export function CardLoanCompareDetail({ data, simulation, width }: CardLoanCompareDetailProps) {
  const styles = useStyles();
  const isSharia = isShariaLender(data);
  const { light, medium } = lenderTints(isSharia);
  // While an application is under way `isBusy` puts the button in its loading state.
  const { isBusy, apply } = useInvoiceApplication(data.order, data);
  // Rows with an odd index get the light tint, and the amount in the first row has a colour of its
  // own. Labels serve as keys, so they must be unique within a column. `Boolean(note)` keeps an
  // empty note from being rendered as bare text, which React Native doesn't accept outside a Text.
  // An order with a `submitted_note` can't be applied for again, so its button is disabled.
  return (
    <View aria-label={data.name} style={[styles.column, { width }]}>
      <View style={[styles.head, { backgroundColor: medium }]}>
        <LenderLogo icon={data.icon} isSharia={isSharia} />
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
      </View>
      {columnRows(data, simulation).map(({ label, amount, note, information }, index) => (
        <View
          key={label}
          // Of one height, so that the rows of all columns line up.
          style={[
            styles.row,
            { height: (width * 2) / 3 },
            index % 2 === 1 && { backgroundColor: light },
          ]}
        >
          <View style={styles.title}>
            <Text style={styles.label}>{label}</Text>
            {information !== undefined && (
              <BadgeInformation
                information={information}
                icon={<IconInfoWarn width={16} height={16} />}
              />
            )}
          </View>
          <Text style={[styles.amount, index === 0 && styles.given]}>{amount}</Text>
          {Boolean(note) && (
            <Text numberOfLines={2} style={styles.note}>
              {note}
            </Text>
          )}
        </View>
      ))}
      <View style={styles.foot}>
        <ButtonMain
          title="Ajukan Pinjaman"
          disabled={Boolean(data.order.submitted_note)}
          isLoad={isBusy}
          onPress={apply}
          customStylesBtn={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the coloured head and the tinted rows to the card's shape.
 * `flexShrink` on the label lets it wrap and leaves room for the information badge beside it.
 */
const useStyles = makeStyles((c, text, card) => ({
  column: { ...card, overflow: 'hidden', borderColor: colors.borderDark },
  head: { alignItems: 'center', gap: 4, padding: 12 },
  name: text.semiBold12,
  row: { ...lineAbove(c), justifyContent: 'center', gap: 4, paddingHorizontal: 12 },
  title: { ...row, gap: 4 },
  label: { ...text.regular12, flexShrink: 1 },
  amount: text.bold14,
  given: { color: '#E9835D' },
  note: { ...text.regular10, fontStyle: 'italic', color: c.textInactive },
  // Or its label would need two lines on a narrow phone.
  button: { paddingHorizontal: 4 },
  foot: { ...lineAbove(c), padding: 8 },
}));
