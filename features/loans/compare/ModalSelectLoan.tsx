/*
 * Shows a sheet in which the seller can change which lenders are compared. The ticks live in a
 * store of the sheet's own, and the parent hears of them only through onSubmit, so closing the
 * sheet leaves the parent's choice as it was.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { Sheet } from '../../../components/sheets/Sheet';
import { LenderRows, LendersButton } from './LenderRows';
import { createTicks } from './ticks';

type ModalSelectLoanProps = {
  visible: boolean;
  /** The lenders ticked at first. */
  whitelist: readonly string[];
  onClose: () => void;
  /** The parent hides the sheet. */
  onSubmit: (slugs: string[]) => void;
};

/** Other lenders to compare. Nothing changes until the seller confirms them. */
export function ModalSelectLoan(props: ModalSelectLoanProps) {
  return (
    <WhileOpen visible={props.visible}>
      <Choice {...props} />
    </WhileOpen>
  );
}

function Choice({ visible, whitelist, onClose, onSubmit }: ModalSelectLoanProps) {
  // Seeded from whitelist on the first render alone; a later whitelist does not alter the ticks of
  // an open sheet.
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
        <LenderRows ticks={ticks} />
      </View>
    </Sheet>
  );
}
