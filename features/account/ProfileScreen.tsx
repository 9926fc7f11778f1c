import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Illustration } from '../../components/base/Illustration';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { MenuList } from '../../components/list/MenuList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { useOnArrival, useOnFocus } from '../../core/navigation/useOnFocus';
import { selectSeller } from '../../core/session/selectors';
import { beginSignOut, endSession } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { oneAtATime } from '../../core/state/oneAtATime';
import { getAppVersion } from '../../foundation/appVersion';
import { removeAsyncData } from '../../foundation/deviceStorage';
import { Iconlogout } from '../../foundation/icons';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { makeStyles } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { USER } from '../../services/user';
import { selectDraftStatus } from '../completion/selectors';
import { getPickupShipment } from '../shipping/actions';
import { getSellerAccount } from './actions';
import { MENU, mustComplete } from './menu';
import { AccountCard } from './parts/AccountCard';

/** The Akun tab, also a page of its own: who is signed in, and the way to the settings. */
export function Profile({ route }: { route: { name: string } }) {
  const styles = useStyles();
  const nav = useNav();
  const dispatch = useAppDispatch();
  const isGateClosed = useAppSelector((state) =>
    mustComplete(selectSeller(state), selectDraftStatus(state)),
  );
  const [version, setVersion] = useState('');
  const [isLeaving, setLeaving] = useState(false);
  useOnFocus(() => void dispatch(getSellerAccount()));
  // The screens of shipping read it.
  useOnArrival(() => void dispatch(getPickupShipment()));
  useEffect(() => void getAppVersion().then(setVersion, noop), []);

  const groups = MENU.map((group) =>
    group.map(({ route, isGated = false, ...entry }) => ({
      ...entry,
      onPress: () => (isGated && isGateClosed ? nav.navigate('complete') : nav.navigate(route)),
    })),
  );
  return (
    <>
      <Page title={route.name === 'profile' ? 'Akun' : undefined} contentStyle={styles.page}>
        <AccountCard />
        {groups.map((entries, index) => (
          <MenuList key={index} entries={entries} />
        ))}
        <MenuList
          entries={[
            {
              title: 'Keluar',
              Icon: Iconlogout,
              isRed: true,
              end: <Text style={styles.version}>Versi {version}</Text>,
              onPress: () => setLeaving(true),
            },
          ]}
        />
      </Page>
      <SignOut isOpen={isLeaving} setOpen={setLeaving} />
    </>
  );
}

/** What the device remembers of notices that this seller has read or put off. */
const NOTICE_MARKS = ['read-has-postpaid', 'efaktur-flagging', 'efaktur-nsfp_efaktur'];

async function forgetDevice() {
  await USER.unregisterFCMToken();
  for (const key of NOTICE_MARKS) await removeAsyncData(key);
}

type SignOutProps = { isOpen: boolean; setOpen: (isOpen: boolean) => void };

function SignOut({ isOpen, setOpen }: SignOutProps) {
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

const useStyles = makeStyles((c, text) => ({
  page: { padding: 0 },
  version: { ...text.regular12, color: c.textInactive },
}));
