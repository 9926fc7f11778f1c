import { EmptyList } from '../../../components/list/EmptyList';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { useAppSelector } from '../../../core/state/appState';

type WithoutLendersProps = {
  /** Loaded ones are about to show. */
  isSettling?: boolean;
  onRetry: () => void;
};

/** In place of lenders: they load, couldn't be loaded, or none of them takes the order. */
export function WithoutLenders({ isSettling = false, onRetry }: WithoutLendersProps) {
  const { isSuccess, isError, message } = useAppSelector(({ loanApply }) => loanApply);
  return (
    <WithoutRows
      isLoading={isSettling || !(isSuccess || isError)}
      failure={isError ? message : undefined}
      onRetry={onRetry}
      empty={<EmptyList title="Belum ada penyedia pinjaman yang menerima pesanan ini." />}
    />
  );
}
