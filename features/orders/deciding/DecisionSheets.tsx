/** All sheets of a `useDecision`. */
export function DecisionSheets(_props: object) {
  return null;
}
