/*
 * Shows an account as a warning, three labelled values and one button, all passed in as ready
 * text. The values sit in boxes that look like fields but hold plain Text, so nothing can be typed
 * here; a change starts with the button, which calls `onPress`.
 */
import { Text, View } from 'react-native';
import { IconEdit } from '../../foundation/icons';
import { makeStyles, useColors } from '../../foundation/theme';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Field } from '../fields/Field';
import { AccountWarning } from './AccountWarning';

type CardBankAccountProps = {
  firstLabel?: string;
  firstValue?: string;
  secondLabel?: string;
  secondValue?: string;
  thirdLabel?: string;
  thirdValue?: string;
  button?: string;
  onPress?: () => void;
  warning?: string;
};

/** The stored account, to be read and changed. */
export function CardBankAccount(props: CardBankAccountProps) {
  const { warning, button, onPress } = props;
  const { secondary } = useColors();
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <AccountWarning text={warning} />
      <Row label={props.firstLabel} value={props.firstValue} />
      <Row label={props.secondLabel} value={props.secondValue} />
      <Row label={props.thirdLabel} value={props.thirdValue} />
      <ButtonMainLine
        title={button}
        customLogo={<IconEdit width={18} height={18} color={secondary} />}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Isn't left out when its value is missing: the box then stays empty at its minimum height of 46.
 * A long value can wrap, and the box grows with it.
 */
function Row({ label, value }: { label?: string; value?: string }) {
  const styles = useStyles();
  return (
    <Field label={label}>
      <View style={styles.box}>
        <Text style={styles.value}>{value}</Text>
      </View>
    </Field>
  );
}

/**
 * `card` is spread first in both styles so that the entries after it win, such as the radius of 5.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 16, padding: 16 },
  box: {
    ...card,
    justifyContent: 'center',
    minHeight: 46,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 5,
    backgroundColor: c.containerInactive,
  },
  value: { ...text.regular14, color: c.textAshen },
}));
