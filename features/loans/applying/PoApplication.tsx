/*
 * Shows the apply button of one lender and the dialogs that follow it. `usePoApplication` holds
 * the `step`, which decides what is open: the terms, the tenor with its confirmation, the success,
 * or nothing while it is undefined. A refusal opens an alert on top, and closing that starts the
 * application over.
 */
import { View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { ModalLoanApply } from '../../../components/loans/ModalLoanApply';
import { ModalLoanRegister } from '../../../components/loans/ModalLoanRegister';
import { ModalLoanSuccess } from '../../../components/loans/ModalLoanSuccess';
import { useAppSelector } from '../../../core/state/appState';
import { handleStatusPoFinancing } from '../../../foundation/financers';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { selectPoDetail } from '../selectors';
import { usePoApplication } from './usePoApplication';

type PoApplicationProps = { order: AvailableLoan; lender: Financer; status?: string };

/** For a loan against a purchase order: terms, tenor and consent, all in the app. */
export function PoApplication({ order, lender, status }: PoApplicationProps) {
  const { payment_duration } = useAppSelector((state) => selectPoDetail(state, order));
  const { step, isBusy, refusal, ...application } = usePoApplication(order, lender);
  // The status belongs to the order and not to the lender, so one application disables the button
  // on every lender's card. Null means that the order is still free.
  const hasApplied = handleStatusPoFinancing(status) !== null;
  // The tenor dialog closes as soon as the order counts as applied for, even if `step` is still
  // 'tenor'. After a lost reply, the reloaded status thus prevents a second application.
  const isChoosing = step === 'tenor' && !hasApplied;
  // One alert with two possible places: inside the tenor dialog while that is open, beside it
  // otherwise. On iOS a second modal next to an open one may not appear, whereas a nested one
  // does.
  const alert = (
    <ModalAlert
      isVisible={refusal !== undefined}
      title="Apply PO Financing"
      description={refusal}
      onSubmitPress={application.startOver}
    />
  );
  // The button shows loading only before the first step, as the dialogs show it themselves
  // afterwards. A missing payment duration stays undefined because `Number(undefined)` would give
  // NaN as the minimum.
  return (
    <View style={{ flexDirection: 'row', marginTop: 8 }}>
      <ButtonMain
        title="Ajukan Pinjaman"
        disabled={hasApplied}
        isLoad={isBusy && step === undefined}
        onPress={application.start}
      />
      <ModalLoanRegister
        visible={step === 'terms'}
        isActive={application.isActive}
        setActive={application.setActive}
        isLoading={isBusy}
        onRegister={application.register}
        onClose={application.leaveTerms}
        openSnk={application.openTerms}
      />
      <ModalLoanApply
        visible={isChoosing}
        tenor={application.tenor}
        onChangeTenor={application.setTenor}
        // It may come as a text.
        minimumTenor={payment_duration === undefined ? undefined : Number(payment_duration)}
        isConfirmTenor={application.isConfirmTenor}
        onConfirmTenor={application.setConfirmTenor}
        isLoading={isBusy}
        onClose={application.close}
        handleLoanApply={application.apply}
      >
        {isChoosing && alert}
      </ModalLoanApply>
      {!isChoosing && alert}
      <ModalLoanSuccess visible={step === 'success'} onCloseSuccess={application.finish} />
    </View>
  );
}
