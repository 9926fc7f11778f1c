/** All sheets of a `useFinishing`. */
export function FinishingSheets(_props: object) {
  return null;
}
