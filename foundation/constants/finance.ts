/** The kinds of a courier's price difference: the seller gains, or pays the rest. */
export const DIFF_STATUS = { INCOME: 'INCOME', LOSS: 'LOSS' } as const;

export const FINANCER_TYPE = { CONVENTIONAL: 'konvensional', SHARIA: 'syariah' } as const;

/** The switch (`ENVAR`) of the transaction-fee features, and the name of each. */
export const FEATURE_FLAG_MONET = {
  ENVAR: 'monet_feature_flag',
  DASHBOARD_MENU: 'dashboard_menu_trx_fee',
  TNC: 'tnc_trx_fee',
  SELLER_REVENUE: 'seller_revenue',
  SELLER_TRX_FEE: 'seller_trx_fee',
  PAY_SERVICE_DOCUMENT: 'pay_service_document',
} as const;
