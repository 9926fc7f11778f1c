/** All sheets of a `useDelivery`. */
export function DeliverySheets(_props: object) {
  return null;
}
