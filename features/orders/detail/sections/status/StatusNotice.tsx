/*
 * Picks the notice that fits the order's status. Statuses listed by the delivery or change notice
 * are handed over whole and end the choice there. The others get a line of text, followed by
 * blocks that each test their own condition: a failed or canceled e-faktur, a finished payout, a
 * running one, or a request for another tax invoice. All of them get the same props, so orders,
 * facts and flows come from one place.
 */
import { Text, View } from 'react-native';
import { BadgeDisburseDone } from '../../../../../components/badges/BadgeDisburseDone';
import { ButtonOrderComplete } from '../../../../../components/badges/ButtonOrderComplete';
import { ButtonMain } from '../../../../../components/buttons/ButtonMain';
import { ButtonText } from '../../../../../components/buttons/ButtonText';
import { useIsChanging } from '../../../../../components/orders/changeOrder';
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { useAppSelector } from '../../../../../core/state/appState';
import { getStatusName, STEP } from '../../../../../foundation/orderStatus';
import { makeStyles } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../useOrderDetail';
import { CHANGE_ORDER_DESC_STATUS, ChangeNotice } from './ChangeNotice';
import { DELIVERY_DESC_STATUS, DeliveryDescription } from './DeliveryDescription';
import { PayoutNotice } from './PayoutNotice';

/** What the order's status asks of the seller, and where the money is. */
export function StatusNotice(props: OrderViewProps) {
  const styles = useStyles();
  const { order, facts } = props;
  const { statusFundDisburs, rejection } = facts;
  // An order without a status counts as 0, so the lookups and comparisons below work on a number.
  const status = order.status?.id ?? 0;
  // The order of these two returns matters: a status found in both lists would get the delivery
  // description.
  if (DELIVERY_DESC_STATUS.includes(status)) return <DeliveryDescription {...props} />;
  if (CHANGE_ORDER_DESC_STATUS.includes(status)) return <ChangeNotice {...props} />;
  // A received order that isn't to be taxed gets the text about sending the bill; a received one
  // that is falls through to its status name. The badge for a finished payout is left out when the
  // detail was opened with a payout status, which getStatusName gets instead.
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>
        {status === STEP.RECEIVED && !facts.isToBeTaxed
          ? 'Pesanan diterima pembeli, kirim tagihan untuk melengkapi berkas penagihan.'
          : getStatusName(order, statusFundDisburs, rejection)}
      </Text>
      <EfakturNotice {...props} />
      {facts.isPaidOut && !statusFundDisburs && (
        <BadgeDisburseDone
          title="Penarikan Dana Pendapatan Berhasil"
          description="Dana pendapatan berhasil ditarik ke nomor rekening Anda."
        />
      )}
      {status === STEP.PAID && <PayoutNotice {...props} />}
      {status === STEP.TAX_INVOICE_ASKED && <TaxInvoiceRequest {...props} />}
    </View>
  );
}

/** The buyer wants the tax invoice, or the bill, once more. */
function TaxInvoiceRequest({ order, facts, operations, flows }: OrderViewProps) {
  const styles = useStyles();
  // Only decides whether the link appears. Pressing it opens a page built from the invoice number,
  // not this stored URL.
  const hasTemplate = useAppSelector(({ transaction }) => transaction.pdfUrl !== '');
  // Keyed by invoice number, so the button shows as loading while a change to this order runs,
  // also one begun elsewhere.
  const isBusy = useIsChanging(order.invoice_number);
  // Among the documents below.
  const isRevised = facts.isEFaktur && FEATURE_FLAG.EFAKTUR_REVISION;
  // For an e-faktur order with the revision flag on, the button is gone and at most the template
  // link remains. Otherwise isNonPkpSeller picks both the title and the action, which must stay in
  // step: bill file or tax invoice.
  return (
    <>
      {hasTemplate && (
        <ButtonText title="Unduh template disini" onPress={operations.goToTemplateDeliveryDoc} />
      )}
      {!isRevised && (
        <View style={styles.button}>
          <ButtonMain
            title={facts.isNonPkpSeller ? 'Kirim Ulang Tagihan' : 'Upload Ulang Faktur Pajak'}
            isLoad={isBusy}
            onPress={() =>
              facts.isNonPkpSeller
                ? flows.billing.fileSelect(order)
                : flows.billing.uploadTax(order, facts.taxType)
            }
          />
        </View>
      )}
    </>
  );
}

/** The marketplace couldn't make the tax invoice, or it was canceled: the seller uploads one. */
function EfakturNotice({ order, facts }: OrderViewProps) {
  const { isEFaktur, isEFakturSuccess, isEFakturCanceled, eFakturMessage = '' } = facts;
  // Prepaid billing makes the notice due in any status, not just once the order is received.
  const isDue = order.status?.id === STEP.RECEIVED || facts.isPrepaidBilling;
  if (!isDue || (isEFaktur && isEFakturSuccess)) return null;
  // The guard above has let through only e-faktur orders without success, so this branch needs no
  // further test.
  if (isEFaktur) {
    return (
      <ButtonOrderComplete
        title="E-Faktur Otomatis Gagal Dibuat"
        label={`${eFakturMessage}. Silakan unggah faktur pajak secara mandiri.`}
      />
    );
  }
  // Reached only when isEFaktur is false, so a cancellation is announced just for orders that no
  // longer count as e-faktur.
  if (!isEFakturCanceled) return null;
  return <ButtonOrderComplete title="E-Faktur Dibatalkan" label={`Alasan: ${eFakturMessage}`} />;
}

const useStyles = makeStyles((_, text) => ({
  notice: { gap: 12 },
  text: { ...text.regular12, lineHeight: 18 },
  button: { flexDirection: 'row' },
}));
