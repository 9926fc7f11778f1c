/** The payment methods by the way in which they are paid. Any other has instructions only. */
export const CODE_EWALLET = ['link_aja_wco', 'DANA', 'OVO', 'LINKAJA'];
export const CODE_VIRTUAL_ACCOUNT = [
  'POS_VA_FIXED',
  'BTNATM',
  'BCA',
  'MANDIRI',
  'BNI',
  'BRI',
  'BSI',
];
export const CODE_CARD = ['CARD', 'GPN'];
export const CODE_QRIS = ['QRIS', 'QR_CODE'];
