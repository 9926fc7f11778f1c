/**
 * The build's switches, read by name at the moment a screen renders or acts. Tests set them here;
 * a test build also takes them from the remote configuration.
 */
export const FEATURE_FLAG = {
  // Beranda
  DASHBOARD_WALKTHROUGH: false,
  MODAL_SLA: true,
  API_GET_DASHBOARD: false,
  SHOW_INCOME_BALANCE: true,
  ESIGN_EMATERAI: true,
  // Orders
  WALKTHROUGH_NEW_USER: false,
  WALKTHROUGH_ACCEPT_ORDER: false,
  WALKTHROUGH_SENT_ORDER: false,
  BULK_ACCEPT_ORDER: false,
  BULK_SENT_ORDER: false,
  TRX_LIST_COURIER_INFO: true,
  /** The processing deadline's countdown, with its one extension. */
  AUTO_CANCEL_PROCESS_ORDER: true,
  /** A proof of delivery can't be dated ahead. */
  VALIDATION_MODAL_DELIVERY_DATE: true,
  DELIVERY_DOCUMENT: true,
  /** The proforma invoice opens inside the app. */
  WEBVIEW_DOCUMENT: true,
  // Shipping
  WALKTHROUGH_SHIPMENT: true,
  WALKTHROUGH_SHIPMENT_RADIUS: false,
  SHIPMENT_SUBSCRIPTION_TRACK: true,
  /** Dispatch of the shipment subscription in one step. */
  SIMPLIFY_SHIPSUBS: true,
  CANCEL_SHIPPING_SUBS: true,
  // Money
  FUND_DISBURSEMENT: true,
  WALKTHROUGH_FUND_DISBURSEMENT: true,
  PO_FINANCING: false,
  EFAKTUR: false,
  EFAKTUR_REVISION: false,
  EFAKTUR_CANCEL: false,
  // Reporting
  TRACKER_API: false,
  ALERT_ANALYTIC: false,
  ALERT_ANALYTIC_API_RESPONSE: false,
};

/** The remote list of users that each kind of gate lets through. */
export const WHITELIST_FEATURE_FLAG_KEY: Readonly<Record<string, string>> = {
  monet: 'monet_user_whitelist',
};

/** Sets the switches that a JSON record names. */
export function switchFeatures(json: string) {
  const record = JSON.parse(json) as Record<string, unknown>;
  for (const name of Object.keys(FEATURE_FLAG) as (keyof typeof FEATURE_FLAG)[]) {
    const isOn = record[name];
    if (typeof isOn === 'boolean') FEATURE_FLAG[name] = isOn;
  }
}
