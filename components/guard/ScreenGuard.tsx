import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { IlustrationConnectionError } from '../../foundation/illustrations/bitmaps';
import { centred, makeStyles } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { Spinner } from '../base/Spinner';
import { ButtonText } from '../buttons/ButtonText';
import { EmptyList } from '../list/EmptyList';
import { Guard, MissingCode } from './Guard';

/** A screen that fails while rendering says so and can be tried again; the others go on. */
export function ScreenGuard({ children }: { children: ReactNode }) {
  return (
    <Guard
      instead={(tryAgain, failure) => (
        <FailedScreen isMissing={failure instanceof MissingCode} onRetry={tryAgain} />
      )}
    >
      {children}
    </Guard>
  );
}

function FailedScreen({ isMissing, onRetry }: { isMissing: boolean; onRetry: () => void }) {
  const styles = useStyles();
  const [isTrying, setTrying] = useState(false);
  // The spinner comes first because the guard may wait before it shows the children again, as it
  // does for `MissingCode`. Nothing here sets `isTrying` back: the spinner stays until the guard
  // takes this screen away.
  const retry = () => {
    setTrying(true);
    onRetry();
  };
  if (isTrying) {
    return (
      <View style={styles.page}>
        <Spinner size={60} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <QuickPresses name="retry">
        <EmptyList
          picture={IlustrationConnectionError}
          title={isMissing ? 'Halaman belum dapat dibuka' : 'Halaman ini gagal ditampilkan'}
          description={
            isMissing ? 'Periksa koneksi Anda.' : 'Data Anda tetap aman. Silakan coba sesaat lagi.'
          }
          withAction
          titleButtonSubmit="Coba Lagi"
          onPressButton={retry}
        />
      </QuickPresses>
      {nav.canGoBack() && <ButtonText title="Kembali" onPress={nav.goBack} />}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { ...centred, flex: 1, gap: 12, backgroundColor: c.container },
}));
