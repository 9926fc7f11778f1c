import { useEffect } from 'react';
import { initFirebaseRemoteConfig } from '../../core/flags/remoteFlags';
import { startErrorReporting } from '../../core/reporting/crash';
import { initializeApps } from '../../features/chat/cloudApp';
import { requestCameraPermission, requestStoragePermission } from '../../foundation/permissions';
import { noop } from '../../foundation/values';
import { google } from '../../platform/google';
import { keepUpdated } from '../../platform/updates';
import { createChannelNotification } from '../push/notices';

/** What the app needs once, and the first screen doesn't wait for. */
export function useStartUp() {
  useEffect(() => {
    startErrorReporting();
    google.configure();
    createChannelNotification();
    // A phone shows one question at a time.
    requestCameraPermission().catch(noop).then(requestStoragePermission).catch(noop);
    void initFirebaseRemoteConfig();
    void initializeApps();
    return keepUpdated();
  }, []);
}
