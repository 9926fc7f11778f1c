/*
 * Keeps the state around editing a cart line: which line is open, whether a change was saved, and
 * which line was deleted last. Saving, deleting and restoring each call the caller's callback, and
 * a deleted line can be put back until its time runs out.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch } from '../../../core/state/appState';
import { after } from '../../../foundation/wait';
import type { SelectedProduct } from '../../../services/types/offline';
import { handleAddProduct } from '../store/cart';

const UNDO_MS = 5000;

/** The line that is being edited, and what the last edits have done. */
export function useEdits(onEdit: () => void) {
  const dispatch = useAppDispatch();
  const [isChange, setChange] = useState(false);
  const [data, setData] = useState<SelectedProduct>();
  const [isSimpan, setSimpan] = useState(false);
  const [deleted, setDeleted] = useState<SelectedProduct>();
  const isDelete = deleted !== undefined;
  // A new deletion replaces the one before it and gets its own five seconds: the effect's cleanup
  // ends the older wait.
  useEffect(() => (deleted ? after(UNDO_MS, () => setDeleted(undefined)) : undefined), [deleted]);

  return {
    isChange,
    data,
    isSimpan,
    isDelete,
    open(entry: SelectedProduct) {
      setData(entry);
      setChange(true);
    },
    close: () => setChange(false),
    onSimpan() {
      setSimpan(true);
      onEdit();
    },
    onDelete() {
      // Takes the line given to `open`, so that call must come first.
      setDeleted(data);
      onEdit();
    },
    hideSaved: () => setSimpan(false),
    restore() {
      if (deleted) dispatch(handleAddProduct({ tipe: 'first', data: deleted }));
      setDeleted(undefined);
      onEdit();
    },
  };
}
