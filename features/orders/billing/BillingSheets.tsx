/** All sheets of a `useBilling`. */
export function BillingSheets(_props: object) {
  return null;
}
