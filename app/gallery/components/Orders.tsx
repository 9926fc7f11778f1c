/*
 * Lays out order badges, status cards and a detail dropdown with fixed values, followed by buttons
 * for six modals. The hook useSheets supplies the buttons, the label now open and a close
 * function, and a modal is visible while open equals its label. Since open holds one value, at
 * most one modal shows at a time. Saving, sending and dismissing all lead to the same close, so
 * the modals change no data here.
 */
import { BadgeDisburseDone, BadgeOrderLimit, ButtonOrderComplete } from '../../../components/basic';
import { InputDate } from '../../../components/dates/InputDate';
import {
  DropdownDetail,
  ModalCs,
  ModalDeliveryProof,
  ModalDeliveryReceipt,
  ModalShipmentInformation,
} from '../../../components/featureModal';
import { ModalTaxUpload } from '../../../components/form';
import { ModalOnFinishOrder } from '../../../components/orders/ModalOnFinishOrder';
import { CardOrderStatus } from '../../../components/primitive';
import { noop } from '../../../foundation/values';
import { Group } from '../Group';
import { useSheets } from '../useSheets';

/**
 * Both upload modals receive this one object, each wrapping it in its own array. Their setters are
 * noop, so the selection stays at this single file whatever is pressed.
 */
const FILE = { uri: '', name: 'faktur-pajak-keluaran-pt-energi-nusantara-raya-agustus.pdf' };
const SENT = { name: 'Joko', phone: '62812345678', date: '2026-08-01', time: '08:30' };
/**
 * The remaining time is given as days and hours, here 2 days and 5 hours. The third
 * BadgeOrderLimit takes a date string instead and has to say so with type="timestamp".
 */
const left = { deadline_day: 2, deadline_hours: 5 };

export function Orders() {
  // These labels must match the strings compared with open below, letter for letter. Changing one
  // in only one of the two places leaves its modal with no way to become visible.
  const { open, close, buttons } = useSheets(
    'CS',
    'Bukti Kirim',
    'Bukti Terima',
    'Status',
    'Faktur',
    'Jasa',
  );
  return (
    <Group title="BadgeOrderLimit, CardOrderStatus, DropdownDetail">
      <BadgeOrderLimit value={left} />
      <BadgeOrderLimit badge value={left} />
      <BadgeOrderLimit canceled type="timestamp" value="2030-01-01" />
      <CardOrderStatus active statusText="Diproses Penjual" statusType="success" date={0} />
      <CardOrderStatus statusText="Penarikan Dana Gagal" description="Rekening salah" date={0} />
      <CardOrderStatus end statusText="Pesanan Baru" date={0} />
      <DropdownDetail
        title="Pajak Produk"
        notes="* Sesuai kebijakan Bank Indonesia, dibebankan ke Penjual."
        data={[
          { title: 'PPN', value: 12_500_000_000 },
          { title: 'PPh23 Pengiriman Dikelola Vorna', value: 1_250_000, symbol: true },
        ]}
      />
      <ButtonOrderComplete title="E-Faktur Dibatalkan" label="Alasan: NPWP pembeli salah" />
      <BadgeDisburseDone
        title="Penarikan Dana Pendapatan Berhasil"
        description="Dana pendapatan berhasil ditarik ke nomor rekening BCA "
        accountNumber="1230045678901"
      />
      {buttons}
      <ModalCs visible={open === 'CS'} onPressClose={close} />
      <ModalDeliveryProof visible={open === 'Bukti Kirim'} onClose={close} onSuccess={close} />
      <ModalDeliveryReceipt
        visible={open === 'Bukti Terima'}
        data={{ self_shipment_info: { sent: SENT } }}
        onClose={close}
        onSuccess={close}
      />
      <ModalShipmentInformation visible={open === 'Status'} onClose={close} />
      <ModalTaxUpload
        visible={open === 'Faktur'}
        file={[FILE]}
        setFile={noop}
        handleClose={close}
        handleSave={close}
      >
        <InputDate label="Tanggal Faktur Pajak" type="date-submit" value="" />
      </ModalTaxUpload>
      <ModalOnFinishOrder
        visible={open === 'Jasa'}
        notes=""
        setNotes={noop}
        selectedFile={[FILE]}
        selectFile={noop}
        deleteFile={noop}
        onSendApproval={close}
        onClose={close}
      />
    </Group>
  );
}
