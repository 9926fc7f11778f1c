import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import type { AppStore } from '../core/state/storeReference';
import { App } from './App';

type RootProps = { store: AppStore; ready: Promise<unknown> };

/** Nothing shows until the stored state is back, so the first frame knows who is signed in. */
export function Root({ store, ready }: RootProps) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void ready.finally(() => setIsReady(true));
  }, [ready]);
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>{isReady ? <App /> : null}</Provider>
    </GestureHandlerRootView>
  );
}
