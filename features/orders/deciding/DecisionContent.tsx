/*
 * Renders the body of the dialog in which the seller accepts or refuses an order, or a change to
 * it. Kind and order are read from the flow's view store, and the refusal form writes reason and
 * note back into it, so what was entered isn't lost with this component and is at hand when the
 * request is built. Nothing is sent from here: the dialog around it has the buttons for that.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { FormDropdown } from '../../../components/choices/FormDropdown';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { FormMain } from '../../../components/fields/FormMain';
import { SheetTitle } from '../../../components/sheets/SheetTitle';
import { useViewStore } from '../../../core/state/viewStore';
import { rejectReason } from '../../../foundation/constants/orders';
import { IlustrationProcess, IMAGE_OSS } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import type { ConfirmKind, ScreenOfOrders } from '../flows.types';
import { OTHER_REASON } from './answers';
import { isService, type DecisionFlow } from './useDecision';

type DecisionContentProps = {
  flow: DecisionFlow;
  host: ScreenOfOrders;
  onClose: () => void;
};

/**
 * Typed as a Record over ConfirmKind, so a further kind doesn't compile without a title. Accepting
 * a service is the exception, for which titleOf gives WORK instead.
 */
const TITLES: Record<ConfirmKind, string> = {
  approve: 'Terima Pesanan?',
  reject: 'Tolak Pesanan',
  'approve-change': 'Terima Perubahan',
  'reject-change': 'Tolak Perubahan Pesanan',
};
const NOTE = 'Catatan Ditolak';
const WORK = 'Terima Pesanan Jasa';

/** What screen readers call the dialog. */
export const titleOf = (kind: ConfirmKind, isWork: boolean) =>
  isWork && kind === 'approve' ? WORK : TITLES[kind];

/** What the seller is asked to confirm. */
export function DecisionContent({ flow, host, onClose }: DecisionContentProps) {
  const { kind, order } = useViewStore(flow);
  // Covers each kind that TITLES lists and has no default, so a further kind needs a case of its
  // own here.
  switch (kind) {
    case 'approve':
      // Only the service variant draws a title row with a way to close, which is why onClose goes
      // no further than there.
      return isService(order, host) ? <AcceptService onClose={onClose} /> : <AcceptGoods />;
    case 'reject':
      return <Reject title={TITLES[kind]} flow={flow} hasReasons />;
    case 'reject-change':
      return <Reject title={TITLES[kind]} flow={flow} />;
    case 'approve-change':
      return (
        <MessageTexts title={TITLES[kind]}>
          Pastikan semua informasi dan dokumen tagihan sudah sesuai.
        </MessageTexts>
      );
  }
}

/**
 * The strings in braces keep the spaces at their ends. As plain JSX text they would be trimmed at
 * the line breaks, and the words would run into the bold ones.
 */
function AcceptGoods() {
  const styles = useStyles();
  return (
    <>
      <Illustration source={IlustrationProcess} height={150} />
      <MessageTexts title={TITLES.approve}>
        {'Status pesanan akan langsung berubah menjadi '}
        <Text style={styles.bold}>Diproses</Text>
        {' setelah Anda menekan tombol '}
        <Text style={styles.bold}>Terima Pesanan.</Text>
      </MessageTexts>
    </>
  );
}

function AcceptService({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.header}>
        <SheetTitle title={WORK} onClose={onClose} />
      </View>
      <Illustration source={IMAGE_OSS.TransactionProcess} height={150} />
      <MessageTexts title="Terima Pesanan">
        Waktu pengerjaan akan dimulai ketika Anda klik “Mulai Pengerjaan”. Pastikan detail pesanan
        sebelum memulai pengerjaan.
      </MessageTexts>
    </>
  );
}

/**
 * Serves both refusals. With hasReasons the text field shows only for OTHER_REASON: 'Stok Habis'
 * hides it, 'Alasan Lainnya' brings it up. Without hasReasons there is no list, and the field is
 * there from the start. Picking a reason sets the reason alone, so a note already written isn't
 * cleared by it.
 */
type RejectProps = {
  title: string;
  flow: DecisionFlow;
  /** The seller picks one, and writes only another one. */
  hasReasons?: boolean;
};

function Reject({ title, flow, hasReasons = false }: RejectProps) {
  const styles = useStyles();
  const { order, reason, note } = useViewStore(flow);
  // Whether the list is open matters to this form only and starts anew with it, unlike reason and
  // note, which belong to the flow.
  const [isListOpen, setListOpen] = useState(false);
  return (
    <View style={styles.form}>
      <MessageTexts
        title={title}
      >{`Anda akan menolak pesanan \n${order.sales_order_number ?? ''}`}</MessageTexts>
      <Text style={styles.label}>{NOTE}</Text>
      {hasReasons && (
        <FormDropdown
          titleModal={NOTE}
          data={rejectReason}
          selItem={reason}
          setSelItem={(reason) => flow.set({ reason })}
          open={isListOpen}
          setOpen={setListOpen}
          withoutSearch
        />
      )}
      {(!hasReasons || reason?.value === OTHER_REASON) && (
        <FormMain
          textarea
          nol={4}
          placeholder="Masukkan alasan penolakan"
          value={note}
          onChangeText={(note) => flow.set({ note })}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  bold: text.bold14,
  // The title's row has room of its own at its sides.
  header: { marginHorizontal: -16 },
  form: { gap: 8 },
  label: text.bold14,
}));
