/*
 * Shows the sheets of the flow in which a seller sets or mends the bank account for payouts. The
 * steps of the authorisation are left to AuthorisationSheets; this component adds the notice after
 * an account was added and the way to customer service. flow.sheet holds one value at a time, so
 * these two never show together, and both close through flow.close.
 */
import { Illustration } from '../../../components/base/Illustration';
import { ModalNotification } from '../../../components/dialogs/ModalNotification';
import { ModalCs } from '../../../components/orders/ModalCs';
import { AuthorisationSheets } from '../../../components/payout/AuthorisationSheets';
import type { Authorisation } from '../../../components/payout/types';
import { useNav } from '../../../core/navigation/navigation';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { config } from '../../../platform/app/config';
import { links } from '../../../platform/web/links';
import type { TransactionOrder } from '../../../services/types/order';

type PayoutSheetsProps = {
  /**
   * The type argument names the sheets that this component shows itself, beside those of the
   * authorisation.
   */
  flow: Authorisation<'contact' | 'added'>;
  /** The one that customer service is asked about. */
  order: TransactionOrder;
};

export function PayoutSheets({ flow, order }: PayoutSheetsProps) {
  const nav = useNav();
  // An order without a sales number gives empty brackets instead of the word undefined.
  const subject = `Gagal Disburse - [${order.sales_order_number ?? ''}]`;
  return (
    <>
      <AuthorisationSheets flow={flow} />
      <ModalNotification
        isVisible={flow.sheet === 'added'}
        illustration={<Illustration source={IMAGE_OSS.TransactionSuccess} height={180} />}
        mainText="Rekening Berhasil Ditambahkan!"
        subText="Penambahan rekening yang Anda lakukan belum aktif hingga di verifikasi oleh Admin Vorna UMKM. Harap bersabar ya."
        onClose={flow.close}
        btnLeftTitle="Tutup"
        onLeftPress={flow.close}
        btnRightTitle="Lihat Detail"
        onRightPress={() => nav.navigate('bank')}
      />
      <ModalCs
        visible={flow.sheet === 'contact'}
        onPressClose={flow.close}
        onBottomPress={() => void links.mail(config('SUPPORT_EMAIL'), { subject })}
      />
    </>
  );
}
