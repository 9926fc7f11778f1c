import { useState } from 'react';
import { beginSignOut, endSession } from '../../core/session/signIn';
import { useAppDispatch } from '../../core/state/appState';
import { oneAtATime } from '../../core/state/oneAtATime';
import { removeAsyncData } from '../../foundation/deviceStorage';
import { IMAGE_OSS } from '../../foundation/illustrations/remote';
import { noop } from '../../foundation/values';
import { USER } from '../../services/user';
import { Illustration } from '../base/Illustration';
import { ModalSuccess } from '../dialogs/ModalSuccess';

/** What the device remembers of notices that this seller has read or put off. */
const NOTICE_MARKS = ['read-has-postpaid', 'efaktur-flagging', 'efaktur-nsfp_efaktur'];

async function forgetDevice() {
  await USER.unregisterFCMToken();
  for (const key of NOTICE_MARKS) await removeAsyncData(key);
}

type SignOutProps = { isOpen: boolean; setOpen: (isOpen: boolean) => void };

/** Asks whether the seller wants to sign out, and does so. */
export function SignOut({ isOpen, setOpen }: SignOutProps) {
  const dispatch = useAppDispatch();
  // There is no way back then: the phone is being forgotten.
  const [hasAgreed, setAgreed] = useState(false);
  const signOut = async () => {
    setAgreed(true);
    dispatch(beginSignOut());
    // Nothing that fails here keeps the seller in.
    await forgetDevice().catch(noop);
    setOpen(false);
    dispatch(endSession());
  };
  return (
    <ModalSuccess
      opened={isOpen}
      setOpened={hasAgreed ? undefined : setOpen}
      isLoading={hasAgreed}
      from="register"
      illustration={<Illustration source={IMAGE_OSS.IlustrationLogout} width={100} height={104} />}
      title="Konfirmasi Keluar"
      desc="Apakah Anda yakin ingin keluar dari akun Vorna?"
      showCancelBtn
      btnCancelText="Nanti Saja"
      btnText="Ya"
      onPress={() => void oneAtATime('signOut', true, signOut)}
    />
  );
}
