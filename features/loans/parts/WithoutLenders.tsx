import { Text } from 'react-native';
import { WithoutRows } from '../../../components/list/WithoutRows';
import { useAppSelector } from '../../../core/state/appState';
import { makeStyles } from '../../../foundation/theme';

type WithoutLendersProps = {
  /** Loaded ones are about to show. */
  isSettling?: boolean;
  onRetry: () => void;
};

/** In place of lenders: they load, couldn't be loaded, or none of them takes the order. */
export function WithoutLenders({ isSettling = false, onRetry }: WithoutLendersProps) {
  const styles = useStyles();
  const { isSuccess, isError, message } = useAppSelector(({ loanApply }) => loanApply);
  return (
    <WithoutRows
      isLoading={isSettling || !(isSuccess || isError)}
      failure={isError ? message : undefined}
      onRetry={onRetry}
      empty={
        <Text style={styles.text}>Belum ada penyedia pinjaman yang menerima pesanan ini.</Text>
      }
    />
  );
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular14, lineHeight: 21, color: c.textAshen },
}));
