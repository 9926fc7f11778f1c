import { lazy, Suspense, useEffect, useState } from 'react';
import { useColorScheme } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ScreenGuard } from '../components/guard/ScreenGuard';
import { NetInfoProvider } from '../components/network/NetInfoProvider';
import { NoticeHost } from '../components/notices/NoticeHost';
import { PushCard } from '../components/notices/PushCard';
import { renderToastType } from '../components/notices/renderToastType';
import { KitModalFrame } from '../components/presenter/KitModalFrame';
import { loadTestSwitches } from '../core/flags/remoteFlags';
import { dispatcher } from '../core/session/actions';
import type { AppStore } from '../core/state/storeReference';
import { PaletteProvider, palettes } from '../foundation/theme';
import { loadFonts } from '../foundation/theme/loadFonts';
import { ModalFrame } from '../kit';
import { GestureRoot } from '../platform/GestureRoot';
import { isTestBuild } from '../platform/config';
import { splash } from '../platform/splash';
import { App } from './App';
import { loadFirstScreens } from './routes';

type RootProps = { store: AppStore; ready: Promise<unknown> };

// A page of a browser's development build. Its code loads only there.
const showsGallery = isTestBuild && globalThis.location?.pathname === '/gallery';
const Gallery = lazy(async () => ({ default: (await import('./gallery/Gallery')).Gallery }));

/**
 * Nothing shows until the stored state is back, so the first frame knows who is signed in, and
 * until the letters are there.
 */
export function Root({ store, ready }: RootProps) {
  const isDark = useColorScheme() === 'dark';
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    async function prepare() {
      await Promise.allSettled([ready, loadFonts(), loadTestSwitches(), loadFirstScreens()]);
      // A load that the last run didn't end would keep the first screen from loading the profile.
      store.dispatch(dispatcher.getProfileReset());
      setIsReady(true);
    }
    void prepare();
  }, [store, ready]);
  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);
  const page = showsGallery ? (
    <Suspense>
      <Gallery />
    </Suspense>
  ) : (
    <App />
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
