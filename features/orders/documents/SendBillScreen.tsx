/*
 * Lets a seller check a bill, attach a tax invoice if there is one, and send it after a
 * confirmation. The order comes with the params; useSendBill holds the chosen file and the state
 * of the sending, while the screen itself only remembers whether the file picker is open. The
 * footer button calls ask, the dialog opens while isAsking is true, and its own button calls send.
 * Nothing goes out before that second step.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { Fact } from '../../../components/orders/Fact';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { useStyles as useOrderStyles } from '../../../components/orders/styles';
import { Page } from '../../../components/page/Page';
import { FormUploadFile } from '../../../components/upload/FormUploadFile';
import { ModalFile } from '../../../components/upload/ModalFile';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { makeStyles } from '../../../foundation/theme';
import type { TransactionOrder } from '../../../services/types/order';
import { BuyerLines } from './BuyerLines';
import { amountOf } from './texts';
import { useSendBill } from './useSendBill';

/**
 * Kept outside the component, so that every render without params passes the same object to
 * useSendBill and not a new one each time.
 */
const NO_ORDER: TransactionOrder = {};
/**
 * The limit handed to the upload field. The hint and the error message spell out 5MB themselves,
 * so all three have to change together.
 */
const MOST_MB = 5;

/** Sends one order's bill, with its tax invoice or without; push messages lead to it. */
export function SendBill({ route }: ScreenProps<'sendBill'>) {
  const styles = useStyles();
  const { warningContainer } = useOrderStyles();
  const { detail: order = NO_ORDER, action } = route.params ?? {};
  const { sales_order_number: number } = order;
  // The file is optional here: the footer button is blocked while a bill is being sent or when the
  // order has no invoice number, but not by a missing file.
  const bill = useSendBill(order);
  // Opening the picker leaves the chosen file alone, and so does swiping it away; only a new
  // choice or the delete button changes it.
  const [isPicking, setPicking] = useState(false);
  // The action changes the wording of the footer button alone. The page title stays, and sending
  // takes the same path either way.
  const title = action === 'edit' ? 'Ubah' : 'Kirim Tagihan';
  return (
    <Page
      white
      title="Kirim Tagihan"
      footer={
        <ButtonMain
          title={bill.isSending ? 'Loading...' : title}
          disabled={bill.isSending || !order.invoice_number}
          onPress={bill.ask}
        />
      }
    >
      <BuyerLines order={order} hasCompany />
      <Fact label="Nomor SO" value={number && `#${number}`} />
      <Fact label="Nilai Tagihan" value={amountOf(order.price_total_buyer)} />
      <View style={styles.upload}>
        <SectionTitle>Unggah Faktur Pajak PPN</SectionTitle>
        <Text style={styles.text}>
          Menerima format dokumen JPG, PNG, atau PDF dengan ukuran maksimal 5MB
        </Text>
        <FormUploadFile
          data={bill.files}
          maxFile={MOST_MB}
          maxFileErrorMsg="Size file melebihi 5MB"
          checkFailure={bill.setRefused}
          onPress={() => setPicking(true)}
          deleteFile={() => bill.setFiles(null)}
        />
      </View>
      <View style={[warningContainer, styles.notice]}>
        <Text style={styles.bold}>Perhatian</Text>
        <Text style={styles.text}>1. Pastikan anda mengunggah Faktur Pajak.</Text>
        <Text style={styles.text}>
          2. Kelengkapan dokumen penagihan, termasuk Faktur Pajak akan memudahkan proses pembayaran.
        </Text>
      </View>
      <ModalFile
        open={isPicking}
        onSwipeComplete={() => setPicking(false)}
        onSelectDocument={(picked) => {
          // The sheet doesn't depend on the choice to close, so it is shut here by hand before the
          // file is stored.
          setPicking(false);
          bill.setFiles(picked);
        }}
      />
      <ModalSuccess
        from="register"
        opened={bill.isAsking}
        setOpened={bill.cancel}
        title="Konfirmasi Tagihan"
        desc="Pastikan semua informasi dan dokumen tagihan sudah sesuai."
        showCancelBtn
        btnCancelText="Nanti Saja"
        btnText="Konfirmasi"
        onPress={bill.send}
      />
      <LoaderComponent loading={bill.isSending} />
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  upload: { gap: 8 },
  notice: { gap: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  bold: text.bold12,
}));
