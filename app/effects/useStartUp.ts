import { initFirebaseRemoteConfig } from '../../core/flags/remoteFlags';
import { startErrorReporting } from '../../core/reporting/crash';
import { initializeApps } from '../../features/chat/cloudApp';
import { requestCameraPermission, requestStoragePermission } from '../../foundation/permissions';
import { noop } from '../../foundation/values';
import { keepUpdated } from '../../platform/app/updates';
import { createChannelNotification } from '../push/notices';
import { useService } from './useService';

/** What the app needs once, and the first screen doesn't wait for. */
export function useStartUp() {
  useService(startErrorReporting);
  useService(createChannelNotification);
  useService(() => {
    // A phone shows one question at a time.
    requestCameraPermission().catch(noop).then(requestStoragePermission).catch(noop);
  });
  useService(() => void initFirebaseRemoteConfig());
  useService(() => void initializeApps());
  useService(keepUpdated);
}
