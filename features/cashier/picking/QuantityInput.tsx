import { useStateFrom } from '../../../components/base/useStateFrom';
import { PlainInput } from '../../../components/fields/PlainInput';
import { useDelayedReport } from '../../../components/search/useDelayedReport';
import { withoutThousandsDots } from '../../../foundation/numbers';
import { makeStyles } from '../../../foundation/theme';

type QuantityInputProps = { quantity: number; most: number; onChange: (quantity: number) => void };

const REST_MS = 150;

/** Whatever isn't a number of pieces counts as one. */
const piecesIn = (text: string) =>
  Math.max(1, Number.parseInt(withoutThousandsDots(text), 10) || 1);

/** Types a quantity into the cart, no more than there is. An emptied field waits for its number. */
export function QuantityInput({ quantity, most, onChange }: QuantityInputProps) {
  const styles = useStyles();
  const [text, setText] = useStateFrom(String(quantity));
  const put = (typed: string) => {
    if (typed === String(quantity)) return;
    const pieces = Math.min(piecesIn(typed), most);
    setText(String(pieces));
    if (pieces !== quantity) onChange(pieces);
  };
  // What + and - have put there isn't reported: late, it would undo the next press.
  const isTyped = text !== '' && text !== String(quantity);
  useDelayedReport(text, isTyped ? REST_MS : undefined, put);
  return (
    <PlainInput
      value={text}
      onChangeText={(typed) => setText(typed && String(piecesIn(typed)))}
      onBlur={() => put(text)}
      keyboardType="number-pad"
      selectTextOnFocus
      aria-label="Jumlah"
      style={styles.input}
    />
  );
}

const useStyles = makeStyles((_, text) => ({
  input: {
    ...text.bold14,
    width: 44,
    height: 42,
    paddingVertical: 0,
    textAlign: 'center',
  },
}));
