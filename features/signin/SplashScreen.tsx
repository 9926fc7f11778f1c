import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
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
  const isFocused = useIsFocused();
  const [next, setNext] = useState<'login' | 'register'>();

  useEffect(() => {
    void analyticsPageView('Visit_Seller', { Platform: 'Mobile', status: 'Belum login' });
    void firstScreen().then(setNext);
  }, []);

  // A link may have opened a screen on top meanwhile: that one must stay.
  useEffect(() => {
    if (next && isFocused) replace(next);
  }, [next, isFocused, replace]);

  return (
    <View style={styles.page}>
      <ImageLogoVorna width={160} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { ...centred, flex: 1, backgroundColor: c.container },
}));
