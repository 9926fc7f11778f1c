/*
 * Holds what each kind of notice says and does, as three functions that return tables keyed by
 * type. The banner calls them with its current props on each render and takes one entry from each.
 * Captions are lists of segments, so that one paragraph can mix plain, bold and pressable text. A
 * type added to `BadgeAlertType` must get entries in `TITLE` and `CAPTION` to compile, but not in
 * `ACTION`, which is partial.
 */
import type { nav } from '../../core/navigation/navigation';
import type { UserData } from '../../services/types/user';

/** How a notice opens the screen that settles it. */
export type NoticeNav = Pick<typeof nav, 'navigate'>;

export type BadgeAlertType =
  | 'default'
  | 'rejected'
  | 'suspend'
  | 'order-limit'
  | 'bank'
  | 'seller-uncomplete'
  | 'change-password'
  | 'complete-phone';

/**
 * Told apart by `type`: `onPress` can be read only once that is known to be "link".
 */
export type BadgeAlertSegment =
  | { type: 'regular' | 'bold'; text: string }
  | { type: 'link'; text: string; onPress: () => void };

type Action = { label: string; onPress: () => void };

const regular = (text: string): BadgeAlertSegment => ({ type: 'regular', text });
const bold = (text: string): BadgeAlertSegment => ({ type: 'bold', text });
/**
 * "Dokumen palsu" comes out with quotation marks around it; a missing or empty reason gives an
 * empty segment instead of a bare pair of marks.
 */
const quoted = (text: string | undefined) => bold(text ? `"${text}"` : '');

export const TITLE = (title?: string): Record<BadgeAlertType, string | undefined> => ({
  default: title,
  rejected: title,
  suspend: 'Akun Perusahaan Anda Telah Disuspend',
  'order-limit': 'Aturan baru batas waktu respon pesanan',
  bank: 'Tambah Nomor Rekening Bank Terlebih Dahulu',
  'seller-uncomplete': 'Lengkapi Data Perusahaan',
  'change-password': 'Ubah Kata Sandi Terlebih Dahulu',
  'complete-phone': 'Nomor Handphone Anda Kosong',
});

/**
 * Every entry is built on each call, whichever is wanted, so each must bear a user without a
 * seller and a missing `navigation`. Segments are joined without a separator, so the spaces
 * between them belong to the texts. Two captions end unfinished on purpose: that of "suspend"
 * leads up to the support address, that of "complete-phone" to the "Pengaturan." of its action.
 */
export const CAPTION = (
  user: UserData,
  description = '',
  navigation?: NoticeNav,
): Record<BadgeAlertType, readonly BadgeAlertSegment[]> => ({
  default: [regular(description)],
  rejected: [
    regular(
      'Pengajuan dokumen perusahaan Anda ditolak oleh Admin Vorna UMKM dengan alasan penolakan: ',
    ),
    bold(`"${description}"`),
    regular('. Silakan perbaiki dokumen perusahaan Anda sebelum mulai berjualan.'),
  ],
  suspend: [
    regular('Data perusahaan Anda sedang di suspend oleh Admin Vorna UMKM dengan alasan: '),
    quoted(user.seller?.suspend_reason),
    regular(
      '. Selama Anda berada dalam status suspended, Anda tidak dapat menerima pesanan baru, tetapi Anda tetap dapat menyelesaikan pesanan - pesanan yang sudah Anda terima. Silahkan mengajukan permintaan unsuspend melalui email:',
    ),
  ],
  'order-limit': [
    regular('Batas merespon pesanan adalah '),
    bold('2 x 24 jam'),
    regular(
      ' (hari kerja; Senin s.d. Jumat) untuk semua pilihan kurir (instant, sameday, reguler) sebelum ',
    ),
    bold('dibatalkan otomatis'),
    regular(' oleh sistem.'),
  ],
  bank: [
    regular(
      'Anda harus menambahkan nomor rekening bank terlebih dahulu untuk penerimaan dana hasil penjualan setelah transaksi selesai.',
    ),
  ],
  'seller-uncomplete': [
    regular('Segera lengkapi dokumen Anda '),
    { type: 'link', text: 'disini', onPress: () => navigation?.navigate('complete') },
    regular(' agar dapat melakukan transaksi.'),
  ],
  'change-password': [
    regular('Anda harus mengubah kata sandi terlebih dahulu untuk kenyamanan bertransaksi.'),
  ],
  'complete-phone': [
    regular(
      'Silakan mengisi nomor handphone aktif Anda untuk mendapatkan notifikasi terkait Vorna UMKM di',
    ),
  ],
});

/** `handler` serves the notices whose action stays inside the banner. */
export const ACTION = (
  navigation: NoticeNav | undefined,
  handler: () => void,
  isExpanded: boolean,
): Partial<Record<BadgeAlertType, Action>> => ({
  rejected: {
    label: 'Lengkapi data/perbaiki data',
    // The optional call makes the press do nothing without `navigation`; the label doesn't depend
    // on it.
    onPress: () => navigation?.navigate('complete'),
  },
  suspend: { label: isExpanded ? 'Lihat Lebih Sedikit' : 'Lihat Selengkapnya', onPress: handler },
  'order-limit': { label: 'Selengkapnya disini.', onPress: handler },
  bank: { label: 'Tambah nomor rekening.', onPress: () => navigation?.navigate('bank') },
  'change-password': {
    label: 'Ubah Kata Sandi.',
    // "seller-uncomplete" has no entry in this table because its link sits inside its caption.
    onPress: () => navigation?.navigate('changePassword'),
  },
  'complete-phone': { label: 'Pengaturan.', onPress: () => navigation?.navigate('editProfile') },
});
