import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { later } from '../components/base/Late';
import { MissingCode } from '../components/guard/Guard';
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

type RootProps = {
  store: AppStore;
  /** Brings the stored state back. It may fail, and be called again. */
  restore: () => Promise<unknown>;
};

// A page of a browser's development build. Its code loads only there.
const showsGallery = isTestBuild && globalThis.location?.pathname === '/gallery';
const Gallery = later(async () => (await feature('gallery')).Gallery);

/** Resolves when the first screen can show. */
async function prepare({ store, restore }: RootProps) {
  // What follows the first screen comes beside all that the start waits for.
  const restored = restore();
  const begin = () => screenCode.load(selectToken(store.getState()) ? 'drawer' : 'login');
  restored.then(begin).catch(noop);
  await Promise.allSettled([restored, loadFonts(), loadTestSwitches(), loadFirstScreens()]);
  await restored;
  store.dispatch(dispatcher.getProfileReset());
}

/**
 * Nothing shows until the stored state is back, so the first frame knows who is signed in, and
 * until the letters are there.
 */
function Prepared({ children, ...given }: RootProps & { children: ReactNode }) {
  // Begins before an effect would: until then a slow phone renders for a fifth of a second.
  const [prepared] = useState(() => prepare(given));
  const [isReady, setReady] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => void prepared.then(() => setReady(true), setFailure), [prepared]);
  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);
  // Without the stored state nobody knows who is signed in: the guard around offers another try.
  if (failure) throw new MissingCode(failure);
  return isReady ? children : null;
}

export function Root({ store, restore }: RootProps) {
  const isDark = useColorScheme() === 'dark';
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
                <ScreenGuard>
                  <Prepared store={store} restore={restore}>
                    {page}
                  </Prepared>
                </ScreenGuard>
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
