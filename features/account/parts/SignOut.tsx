/*
 * Asks for confirmation and then ends the session. The device is first unregistered from
 * notifications and cleared of the seller's notice marks; after that the dialog closes and
 * `endSession` is dispatched. Failures in the first part are swallowed, so the session ends either
 * way.
 */
import { Illustration } from '../../../components/base/Illustration';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { endSession } from '../../../core/session/signIn';
import { useAppDispatch } from '../../../core/state/appState';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { removeAsyncData } from '../../../foundation/deviceStorage';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { noop } from '../../../foundation/values';
import { USER } from '../../../services/user';

/** What the device remembers of notices that this seller has read or put off. */
const NOTICE_MARKS = ['read-has-postpaid', 'efaktur-flagging', 'efaktur-nsfp_efaktur'];

/**
 * The steps run in turn: if unregistering fails, the marks aren't reached and stay on the device.
 * A mark that can't be removed likewise stops the ones after it.
 */
async function forgetDevice() {
  await USER.unregisterFCMToken();
  for (const key of NOTICE_MARKS) await removeAsyncData(key);
}

type SignOutProps = { isOpen: boolean; setOpen: (isOpen: boolean) => void };

/** Asks, then signs out. */
export function SignOut({ isOpen, setOpen }: SignOutProps) {
  const dispatch = useAppDispatch();
  const signOut = async () => {
    // Nothing that fails here keeps the seller in.
    await forgetDevice().catch(noop);
    // Reached only when the cleaning up has settled, so the dialog stays open until then.
    setOpen(false);
    dispatch(endSession());
  };
  return (
    <ModalSuccess
      opened={isOpen}
      setOpened={setOpen}
      from="register"
      illustration={
        <Illustration source={{ uri: IMAGE_OSS.IlustrationLogout }} width={100} height={104} />
      }
      title="Konfirmasi Keluar"
      desc="Apakah Anda yakin ingin keluar dari akun Vorna?"
      showCancelBtn
      btnCancelText="Nanti Saja"
      btnText="Ya"
      onPress={() => void oneAtATime('signOut', true, signOut)}
    />
  );
}
