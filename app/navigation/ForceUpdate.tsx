import { useEffect, useState } from 'react';
import { later } from '../../components/base/Late';
import { Guard } from '../../components/guard/Guard';
import { navigationRef, shownScreen } from '../../core/navigation/navigation';
import { appStore } from '../../core/state/storeReference';
import { checkForceUpdate } from '../../foundation/appVersion';
import { appInfo } from '../../platform/app/appInfo';
import { config } from '../../platform/app/config';
import { os } from '../../platform/app/os';
import { links } from '../../platform/web/links';

const APP_ID = 'com.dravik.rivizavirizudad';

const ModalMain = later(async () => (await import('../features')).ModalMain);

/** The gate looks where the seller goes on: the screen that follows asks at once. */
const isPassing = () => shownScreen()?.name === 'gate' && appStore().getState().core.isLoading;

function openStore() {
  const playStore = `${config('PLAY_STORE_URL')}/store/apps/details?id=${APP_ID}`;
  void links.open(os === 'ios' ? config('APP_STORE_URL') : playStore);
}

/** Holds the seller of an outdated app at the way to the newest one. It looks at every screen change. */
export function ForceUpdate() {
  const [notes, setNotes] = useState<string>();
  useEffect(() => {
    let isRunning = false;
    const check = async () => {
      if (isRunning) return;
      isRunning = true;
      // One that fails tells nothing: the next screen asks again.
      const answer = await checkForceUpdate().catch(() => undefined);
      if (answer?.isForceUpdate) setNotes(answer.notes);
      isRunning = false;
    };
    void check();
    return navigationRef.addListener('state', () => {
      if (!isPassing()) void check();
    });
  }, []);
  if (notes === undefined) return null;
  return (
    <Guard>
      <ModalMain
        visible
        title="Segera perbarui aplikasi Vorna UMKM Anda ke versi terkini!"
        description={notes}
        buttonTitle="Perbarui Sekarang"
        onButtonPress={appInfo.reload ?? openStore}
      />
    </Guard>
  );
}
