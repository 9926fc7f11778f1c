/** The flags of a seller who has seen all notices and hints of the order screens. */
export const ORDER_NOTICES = [
  'sla_process_order',
  'request_orders',
  's_dlvr_stat_info',
  'dlvr_stat_info',
  'ss_modal_info',
  's_dlvr_proof_hint',
  's_receipt_hint',
  's_courier_hint',
  's_receipt_doc_hint',
];
