/*
 * The text for a list of disbursements without any orders; it takes no props.
 */
import { EmptyList } from '../../components/list/EmptyList';

export function ListEmptyComponent() {
  return (
    <EmptyList
      title="Belum ada transaksi yang dicairkan"
      description="Tetap semangat jangan menyerah, rezeki tidak akan pergi."
    />
  );
}
