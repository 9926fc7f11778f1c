/*
 * A field that opens a sheet with a tick for each buyer and shows the chosen names joined by
 * commas. Opening it starts a request for the buyers of the tab's kind, while the sheet is already
 * up and shows that it loads. The ticks live in the sheet as a draft; confirming closes the sheet,
 * waits a moment and then hands the whole selection to onChange. Cancelling just closes it, so the
 * caller's value stays as it was.
 */
import { useState } from 'react';
import { ask } from '../../core/state/send';
import { IconChevronDown } from '../../foundation/icons';
import { wait } from '../../foundation/wait';
import { FINANCES } from '../../services/finances';
import type { FinanceBuyer } from '../../services/types/loan';
import { ButtonMain } from '../buttons/ButtonMain';
import { TickOption } from '../choices/TickOption';
import { PickerField, type PickerProps } from '../fields/PickerField';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { WhileOpen } from '../presenter/WhileOpen';
import { Sheet } from '../sheets/Sheet';

type InputBuyerGroupProps = PickerProps & {
  /** The kind of financing whose buyers there are to choose from. */
  tab?: string;
  /**
   * The caller holds the selection. It is both the text of the field and the ticks that the sheet
   * starts with.
   */
  value?: readonly FinanceBuyer[];
  onChange?: (buyers: FinanceBuyer[]) => void;
};

/**
 * One shared constant, so a field without a value gets the same array on each render.
 */
const NOBODY: readonly FinanceBuyer[] = [];
/** All of them: the picker has no pages. */
const EVERYONE = { page: 1, limit: 1000 };
/** The sheet is on its way out before the list loads. */
const AFTER_SHEET = 250;

/** A field for several buyers. */
export function InputBuyerGroup(props: InputBuyerGroupProps) {
  const { tab, value = NOBODY } = props;
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [buyers, setBuyers] = useState<readonly FinanceBuyer[]>([]);

  // Runs on each opening, so the list is asked for anew every time. The sheet opens before the
  // request, and isLoading is set along with it so that an old list isn't offered while the new
  // one is on its way.
  const open = async () => {
    setOpen(true);
    setLoading(true);
    // An absent tab, or one other than 'po_financing', loads the buyers for invoices.
    const call = tab === 'po_financing' ? FINANCES.getPoFinanceBuyers : FINANCES.getFinanceBuyers;
    const outcome = await ask(() => call(EVERYONE));
    // False when the request failed and undefined when data is absent; the array test below sorts
    // out both.
    const found = outcome.ok && outcome.reply.data?.finances;
    // Without a list the buyers of an earlier opening stay, or the empty list of the start.
    // Loading ends in either case.
    if (Array.isArray(found)) setBuyers(found);
    setLoading(false);
  };
  const submit = async (chosen: FinanceBuyer[]) => {
    // Closing comes first and onChange after the wait, so the work that a new selection sets off
    // at the caller doesn't fall into the sheet's way out.
    setOpen(false);
    await wait(AFTER_SHEET);
    props.onChange?.(chosen);
  };
  return (
    <PickerField
      {...props}
      name={props.label ?? props.placeholder}
      text={value.map(({ buyer_name }) => buyer_name).join(', ')}
      lines={1}
      icon={<IconChevronDown width={16} height={16} />}
      onPress={() => void open()}
    >
      <WhileOpen visible={isOpen}>
        <ModalBuyerGroup
          visible={isOpen}
          value={value}
          buyers={buyers}
          isLoading={isLoading}
          onClose={() => setOpen(false)}
          onSubmit={(chosen) => void submit(chosen)}
        />
      </WhileOpen>
    </PickerField>
  );
}

type ModalBuyerGroupProps = {
  visible: boolean;
  /** Ticked at first. */
  value: readonly FinanceBuyer[];
  buyers: readonly FinanceBuyer[];
  isLoading: boolean;
  onClose: () => void;
  onSubmit: (chosen: FinanceBuyer[]) => void;
};

/** Ticks for the buyers of a list. They count only once they are confirmed. */
function ModalBuyerGroup(props: ModalBuyerGroupProps) {
  const { buyers, isLoading, onClose, onSubmit } = props;
  // A copy of the value as it was on mount; later changes of the prop don't reach it. The sheet
  // therefore has to be mounted anew for each opening, or it would show old ticks.
  const [chosen, setChosen] = useState([...props.value]);
  return (
    <Sheet
      visible={props.visible}
      title="Pilih Buyer Group"
      onClose={onClose}
      // The rows take about a third of the screen.
      style={{ maxHeight: '55%' }}
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={onClose} />
          <ButtonMain title="Terapkan" onPress={() => onSubmit(chosen)} />
        </>
      }
    >
      <WrapperLoadList state={{ isLoading, isSuccess: true, data: buyers }}>
        {buyers.map((buyer, index) => {
          // The selection without this buyer, compared by id because the chosen objects may come
          // from an earlier reply than the list. Chosen buyers that the list lacks stay in it and
          // are submitted too.
          const others = chosen.filter(({ buyer_id }) => buyer_id !== buyer.buyer_id);
          // Something was filtered out, so the buyer is ticked. With A and B chosen, A leaves 1 of
          // 2 and a press sets [B]; C leaves 2 of 2 and a press sets [A, B, C].
          const isOn = others.length < chosen.length;
          return (
            <TickOption
              key={buyer.buyer_id ?? index}
              title={buyer.buyer_name ?? ''}
              isOn={isOn}
              onPress={() => setChosen(isOn ? others : [...others, buyer])}
            />
          );
        })}
      </WrapperLoadList>
    </Sheet>
  );
}
