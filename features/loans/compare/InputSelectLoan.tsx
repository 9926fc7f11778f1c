import { useState } from 'react';
import { View } from 'react-native';
import { PickerField, type PickerProps } from '../../../components/fields/PickerField';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { Sheet } from '../../../components/sheets/Sheet';
import { useAppSelector } from '../../../core/state/appState';
import type { OwnLoad } from '../../../core/state/useOwnLoad';
import { setCompareFinancersData } from '../../../foundation/financers';
import { IconCarretDown } from '../../../foundation/icons';
import { selectLenders } from '../selectors';
import { LenderRows, LendersButton } from './LenderRows';
import { createTicks } from './ticks';

type InputSelectLoanProps = PickerProps & {
  /** The chosen lenders' slugs. */
  value: readonly string[];
  onSelectChange: (slugs: string[]) => void;
  /** The load of all lenders. */
  list: OwnLoad;
};

/** The field for the lenders to compare. */
export function InputSelectLoan({ list, ...props }: InputSelectLoanProps) {
  const { value, onSelectChange } = props;
  const lenders = useAppSelector(selectLenders);
  const [isOpen, setOpen] = useState(false);
  const names = setCompareFinancersData(lenders, value).flatMap(({ name }) => name ?? []);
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
          list={list}
          onClose={() => setOpen(false)}
          onSubmit={submit}
        />
      </WhileOpen>
    </PickerField>
  );
}

type ModalSelectLoanProps = Pick<InputSelectLoanProps, 'list'> & {
  visible: boolean;
  /** The lenders ticked at first. */
  whitelist: readonly string[];
  onClose: () => void;
  onSubmit: (slugs: string[]) => void;
};

/** Other lenders to compare. Nothing changes until the seller confirms them. */
function ModalSelectLoan(props: ModalSelectLoanProps) {
  const { visible, whitelist, list, onClose, onSubmit } = props;
  const [ticks] = useState(() => createTicks(whitelist));
  return (
    <Sheet
      visible={visible}
      title="Pilih Penyedia Pinjaman (Min 2)"
      onClose={onClose}
      footer={<LendersButton ticks={ticks} title="Pilih Penyedia" onPress={onSubmit} />}
      style={{ maxHeight: '50%' }}
    >
      <View style={{ gap: 12 }}>
        <LenderRows ticks={ticks} list={list} />
      </View>
    </Sheet>
  );
}
