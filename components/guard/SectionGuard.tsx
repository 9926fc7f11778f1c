import { createContext, use, useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Guard } from './Guard';

/** How a page loads its sections' records: `loads` counts the loads that have ended. */
export const SectionLoads = createContext<{ loads: number; reload: () => void } | undefined>(
  undefined,
);

/**
 * A section that fails while it is drawn says so in its place, and the page around it goes on. It
 * comes back when the page has loaded again.
 */
export function SectionGuard({ children }: { children: ReactNode }) {
  const page = use(SectionLoads);
  return (
    <Guard
      of={page?.loads}
      instead={(tryAgain) => <FailedSection key={page?.loads} onRetry={page?.reload ?? tryAgain} />}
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
      <Text style={styles.text}>Bagian ini gagal ditampilkan.</Text>
      <ButtonMain inverse title="Coba Lagi" isLoad={isLoading} onPress={retry} />
    </View>
  );
}

const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, gap: 12, marginHorizontal: 16, marginBottom: 16, padding: 16 },
  text: { ...text.regular14, textAlign: 'center' },
}));
