import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '../../foundation/icons';
import { rupiah } from '../../foundation/money';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

export type PriceLine = {
  title: string;
  /** Whole rupiah. */
  value?: number | null;
  /** The amount is taken off: it shows in brackets. */
  symbol?: boolean;
  /** In place of "Rp0". */
  none?: string;
  isHide?: boolean;
};

type Amount = PriceLine['value'];

export const plain = (title: string, value: Amount): PriceLine => ({ title, value });
export const taken = (title: string, value: Amount): PriceLine => ({ title, value, symbol: true });
export const ifAny = (line: PriceLine): PriceLine => ({ ...line, isHide: !line.value });

type DropdownDetailProps = {
  title?: string;
  data: readonly PriceLine[];
  /** Small, under the lines. */
  notes?: string;
  /** Without a header, always open. */
  noAction?: boolean;
  /** Called with whether the group is open now. */
  onCollapseChange?: (isOpen: boolean) => void;
};

/** As wide as the bracket after an amount that is taken off: the digits line up. */
export const BRACKET = 4;

/** An order's amounts of one kind, which fold up. */
export function DropdownDetail(props: DropdownDetailProps) {
  const { title, data, notes, noAction = false, onCollapseChange } = props;
  const styles = useStyles();
  const [isOpen, setOpen] = useState(true);
  const Arrow = isOpen ? IconChevronDown : IconChevronUp;
  const toggle = () => {
    setOpen(!isOpen);
    onCollapseChange?.(!isOpen);
  };
  return (
    <View>
      {!noAction && (
        <Press style={styles.header} onPress={toggle} aria-expanded={isOpen}>
          <Text style={styles.title}>{title}</Text>
          <Arrow width={16} height={16} />
        </Press>
      )}
      {isOpen && (
        <View style={styles.lines}>
          {data
            .filter(({ isHide }) => !isHide)
            .map((line) => (
              <View key={line.title} style={styles.line}>
                <Text style={[styles.name, !line.value && styles.nothing]}>{line.title}</Text>
                <Text
                  style={[
                    styles.amount,
                    !line.value && styles.nothing,
                    !line.symbol && styles.unbracketed,
                  ]}
                >
                  {(!line.value && line.none) || rupiah(line.value, line.symbol)}
                </Text>
              </View>
            ))}
          {Boolean(notes) && <Text style={styles.notes}>{notes}</Text>}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  header: { ...row, gap: 8, minHeight: 44 },
  title: { ...text.bold12, flexShrink: 1 },
  lines: { gap: 4 },
  line: { flexDirection: 'row', gap: 16 },
  name: { ...text.regular12, flex: 1, lineHeight: 18 },
  amount: { ...text.bold12, lineHeight: 18, textAlign: 'right' },
  // Most lines of an order are zero: the others stand out.
  nothing: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  unbracketed: { marginRight: BRACKET },
  notes: { ...text.regular10, lineHeight: 15, color: c.textAshen },
}));
