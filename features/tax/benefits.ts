import { contactWhatsapp, goToDjpOnline } from '../../foundation/outsideLinks';

/** One with `onPress` is a link. */
type Segment = { value: string; onPress?: () => void };

type Benefit = {
  /** What e-Faktur does; false for what it can't do. */
  checklist: boolean;
  text: readonly Segment[];
};

/** Who shows them ends each with a full stop. */
export const E_FAKTUR_BENEFIT: readonly Benefit[] = [
  { checklist: true, text: [{ value: 'Tidak perlu mengunggah faktur pajak' }] },
  { checklist: true, text: [{ value: 'Approval pembeli lebih cepat' }] },
  { checklist: true, text: [{ value: 'Mengurangi human error' }] },
  {
    checklist: true,
    text: [{ value: 'E-Faktur otomatis hanya untuk kode transaksi 01 dan 03' }],
  },
  {
    checklist: false,
    text: [{ value: 'Tidak mendukung kode transaksi 02, 04, 05, 06, 07, 08, dan 09' }],
  },
  {
    checklist: false,
    text: [
      {
        value:
          'Jika terjadi kegagalan terbit otomatis silahkan melakukan pembuatan eFaktur secara mandiri di web ',
      },
      { value: 'DJP Online', onPress: goToDjpOnline },
    ],
  },
  {
    checklist: false,
    text: [
      {
        value:
          'Saat ini Fitur eFaktur Otomatis belum mengakomodir Revisi/Faktur Pengganti & Pembatalan eFaktur melalui platform. Silahkan hubungi ',
      },
      { value: 'Admin', onPress: contactWhatsapp },
      { value: ' untuk bantuan' },
    ],
  },
];
