import { EmptyList } from '../../components/list/EmptyList';
import { CategoryEmpty } from '../../foundation/images';
import { useRoom } from '../../foundation/theme';

export function ListEmptyComponent() {
  const { height } = useRoom();
  return (
    <EmptyList
      illustration={<CategoryEmpty />}
      title="Belum ada transaksi yang dicairkan"
      description="Tetap semangat jangan menyerah, rezeki tidak akan pergi."
      styleContainer={{ justifyContent: 'center', minHeight: height * 0.6 }}
    />
  );
}
