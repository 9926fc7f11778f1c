import type { EsignDocument, SigningKind } from '../../../services/types/esign';

export const ESIGN_TYPE = {
  SIGN: 'sign',
  STAMP: 'stamp',
  SIGN_STAMP: 'sign_stamp',
} as const satisfies Record<string, SigningKind>;
const { SIGN, STAMP, SIGN_STAMP } = ESIGN_TYPE;

/** What "Aksi" offers. */
export const ESIGN_CONTENT: readonly { subTitle: string; esignType: SigningKind }[] = [
  { subTitle: 'Tanda Tangan', esignType: SIGN },
  { subTitle: 'Meterai', esignType: STAMP },
  { subTitle: 'Tanda Tangan & Meterai', esignType: SIGN_STAMP },
];

type Badge = {
  title: string;
  /** The seller can do something about it. */
  action?: boolean;
  /** A part of the work is done or under way: "Aksi" is outlined. */
  isHide?: boolean;
  /** In amber, not in red. */
  isProses?: boolean;
};

const UNSIGNED = 'Belum Tanda Tangan';
const UNSTAMPED = 'Belum Materai';
const started = { action: true, isProses: true };

/** What a card says of its document. The first badge decides how the whole card looks. */
export const ESIGN_CONTENT_CARD = {
  not_signed: [
    { title: UNSIGNED, action: true },
    { title: UNSTAMPED, action: true },
  ],
  signed: [{ title: UNSTAMPED, isHide: true, ...started }],
  stamped: [{ title: UNSIGNED, action: true, isHide: true }],
  waiting_received: [{ title: 'Menunggu Pesanan Diterima' }],
  sign_stamp_proses: [
    { title: UNSIGNED, ...started },
    { title: UNSTAMPED, ...started },
  ],
  sign_proses: [{ title: UNSIGNED, isHide: true, ...started }],
  stamp_proses: [{ title: UNSTAMPED, isHide: true, ...started }],
} satisfies Record<string, Badge[]>;

type CardView = { badges: readonly Badge[]; kinds: readonly SigningKind[] };

const ALL = [SIGN, STAMP, SIGN_STAMP];

const VIEWS: Readonly<Record<string, CardView>> = {
  not_signed: { badges: ESIGN_CONTENT_CARD.not_signed, kinds: ALL },
  signed: { badges: ESIGN_CONTENT_CARD.signed, kinds: [STAMP] },
  stamped: { badges: ESIGN_CONTENT_CARD.stamped, kinds: [SIGN] },
  waiting_received: { badges: ESIGN_CONTENT_CARD.waiting_received, kinds: [] },
  'process sign_stamp': { badges: ESIGN_CONTENT_CARD.sign_stamp_proses, kinds: ALL },
  'process sign': { badges: ESIGN_CONTENT_CARD.sign_proses, kinds: [SIGN] },
  'process stamp': { badges: ESIGN_CONTENT_CARD.stamp_proses, kinds: [STAMP] },
};
const NOTHING_TO_DO: CardView = { badges: [], kinds: [] };

/** The badges of a document, and which kinds of signing it is open to. */
export const viewOf = ({ status = '', sign_type }: EsignDocument): CardView =>
  VIEWS[status === 'process' ? `process ${sign_type}` : status] ?? NOTHING_TO_DO;
