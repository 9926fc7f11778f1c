/*
 * Shows the error dialog of a failed order action, with its text and visibility read from the
 * failure store.
 */
import { ModalMain } from '../../../components/dialogs/ModalMain';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { MODAL_ERROR } from '../../../foundation/constants/modals';
import type { ScreenOfOrders } from '../flows.types';
import type { createFailure } from './useFailure';

type FailureDialogProps = Pick<ScreenOfOrders, 'reload'> & {
  failure: ReturnType<typeof createFailure>;
};

/** Afterwards the order shows as the marketplace has it. */
export function FailureDialog({ failure, reload }: FailureDialogProps) {
  const dispatch = useAppDispatch();
  const { text, isOpen } = useViewStore(failure);
  // The button and the backdrop share this way out, so the profile and the order are fetched anew
  // however the dialog is closed. Neither is awaited, and the dialog closes first.
  const close = () => {
    failure.set({ isOpen: false });
    void dispatch(getProfile());
    reload();
  };
  return (
    <ModalMain
      {...MODAL_ERROR(text)}
      visible={isOpen}
      onButtonPress={close}
      onBackdropPress={close}
    />
  );
}
