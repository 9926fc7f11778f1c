import { useState } from 'react';

/**
 * Of a form's parameters: the record that it changes. Without a usable one the form adds a record.
 * A push message may hand other parameters to the open form, whose fields belong to the first.
 */
export function useEditedRecord<Item extends { _id?: string }>(params?: {
  action?: string;
  item?: Item;
}) {
  const [record] = useState(
    params?.action === 'edit' && params.item?._id ? params.item : undefined,
  );
  return record;
}
