import { View } from 'react-native';
import { Late } from '../../components/base/Late';
import { Spinner } from '../../components/base/Spinner';
import { screenCode } from '../../core/navigation/screenCode';
import { centred, makeStyles } from '../../foundation/theme';
import { FreshScreen } from '../../platform/input/pressPlaces';

/**
 * The screen of a route or tab. A move has brought its code before; only what a link or the
 * browser's own keys open has to wait here.
 */
export function ScreenView({ route }: { route: { name: string } }) {
  return (
    <FreshScreen>
      <Late source={screenCode} name={route.name} given={{ route }} meanwhile={<Waiting />} />
    </FreshScreen>
  );
}

function Waiting() {
  const styles = useStyles();
  return (
    <View style={styles.page} role="progressbar" aria-label="Memuat">
      <Spinner size={60} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { ...centred, flex: 1, backgroundColor: c.container },
}));
