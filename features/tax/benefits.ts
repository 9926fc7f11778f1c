/*
 * Holds the pros and cons of automatic e-Faktur as plain data. Each sentence is cut into segments,
 * so that a link can stand inside it; the spaces around a link belong to the neighbouring values,
 * as in `' untuk bantuan'`.
 */
import { contactWhatsapp, goToDjpOnline } from '../../foundation/outsideLinks';

/** One with `onPress` is a link. */
type Segment = { value: string; onPress?: () => void };

/**
 * `can` takes one string and so never holds a link; `cannot` takes any number of segments, such as
 * text, link, text.
 */
const can = (value: string) => ({ checklist: true, text: [{ value }] });
const cannot = (...text: Segment[]) => ({ checklist: false, text });

/** What e-Faktur does and can't do. Who shows them ends each with a full stop. */
export const E_FAKTUR_BENEFIT: readonly { checklist: boolean; text: readonly Segment[] }[] = [
  can('Tidak perlu mengunggah faktur pajak'),
  can('Approval pembeli lebih cepat'),
  can('Mengurangi human error'),
  can('E-Faktur otomatis hanya untuk kode transaksi 01 dan 03'),
  cannot({ value: 'Tidak mendukung kode transaksi 02, 04, 05, 06, 07, 08, dan 09' }),
  cannot(
    {
      value:
        'Jika terjadi kegagalan terbit otomatis silahkan melakukan pembuatan eFaktur secara mandiri di web ',
    },
    { value: 'DJP Online', onPress: goToDjpOnline },
  ),
  cannot(
    {
      value:
        'Saat ini Fitur eFaktur Otomatis belum mengakomodir Revisi/Faktur Pengganti & Pembatalan eFaktur melalui platform. Silahkan hubungi ',
    },
    { value: 'Admin', onPress: contactWhatsapp },
    { value: ' untuk bantuan' },
  ),
];
