import { useState, type ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { Illustration } from '../../../../components/base/Illustration';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { ModalSLAProcessOrder } from '../../../../components/orders/ModalSLAProcessOrder';
import { usePromptQueue } from '../../../../components/presenter/promptQueue';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useNav } from '../../../../core/navigation/navigation';
import { getProfile, useUserFlagging } from '../../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../../core/state/appState';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import { makeStyles } from '../../../../foundation/theme';
import { updateSellerFlagging } from '../../actions';
import { AccountNotice } from './AccountNotice';

type TabNoticesProps = ComponentProps<typeof AccountNotice> & {
  /** The type of the list that shows. */
  open: number | '' | undefined;
};

/** What the seller has to know about all orders. */
export function TabNotices({ open, ...account }: TabNoticesProps) {
  const reupload = useReuploadNotice();
  // It comes with the list of all orders, and not again when the seller returns to that.
  const [wasAllOpen, setAllOpen] = useState(false);
  if (open === '' && !wasAllOpen) setAllOpen(true);
  return (
    <>
      {wasAllOpen && FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER && <ModalSLAProcessOrder />}
      <ModalReuploadTax {...reupload} />
      <AccountNotice {...account} />
    </>
  );
}

const SEEN = 'request_orders';
const ASKED = 'Permintaan Ulang Faktur Pajak';
/** Where these orders are: the summary's tab of changes, with its second chip. */
const PLACE = { transType: 4, subMenu: 2 };

/** When `ModalReuploadTax` shows, and what its buttons do. */
function useReuploadNotice() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const isProfileKnown = useAppSelector((state) => Boolean(state.core.isSuccess));
  const summary = useAppSelector((state) => state.transaction.summary.data);
  // Only put away, it comes back with the next summary.
  const [closedAt, setClosedAt] = useState<typeof summary>();
  const isAsked = summary
    .flatMap(({ children = [] }) => children)
    .some(({ name, count = 0 }) => name === ASKED && count > 0);

  const isDue = isAsked && isProfileKnown && !checkFlag(SEEN) && closedAt !== summary;

  const close = () => setClosedAt(summary);
  const remember = async () => {
    close();
    await dispatch(updateSellerFlagging({ flagging: SEEN }));
    await dispatch(getProfile());
  };
  return {
    visible: usePromptQueue(isDue),
    onBackgroundPressed: close,
    onClosePress: () => void remember(),
    onCheckTransaction() {
      void remember();
      // The same object would be no new request to go there.
      nav.openTab('Transaksi', { ...PLACE });
    },
  };
}

type ModalReuploadTaxProps = {
  visible: boolean;
  onClosePress: () => void;
  onCheckTransaction: () => void;
  /** A tap beside it or the back key. */
  onBackgroundPressed: () => void;
};

/** Buyers ask for a tax invoice again. */
function ModalReuploadTax(props: ModalReuploadTaxProps) {
  const { visible, onClosePress, onCheckTransaction, onBackgroundPressed } = props;
  const styles = useStyles();
  return (
    <DialogCard
      visible={visible}
      motion="slide"
      onClose={onBackgroundPressed}
      label="Info Penting"
      style={styles.card}
    >
      <Text role="heading" style={styles.heading}>
        Info Penting
      </Text>
      <Illustration source={IMAGE_OSS.GeneralError} height={180} />
      <Text style={styles.title}>Permintaan Upload Ulang Faktur Pajak</Text>
      <Text style={styles.text}>
        Terdapat permintaan baru di status Faktur Pajak yang harus dilakukan. Silakan upload ulang
        Faktur Pajak produk di halaman transaksi.
      </Text>
      <View style={styles.buttons}>
        <ButtonMain inverse title="Tutup" onPress={onClosePress} />
        <ButtonMain title="Cek Transaksi" onPress={onCheckTransaction} />
      </View>
    </DialogCard>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: { width: '90%' },
  heading: { ...text.bold16, color: c.primary },
  title: { ...text.bold16, textAlign: 'center', color: c.textBlack },
  text: { ...text.regular14, textAlign: 'center', color: c.textBlack },
  buttons: { flexDirection: 'row', gap: 12 },
}));
