/*
 * Offers a seller more time to send an order, in a narrow span around its deadline, and sends the
 * request after a confirmation. ButtonExtraTime decides from the deadline and a countdown whether
 * to show; Request holds the sheet and does the sending. The request goes through useOrderChange,
 * and its outcome decides the rest: whether the sheet closes, the page is called back and a toast
 * appears, in that order.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Illustration } from '../../../../components/base/Illustration';
import { ModalMain } from '../../../../components/dialogs/ModalMain';
import { useOrderChange } from '../../../../components/orders/useOrderChange';
import { useExtendProcessOrder } from '../../../../components/shipping/requests';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { reasonOr } from '../../../../core/state/outcome';
import { toDate } from '../../../../foundation/dates';
import { IllustrationGeneralConfirm } from '../../../../foundation/illustrations';
import { showToast } from '../../../../foundation/notices';
import { makeStyles, openSans } from '../../../../foundation/theme';
import { useCountdown } from '../../../../foundation/useCountdown';
import { wait } from '../../../../foundation/wait';
import type { OrderViewProps } from '../useOrderDetail';
import { FooterButton } from './FooterButton';

const DAY_S = 24 * 60 * 60;
const AFTER_SHEET = 350;
const TRY_AGAIN = 'Perpanjangan waktu proses gagal. Silakan coba lagi.';

/** On the last day, and the day after it, a seller may ask once for more time to send an order. */
export function ButtonExtraTime(props: OrderViewProps) {
  const { is_extend_expired_order_in_process: isAllowed, expired_order_in_process_date: deadline } =
    props.order.fulfillment_info ?? {};
  const end = toDate(deadline)?.getTime();
  // The end is in milliseconds, hence the factor. Without a deadline the countdown gets undefined.
  const left = useCountdown(end && end + DAY_S * 1000);
  // Counted in seconds to the end of the day after the deadline. A deadline in 20 hours leaves 44,
  // less than 48, so the button shows; one in 30 hours leaves 54, which is too early. 20 hours
  // past the deadline 4 are left, 30 hours past it none.
  const isDue = isAllowed && left > 0 && left < 2 * DAY_S;
  return FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER && isDue && <Request {...props} />;
}

function Request({ order, operations }: OrderViewProps) {
  const styles = useStyles();
  const [isAsking, setAsking] = useState(false);
  const { extendProcessOrderSend } = useExtendProcessOrder();
  const { state, change } = useOrderChange();
  const close = () => setAsking(false);

  async function submit() {
    const { expired_order_in_process_date } = order.fulfillment_info ?? {};
    const outcome = await change({
      order,
      about: 'more time',
      part: 'Waktu proses',
      done: 'diperpanjang',
      // Sends the deadline along as the order on screen has it.
      sendOnce: () =>
        extendProcessOrderSend(order.invoice_number, { expired_order_in_process_date }),
      // Tells from an order whether the time was granted. Strictly false, as missing fulfillment
      // info proves nothing.
      isDone: ({ fulfillment_info }) =>
        fulfillment_info?.is_extend_expired_order_in_process === false,
    });
    // Ends here with the sheet still open and without a message.
    if (outcome.end === 'outdated') return;
    close();
    // Gives the closing sheet 350 ms before the page is called back or a toast comes up.
    await wait(AFTER_SHEET);
    // Refused, it may have been granted already.
    if (outcome.ok || outcome.end === 'refused') operations.callbackFunction();
    // The callback has run by now; a seller who is away is just spared the toast.
    if (outcome.isAway) return;
    showToast(
      outcome.ok
        ? { type: 'success', message: 'Perpanjangan waktu proses berhasil' }
        : { type: 'error', message: reasonOr(outcome, TRY_AGAIN) },
    );
  }
  return (
    <>
      <FooterButton
        inverse
        title="Mohon Perpanjangan Waktu"
        customStylesBtn={styles.button}
        customStylesTitle={styles.title}
        onPress={() => setAsking(true)}
      />
      <ModalMain
        visible={isAsking}
        illustration={<Illustration source={IllustrationGeneralConfirm} height={180} />}
        title="Yakin Minta Perpanjangan Waktu?"
        description={
          <Text>
            Permohonan perpanjangan waktu proses pesanan selama{' '}
            <Text style={styles.bold}>6x24 jam</Text> hanya bisa dilakukan{' '}
            <Text style={styles.bold}>1(satu) kali</Text>. Jika melewati batas waktu lagi maka
            pesanan akan dibatalkan otomatis.
          </Text>
        }
        isCancelable
        buttonCancelTitle="Batal"
        buttonTitle="Ya, Lanjutkan"
        isLoading={state.isLoading}
        onButtonPress={() => void submit()}
        onBackdropPress={close}
      />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  button: { borderColor: c.borderDark, backgroundColor: c.container },
  title: { color: c.text },
  bold: { fontFamily: openSans.bold },
}));
