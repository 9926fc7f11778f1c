import { useEffect, useState } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { later } from '../components/base/Late';
import { ScreenGuard } from '../components/guard/ScreenGuard';
import { NetInfoProvider } from '../components/network/NetInfoProvider';
import { NoticeHost } from '../components/notices/NoticeHost';
import { PushCard } from '../components/notices/PushCard';
import { renderToastType } from '../components/notices/renderToastType';
import { KitModalFrame } from '../components/presenter/KitModalFrame';
import { loadTestSwitches } from '../core/flags/remoteFlags';
import { screenCode } from '../core/navigation/screenCode';
import { dispatcher } from '../core/session/actions';
import { selectToken } from '../core/session/selectors';
import type { AppStore } from '../core/state/storeReference';
import { COLUMN, PaletteProvider, palettes } from '../foundation/theme';
import { loadFonts } from '../foundation/theme/loadFonts';
import { noop } from '../foundation/values';
import { ModalFrame } from '../kit/modal/ModalFrame';
import { isTestBuild } from '../platform/app/config';
import { GestureRoot } from '../platform/input/GestureRoot';
import { splash } from '../platform/views/splash';
import { App } from './App';
import { feature } from './feature';
import { loadFirstScreens } from './routes';

type RootProps = { store: AppStore; ready: Promise<unknown> };

// A page of a browser's development build. Its code loads only there.
const showsGallery = isTestBuild && globalThis.location?.pathname === '/gallery';
const Gallery = later(async () => (await feature('gallery')).Gallery);

/** Resolves when the first screen can show. */
async function prepare({ store, ready }: RootProps) {
  // What follows the first screen comes beside all that the start waits for.
  const begin = () => screenCode.load(selectToken(store.getState()) ? 'drawer' : 'login');
  ready.then(begin).catch(noop);
  await Promise.allSettled([ready, loadFonts(), loadTestSwitches(), loadFirstScreens()]);
  // A load that the last run didn't end would keep the first screen from loading the profile.
  store.dispatch(dispatcher.getProfileReset());
}

/**
 * Nothing shows until the stored state is back, so the first frame knows who is signed in, and
 * until the letters are there.
 */
export function Root({ store, ready }: RootProps) {
  const isDark = useColorScheme() === 'dark';
  // Begins before an effect would: until then a slow phone renders for a fifth of a second.
  const [prepared] = useState(() => prepare({ store, ready }));
  const [isReady, setIsReady] = useState(false);
  useEffect(() => void prepared.then(() => setIsReady(true)), [prepared]);
  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);
  const page = showsGallery ? (
    <Gallery />
  ) : (
    <View style={styles.column}>
      <App />
    </View>
  );
  return (
    <GestureRoot style={{ flex: 1 }}>
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <PaletteProvider value={isDark ? palettes.dark : palettes.default}>
            <ModalFrame value={KitModalFrame}>
              <NetInfoProvider>
                {isReady ? <ScreenGuard>{page}</ScreenGuard> : null}
              </NetInfoProvider>
            </ModalFrame>
            <NoticeHost renderToastType={renderToastType} />
            <PushCard />
          </PaletteProvider>
        </SafeAreaProvider>
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: COLUMN, alignSelf: 'center' },
});
