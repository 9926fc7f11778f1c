import type { ReactNode } from 'react';
import { View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { IlustrationConnectionError } from '../../foundation/illustrations/bitmaps';
import { centred, makeStyles } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';
import { EmptyList } from '../list/EmptyList';
import { Guard } from './Guard';

/** A screen that fails while rendering says so and can be tried again; the others go on. */
export function ScreenGuard({ children }: { children: ReactNode }) {
  return <Guard instead={(tryAgain) => <FailedScreen onRetry={tryAgain} />}>{children}</Guard>;
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <EmptyList
        picture={IlustrationConnectionError}
        title="Halaman ini gagal ditampilkan"
        description="Data Anda tetap aman. Silakan coba sesaat lagi."
        withAction
        titleButtonSubmit="Coba Lagi"
        onPressButton={onRetry}
      />
      {nav.canGoBack() && <ButtonText title="Kembali" onPress={nav.goBack} />}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { ...centred, flex: 1, gap: 12, backgroundColor: c.container },
}));
