import { EmptyList } from '../../../components/list/EmptyList';
import { WithoutRows } from '../../../components/list/WithoutRows';
import type { OwnLoad } from '../../../core/state/useOwnLoad';

/** In place of lenders: they load, couldn't be loaded, or none of them takes the order. */
export function WithoutLenders({ isLoading, failure, load }: OwnLoad) {
  return (
    <WithoutRows
      isLoading={isLoading}
      failure={failure}
      onRetry={load}
      empty={<EmptyList title="Belum ada penyedia pinjaman yang menerima pesanan ini." />}
    />
  );
}
