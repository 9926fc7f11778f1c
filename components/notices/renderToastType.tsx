import { ToastGeneral } from './ToastGeneral';
import { ToastNetInfoOffline, ToastNetInfoOnline } from './ToastNetInfo';
import type { ToastBodies } from './noticeBoard';

/** The app's own toasts. Any other type is shown plainly. */
export const renderToastType = {
  netinfo_offline: (toast) => <ToastNetInfoOffline {...toast} />,
  netinfo_online: (toast) => <ToastNetInfoOnline {...toast} />,
  success: (toast) => <ToastGeneral {...toast} />,
  error: (toast) => <ToastGeneral {...toast} />,
} satisfies ToastBodies;
