import { View } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { analyticsPageView } from '../../core/reporting/analytics';
import { ImageLogoVorna } from '../../foundation/images/logo';
import { centred, makeStyles } from '../../foundation/theme';
import { storage } from '../../platform/storage/storage';

const HAS_OPENED = 'hasOpenApp';

/** A seller who opens the app for the first time has no account yet. */
async function firstScreen() {
  try {
    if (await storage.get(HAS_OPENED)) return 'login';
    await storage.set(HAS_OPENED, 'true');
    return 'register';
  } catch {
    return 'login';
  }
}

/** The first screen while nobody is signed in. */
export function Splash() {
  const styles = useStyles();
  const { replace } = useNav();

  useOnOpen(() => {
    void analyticsPageView('Visit_Seller', { Platform: 'Mobile', status: 'Belum login' });
    void firstScreen().then(replace);
  });

  return (
    <View style={styles.page}>
      <ImageLogoVorna width={160} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { ...centred, flex: 1, backgroundColor: c.container },
}));
