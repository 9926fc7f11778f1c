import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { screenCode } from '../../core/navigation/screenCode';
import { makeStyles, useColors } from '../../foundation/theme';

/**
 * The screen of a route or tab. A move has brought its code before; only what a link or the
 * browser's own keys open has to wait here.
 */
export function ScreenView({ route }: { route: { name: string } }) {
  const styles = useStyles();
  const { secondary } = useColors();
  const [Screen, setScreen] = useState(() => screenCode.get(route.name));
  const [failure, setFailure] = useState<unknown>();

  const load = useEffectEvent(() => {
    if (Screen) return;
    screenCode.load(route.name).then((loaded) => setScreen(() => loaded), setFailure);
  });
  useEffect(() => load(), []);

  // The guard around offers another try.
  if (failure) throw failure;
  if (Screen) return <Screen route={route} />;
  return (
    <View style={styles.page} role="progressbar" aria-label="Memuat">
      <ActivityIndicator size={60} color={secondary} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: c.container },
}));
