/*
 * Draws the bar above the Beranda tab: a title, a bell with the unread count, and two buttons for
 * the seller's store page. The seller and the count come from the app's state by selectors, so the
 * bar renders again when either changes. One address, built at each render, serves both the button
 * that opens the page and the text that the share button copies.
 */
import { Text, View } from 'react-native';
import { useInsets } from '../../components/base/useInsets';
import { ButtonIcon } from '../../components/buttons/ButtonIcon';
import { useNav } from '../../core/navigation/navigation';
import { analyticsLog } from '../../core/reporting/analytics';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { selectNotifCount } from '../../features/dashboard/selectors';
import { onCopyText } from '../../foundation/clipboard';
import { IconBell, IconEye, IconShare } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { config } from '../../platform/app/config';
import { links } from '../../platform/web/links';

export function HomeHeader() {
  const styles = useStyles();
  const { top } = useInsets();
  const nav = useNav();
  const seller = useAppSelector(selectSeller);
  // A missing count becomes 0, and 0 hides the badge, which shows only from 1 up.
  const unread = useAppSelector(selectNotifCount) ?? 0;
  // The id is encoded so that it stays one segment of the path: 'a/b' becomes 'a%2Fb'. Without a
  // seller the address ends in '/store/'.
  const storePage = `${config('BASE_URL_BUYER')}/store/${encodeURIComponent(seller?._id ?? '')}`;

  const openNotifications = () => {
    analyticsLog('notifikasi_lonceng');
    nav.navigate('notification');
  };
  const share = () =>
    onCopyText(
      `Cari kebutuhan Anda di Vorna UMKM, cek toko ${seller?.name ?? ''} untuk berbelanja barang yang Anda cari ${storePage}`,
    );
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Text role="heading" style={styles.title}>
        Dashboard
      </Text>
      <ButtonIcon
        icon={<IconBell />}
        showBadge={unread > 0}
        counter={unread}
        onPress={openNotifications}
        label="Notifikasi"
      />
      <ButtonIcon
        icon={<IconEye width={24} height={24} />}
        onPress={() => void links.open(storePage)}
        label="Lihat toko"
      />
      <ButtonIcon icon={<IconShare />} onPress={share} label="Bagikan toko" />
    </View>
  );
}

/**
 * A minimum height, not a fixed one, lets the bar grow when the top inset is added as padding. The
 * title's flex of 1 takes the width left over, which pushes the buttons to the far end.
 */
const useStyles = makeStyles((_, text) => ({
  header: {
    ...row,
    gap: 14,
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: '2px 4px 12px rgba(0, 0, 0, 0.1)',
    zIndex: 1,
  },
  title: { ...text.bold18, flex: 1 },
}));
