import { useIsFocused } from '@react-navigation/native';
import { ModalNPS } from '../../../components/dialogs/ModalNPS';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { wait } from '../../../foundation/wait';
import { resetToggleNps } from '../actions';

/** Asks for a score after a product was saved, until the seller has answered once. */
export function Survey() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  // The form may still lie on top of the list.
  const isFocused = useIsFocused();
  const isWanted = useAppSelector(({ addProductReducer }) => {
    const { toggleNps, npsStatus, npsStatusCreated } = addProductReducer;
    return toggleNps && !npsStatus && !npsStatusCreated;
  });
  const close = () => dispatch(resetToggleNps());
  const answer = async (rate: number) => {
    close();
    await wait(350);
    nav.navigate('feedback', { rate });
  };
  return (
    <ModalNPS
      visible={isWanted && isFocused}
      onClose={close}
      onSubmit={(score) => void answer(score)}
    />
  );
}
