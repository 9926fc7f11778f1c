import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonText } from '../buttons/ButtonText';
import { Guard } from './Guard';

/** A screen that fails while it is drawn says so and can be tried again; the others go on. */
export function ScreenGuard({ children }: { children: ReactNode }) {
  return <Guard instead={(tryAgain) => <FailedScreen onRetry={tryAgain} />}>{children}</Guard>;
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        Halaman ini gagal ditampilkan
      </Text>
      <Text style={styles.text}>Data Anda tetap aman. Silakan coba sesaat lagi.</Text>
      <ButtonMain title="Coba Lagi" onPress={onRetry} />
      {nav.canGoBack() && <ButtonText title="Kembali" onPress={nav.goBack} />}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: c.container,
  },
  title: { ...text.bold18, textAlign: 'center' },
  text: { ...text.regular14, textAlign: 'center' },
}));
