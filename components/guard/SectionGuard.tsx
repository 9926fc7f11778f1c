import { createContext, use, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Spinner } from '../base/Spinner';
import { LoadFailure } from '../list/LoadFailure';
import { Guard, MissingCode } from './Guard';

/** How a page loads its sections' records: `loads` counts the loads that have ended. */
export const SectionLoads = createContext<{ loads: number; reload: () => void } | undefined>(
  undefined,
);

/**
 * A section that fails while rendering says so in its place, and the page around it goes on. It
 * comes back when the page has loaded again.
 */
export function SectionGuard({ children }: { children: ReactNode }) {
  const page = use(SectionLoads);
  return (
    <Guard
      of={page?.loads}
      instead={(tryAgain, failure) => {
        const reload = failure instanceof MissingCode ? undefined : page?.reload;
        return <FailedSection key={page?.loads} onRetry={reload ?? tryAgain} />;
      }}
    >
      {children}
    </Guard>
  );
}

function FailedSection({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  const [isLoading, setLoading] = useState(false);
  const retry = () => {
    setLoading(true);
    onRetry();
  };
  return (
    <View style={styles.card}>
      {isLoading ? (
        <Spinner />
      ) : (
        <LoadFailure isSmall message="Bagian ini gagal ditampilkan." onRetry={retry} />
      )}
    </View>
  );
}

const useStyles = makeStyles((_c, _text, card) => ({
  card: {
    ...card,
    justifyContent: 'center',
    minHeight: 80,
    marginHorizontal: 16,
    marginBottom: 16,
  },
}));
