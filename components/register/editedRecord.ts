/** Of a form's parameters: the record that it changes. Without a usable one the form adds a record. */
export function editedRecord<Item extends { _id?: string }>(params?: {
  action?: string;
  item?: Item;
}) {
  return params?.action === 'edit' && params.item?._id ? params.item : undefined;
}
