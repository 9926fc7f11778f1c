/*
 * Shows the payment of an order as one of several documents, with type choosing the title, the
 * number line and the blocks. The payment comes from useOwnPayment, along with the props that let
 * WrapperLoadList show loading, failure and retry. An instruction leaves out buyer and products
 * and ends with the steps for paying; the other types carry both and the invoice note. The header
 * action prints nothing: it opens a notice that points to the web site.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Illustration } from '../../../../components/base/Illustration';
import { MessageTexts } from '../../../../components/dialogs/MessageTexts';
import { HeaderAction } from '../../../../components/headers/HeaderAction';
import { WrapperLoadList } from '../../../../components/list/WrapperLoadList';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { Page } from '../../../../components/page/Page';
import { WrapperModalSwipe } from '../../../../components/sheets/WrapperModalSwipe';
import type { ScreenProps } from '../../../../core/navigation/navigation';
import { invoiceDate, formatDate } from '../../../../foundation/dates';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import { ImageLogoVorna } from '../../../../foundation/images';
import { makeStyles, row } from '../../../../foundation/theme';
import { config } from '../../../../platform/app/config';
import { ProductLine } from '../ProductLines';
import { Rule } from '../Rule';
import { useOwnPayment } from '../useOwnRecord';
import { ContactNote, InstructionNote, InvoiceNote } from './InvoiceNotes';
import { BuyerBlock, SellerBlock } from './InvoiceParties';
import { Line } from './Line';
import { PaymentCard, PurchaseCard } from './PaymentCards';
import { PaymentSteps } from './PaymentSteps';
import { numberOf, statusOf, titleOf, TYPES } from './invoiceFacts';

/** A document about the payment of the order that the detail has loaded; `type` says which. */
export function DetailInvoice({ route }: ScreenProps<'detailInvoice'>) {
  const styles = useStyles();
  // The payment is taken apart below, before WrapperLoadList decides what to show, so the hook has
  // to return an object even before the load is done or when it fails.
  const { data: payment, wrapper } = useOwnPayment();
  // The notice is opened by the header action and lies outside WrapperLoadList, so it works
  // whatever the state of the load.
  const [isPrinting, setPrinting] = useState(false);
  // Without params the type is undefined. It then counts neither as an instruction nor as a
  // proforma, so buyer, products, invoice note and purchase card are all drawn.
  const type = route.params?.type;
  // Used twice, in the page header and as the heading on the document, so the two can't differ.
  const title = titleOf(type);
  // Decides on buyer, products, the note and the payment steps, but not on the purchase card. That
  // one is left out for a proforma alone, so an instruction has it too.
  const isInstruction = type === TYPES.PAY_INSTRUCTION;
  // Products are read from the first invoice of the calculation; if any link in that chain is
  // missing, the heading stays without lines. The measure is built in place because the weight has
  // another field name here: 2, pcs, 1 and kg give "2pcs (1 kg)", and a missing part becomes empty
  // text.
  const { invoice_number = '', purchase_request_date, payment_info, calculation } = payment;
  return (
    <Page
      white
      title={title}
      actions={<HeaderAction title="Unduh/Cetak" onPress={() => setPrinting(true)} />}
    >
      <WrapperLoadList {...wrapper}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          <ImageLogoVorna width={75} height={41.5} />
        </View>
        <Text style={styles.text}>{`#${invoice_number} • ${statusOf(payment)}`}</Text>
        <View style={styles.lines}>
          <Line {...numberOf(payment, type)} />
          <Line
            label="Tanggal Pembelian"
            value={formatDate(purchase_request_date, 'DD MMMM YYYY, HH:mm:ss') || '-'}
          />
          <Line label="Tanggal Invoice" value={invoiceDate(payment)} />
        </View>
        <SellerBlock payment={payment} type={type} />
        {!isInstruction && (
          <>
            <BuyerBlock payment={payment} />
            <SectionTitle>Detail Produk</SectionTitle>
            {calculation?.invoices?.[0]?.products?.map((product, index) => (
              <ProductLine
                key={index}
                {...product}
                measure={`${product.quantity ?? ''}${product.unit ?? ''} (${product.weight_per_item ?? ''} ${product.weight_unit ?? ''})`}
              />
            ))}
          </>
        )}
        {isInstruction ? <InstructionNote payment={payment} /> : <InvoiceNote />}
        {type !== TYPES.PROFORMA && <PurchaseCard payment={payment} />}
        <PaymentCard payment={payment} type={type} />
        <ContactNote />
        {isInstruction && <PaymentSteps groups={payment_info?.bank_info?.instructions} />}
        <Rule />
        <Text style={styles.address}>
          {`Dokumen ini dibuat secara otomatis melalui URL: ${config('BASE_URL_SELLER')}/document/po/${invoice_number}`}
        </Text>
      </WrapperLoadList>
      <PrintNotice visible={isPrinting} onClose={() => setPrinting(false)} />
    </Page>
  );
}

/** Only the sellers' web site can print. */
function PrintNotice({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const styles = useStyles();
  // Button, backdrop, back button and swipe all end in the same onClose. The parent holds the
  // visible flag, so a way out that skipped it would leave the flag true and the next press on the
  // header action without effect.
  return (
    <WrapperModalSwipe
      visible={visible}
      height={370}
      label="Unduh/Cetak"
      titleButton="Saya Mengerti"
      onButtonPress={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      onSwipeComplete={onClose}
    >
      <Illustration source={IMAGE_OSS.EmptyTransaction} height={170} />
      <MessageTexts title="Sedang Dalam Pengembangan" textStyle={styles.bold}>
        Silahkan mengunduh melalui website desktop.
      </MessageTexts>
    </WrapperModalSwipe>
  );
}

/**
 * The title takes the width that the logo leaves free, so a long title wraps and doesn't push the
 * logo out of the row.
 */
const useStyles = makeStyles((c, text) => ({
  head: { ...row, gap: 12 },
  title: { ...text.bold20, flex: 1 },
  text: { ...text.regular12, lineHeight: 18 },
  lines: { gap: 4 },
  address: { ...text.regular10, lineHeight: 15, color: c.textAshen },
  bold: text.bold14,
}));
