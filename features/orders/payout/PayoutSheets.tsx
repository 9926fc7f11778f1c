/** All sheets of a `useTransaction`. */
export function PayoutSheets(_props: object) {
  return null;
}
