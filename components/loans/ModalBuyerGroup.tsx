/*
 * Lets the user tick several buyers and hands the selection over in one go. The ticks live in a
 * local draft that starts from the caller's value; "Terapkan" passes the draft on, while "Batal"
 * only closes. Rows are drawn from the loaded buyers, and each row looks itself up in the draft to
 * know whether it is ticked.
 */
import { Text } from 'react-native';
import { deleteArray } from '../../foundation/lists';
import { makeStyles } from '../../foundation/theme';
import type { FinanceBuyer } from '../../services/types/loan';
import { Press } from '../base/Press';
import { Tick } from '../base/Tick';
import { useStateFrom } from '../base/useStateFrom';
import { ButtonMain } from '../buttons/ButtonMain';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { Sheet } from '../sheets/Sheet';

type ModalBuyerGroupProps = {
  visible: boolean;
  title?: string;
  /** Ticked at each opening. */
  value: readonly FinanceBuyer[];
  /**
   * Everything that can be ticked. A chosen buyer that isn't in this list has no row, yet stays in
   * the draft and is submitted with the rest.
   */
  buyers: readonly FinanceBuyer[];
  isLoading: boolean;
  /**
   * Called without the draft, so the caller learns nothing of the ticks that were changed.
   */
  onClose: () => void;
  /**
   * Gets a fresh, mutable copy of the draft, or an empty array when nothing is ticked. The sheet
   * doesn't call onClose afterwards; hiding it is the caller's part.
   */
  onSubmit: (chosen: FinanceBuyer[]) => void;
};

/** Ticks for the buyers of a list. They count only once they are confirmed. */
export function ModalBuyerGroup(props: ModalBuyerGroupProps) {
  const { title = 'Pilih Buyer Group', value, buyers, isLoading, onClose, onSubmit } = props;
  const styles = useStyles();
  const [chosen, setChosen] = useStateFrom(value);
  // Compares by buyer_id and not by object, because the ticked buyers and the listed ones may come
  // from different replies. Gives -1 for a buyer that isn't ticked.
  const placeOf = ({ buyer_id }: FinanceBuyer) =>
    chosen.findIndex((one) => one.buyer_id === buyer_id);
  // With A and B ticked, pressing C finds -1 and appends it, giving A, B, C; pressing A finds
  // place 0 and takes that entry out. The result is therefore in the order of ticking, not of the
  // list.
  const toggle = (buyer: FinanceBuyer) => {
    const place = placeOf(buyer);
    setChosen(place < 0 ? [...chosen, buyer] : deleteArray(chosen, place));
  };
  return (
    <Sheet
      visible={props.visible}
      title={title}
      onClose={onClose}
      style={styles.sheet}
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={onClose} />
          <ButtonMain title="Terapkan" onPress={() => onSubmit([...chosen])} />
        </>
      }
    >
      <WrapperLoadList state={{ isLoading, isSuccess: true, data: buyers }}>
        {buyers.map((buyer, index) => {
          // Looked up again at each render, so the rows keep no state of their own that could
          // drift from the draft.
          const isTicked = placeOf(buyer) >= 0;
          return (
            <Press
              key={buyer.buyer_id ?? index}
              role="checkbox"
              aria-checked={isTicked}
              aria-label={buyer.buyer_name}
              style={styles.row}
              onPress={() => toggle(buyer)}
            >
              <Tick isOn={isTicked} />
              <Text style={styles.name}>{buyer.buyer_name}</Text>
            </Press>
          );
        })}
      </WrapperLoadList>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  // The rows take about a third of the screen.
  sheet: { maxHeight: '55%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 8 },
  name: { ...text.regular14, flex: 1, lineHeight: 21 },
}));
