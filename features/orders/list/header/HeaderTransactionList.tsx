import { useState } from 'react';
import { View } from 'react-native';
import { ButtonIcon } from '../../../../components/buttons/ButtonIcon';
import { InputTextSearch } from '../../../../components/search/InputTextSearch';
import { useNav } from '../../../../core/navigation/navigation';
import { useOnFocus } from '../../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { POSTPAID_READ } from '../../../../core/session/infoUserSlice';
import { useUserFlagging } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { getCachedData } from '../../../../foundation/deviceStorage';
import { IconBell, IconInfo, IconKebab } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import { wait } from '../../../../foundation/wait';
import { getCountUnreadNotif } from '../../../dashboard/actions';
import { selectNotifCount } from '../../../dashboard/selectors';
import { ModalExportTransaction } from '../../reports/ModalExportTransaction';
import { ModalMenuTransaction } from './ModalMenuTransaction';

type HeaderTransactionListProps = { onSearchChange: (text: string) => void };

const AFTER_MENU = 350;

/** The search for orders, the seller's notices, and what else there is to do with the orders. */
export function HeaderTransactionList({ onSearchChange }: HeaderTransactionListProps) {
  const nav = useNav();
  const styles = useStyles();
  const unread = useAppSelector(selectNotifCount) ?? 0;
  const hasNewInfo = useNewInfo();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isExporting, setExporting] = useState(false);

  const open = (route: 'notification' | 'info-user', event: string) => {
    nav.navigate(route);
    analyticsLog(event);
  };
  const openMenu = () => {
    setMenuOpen(true);
    analyticsLog('transaksi_more_button');
  };
  const select = async (id: string) => {
    setMenuOpen(false);
    await wait(AFTER_MENU);
    if (id === 'report-download') setExporting(true);
  };
  return (
    <View style={styles.row}>
      <View style={styles.search}>
        <InputTextSearch
          placeholder="Cari pesanan (pembeli,..)"
          debounce={350}
          onChangeText={onSearchChange}
        />
      </View>
      <ButtonIcon
        icon={<IconBell />}
        label="Notifikasi"
        showBadge={unread > 0}
        counter={unread}
        onPress={() => open('notification', 'transaksi_notification_center')}
      />
      <ButtonIcon
        icon={<IconInfo width={24} height={24} />}
        label="Info Untukmu"
        miniBadge={hasNewInfo}
        onPress={() => open('info-user', 'transaksi_info_untukmu')}
      />
      <ButtonIcon icon={<IconKebab />} label="Lainnya" onPress={openMenu} />
      <ModalMenuTransaction
        visible={isMenuOpen}
        onClose={() => setMenuOpen(false)}
        onSelect={(id) => void select(id)}
      />
      <ModalExportTransaction visible={isExporting} onClose={() => setExporting(false)} />
    </View>
  );
}

/** Whether "Info Untukmu" holds something that the seller hasn't read. */
function useNewInfo(): boolean {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { hasPostpaid, ...notices } = useAppSelector((state) => state.infoUser);
  // Until the device has answered there is nothing new.
  const [isRead, setRead] = useState(true);
  useOnFocus(() => {
    void dispatch(getCountUnreadNotif());
    void getCachedData({
      key: POSTPAID_READ.key,
      onSuccess: () => setRead(true),
      onError: (failure) => failure === 'empty' && setRead(false),
    });
  });
  const isPostpaidNew = hasPostpaid && !isRead && !checkFlag(POSTPAID_READ.flagging);
  return isPostpaidNew || Object.values(notices).some(Boolean);
}

const useStyles = makeStyles((c) => ({
  row: { ...row, gap: 12, paddingHorizontal: 16, paddingTop: 8, backgroundColor: c.container },
  search: { flex: 1 },
}));
