/*
 * Lets the seller pick the lenders to compare from a sheet under a picker field. The caller owns
 * the chosen slugs; the sheet works on ticks of its own and hands them over only when its button
 * is pressed. From there `submit` closes the sheet and passes the slugs to the caller, whose new
 * `value` changes the names in the field.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PickerField, type PickerProps } from '../../../components/fields/PickerField';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { Sheet } from '../../../components/sheets/Sheet';
import type { OwnLoad } from '../../../core/state/useOwnLoad';
import { setCompareFinancersData } from '../../../foundation/financers';
import { IconCarretDown } from '../../../foundation/icons';
import type { Financer } from '../../../services/types/loan';
import { LenderRows, LendersButton, fewest } from './LenderRows';
import { createTicks } from './ticks';

type InputSelectLoanProps = PickerProps & {
  /** The chosen lenders' slugs. */
  value: readonly string[];
  /**
   * Gets the full new choice, not the difference from the old one.
   */
  onSelectChange: (slugs: string[]) => void;
  /** Those that there are to choose from. */
  lenders: readonly Financer[];
  /** Their load. */
  list: OwnLoad;
};

/** The field for the lenders to compare. */
export function InputSelectLoan({ lenders, list, ...props }: InputSelectLoanProps) {
  // Read from `props` without taking them out, as the spread below passes the rest on to the field
  // whole.
  const { value, onSelectChange } = props;
  const [isOpen, setOpen] = useState(false);
  // A lender without a name is skipped: the empty array vanishes in `flatMap`, so no stray comma
  // is left in the text.
  const names = setCompareFinancersData(lenders, value).flatMap(({ name }) => name ?? []);
  // Closing by other ways goes through `onClose` alone, which leaves `value` as it was.
  const submit = (slugs: string[]) => {
    setOpen(false);
    onSelectChange(slugs);
  };
  return (
    <PickerField
      {...props}
      text={names.join(', ')}
      icon={<IconCarretDown />}
      onPress={() => setOpen(!isOpen)}
    >
      <WhileOpen visible={isOpen}>
        <ModalSelectLoan
          visible={isOpen}
          whitelist={value}
          {...{ lenders, list }}
          onClose={() => setOpen(false)}
          onSubmit={submit}
        />
      </WhileOpen>
    </PickerField>
  );
}

/**
 * Takes the types of the lenders and their load from the field, so that the two can't drift apart.
 */
type ModalSelectLoanProps = Pick<InputSelectLoanProps, 'lenders' | 'list'> & {
  visible: boolean;
  /** The lenders ticked at first. */
  whitelist: readonly string[];
  onClose: () => void;
  onSubmit: (slugs: string[]) => void;
};

/** Other lenders to compare. Nothing changes until the seller confirms them. */
function ModalSelectLoan(props: ModalSelectLoanProps) {
  const { visible, whitelist, lenders, list, onClose, onSubmit } = props;
  // Created once, when the sheet mounts. A later change of `whitelist` doesn't reach these ticks,
  // so the seller's unconfirmed choice survives new renders, and a fresh start needs a new mount,
  // for which the field wraps the sheet in `WhileOpen`.
  const [ticks] = useState(() => createTicks(whitelist));
  return (
    <Sheet
      visible={visible}
      title={`Pilih Penyedia Pinjaman (Min ${fewest(lenders)})`}
      onClose={onClose}
      footer={<LendersButton {...{ lenders, ticks }} title="Pilih Penyedia" onPress={onSubmit} />}
      style={{ maxHeight: '50%' }}
    >
      <View style={{ gap: 12 }}>
        <LenderRows {...{ lenders, ticks, list }} />
      </View>
    </Sheet>
  );
}
