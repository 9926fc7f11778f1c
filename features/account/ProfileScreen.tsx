/*
 * Builds the account page from the card, the groups of `MENU` and a red entry for signing out. The
 * account is fetched on focus and kept in the store, where the card reads it. Gated entries lead
 * to their own screen or to `complete`, depending on the seller and the draft in the store.
 * Signing out is left to a dialog that this screen merely opens.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { SignOut } from '../../components/auth/SignOut';
import { MenuList } from '../../components/list/MenuList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { useOnArrival, useOnFocus } from '../../core/navigation/useOnFocus';
import { selectSeller } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { getAppVersion } from '../../foundation/appVersion';
import { Iconlogout } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { noop } from '../../foundation/values';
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
  // Worked out inside the selector, so the screen follows the store: once the data are complete,
  // the gated entries open without a reload.
  const isGateClosed = useAppSelector((state) =>
    mustComplete(selectSeller(state), selectDraftStatus(state)),
  );
  const [version, setVersion] = useState('');
  const [isLeaving, setLeaving] = useState(false);
  // On focus rather than once, so that a seller who returns from changing the account sees the new
  // values.
  useOnFocus(() => void dispatch(getSellerAccount()));
  // The screens of shipping read it.
  useOnArrival(() => void dispatch(getPickupShipment()));
  // Asked for once. If it can't be read, the failure is swallowed and the label stays "Versi"
  // without a number.
  useEffect(() => void getAppVersion().then(setVersion, noop), []);

  // `route` and `isGated` are taken out here, so the list gets just what it shows plus `onPress`.
  // This inner `route` hides the screen's own.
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
              // Opens the question; the session ends after the seller confirms there.
              onPress: () => setLeaving(true),
            },
          ]}
        />
      </Page>
      <SignOut isOpen={isLeaving} setOpen={setLeaving} />
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: { padding: 0 },
  version: { ...text.regular12, color: c.textInactive },
}));
