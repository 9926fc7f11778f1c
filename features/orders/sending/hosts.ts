import type { SendingHost } from './types';

type Host = {
  /** Logged with each "Kirim Pesanan" that leads to the buyer's courier; the list logs all. */
  event: string;
  logsAll: boolean;
  failureTitle: string;
};

const PRESSED = 'm_ss_0_click_btn_kirim_pesanan';

/** What differs between the two screens. */
export const HOSTS: Record<SendingHost['name'], Host> = {
  list: {
    event: 'list_transaksi_kirim_pesanan',
    logsAll: true,
    failureTitle: 'Gagal Mengubah Status Transaksi',
  },
  detail: {
    event: 'detail_transaksi_kirim_pesanan',
    logsAll: false,
    failureTitle: 'Terdapat Kesalahan',
  },
};

/** The list reports the press before the sheet that it opens, the detail after it. */
export const eventsOf = (host: SendingHost['name'], display: string) =>
  host === 'list' ? [PRESSED, display] : [display, PRESSED];
