import type { ReactNode } from 'react';
import { readable } from './errors';

/**
 * Short messages above every screen. Any code may ask for one; the host that the app mounts once
 * renders them, so they outlive the screen that asked.
 */
export type SnackbarNotice = {
  text: string;
  /** 'short' when left out. */
  duration?: 'short' | 'long' | 'indefinite';
  /** On red: something failed. */
  isError?: boolean;
  /** It takes the place of no message that would be lost by it, but comes after that. */
  isMinor?: boolean;
  /**
   * With an address it is a link to a page beside the app, for browsers only. `isRetry`: the seller
   * may have to press it again and again.
   */
  action?: { text: string; onPress?: () => void; address?: string; isRetry?: boolean };
};

export type ToastNotice = {
  message: string;
  /** "success", "error", "netinfo_offline", "netinfo_online"; any other is shown plainly. */
  type?: string;
  placement?: 'top' | 'bottom';
  /** Milliseconds; 0 stays until it is hidden. 5000 when left out. */
  duration?: number;
  swipeEnabled?: boolean;
  /** Renders the toast in place of its type's own body. */
  render?: (toast: { id: string; hide: () => void }) => ReactNode;
};

export type Notice = ({ kind: 'snackbar' } & SnackbarNotice) | ({ kind: 'toast' } & ToastNotice);
type Host = {
  show: (notice: Notice) => void;
  hideToasts: () => void;
  hide?: (notice: Notice) => void;
  hidePassing?: (text: string) => void;
};

const hosts = new Set<Host>();

/** Connects the view that renders the notices; returns the call that disconnects it. */
export function hostNotices(host: Host) {
  hosts.add(host);
  return () => {
    hosts.delete(host);
  };
}

/** Gives the call that takes this message down, and no other that says the same. */
export function showSnackbar(notice: SnackbarNotice) {
  const shown: Notice = { kind: 'snackbar', ...notice, text: readable(notice.text) };
  for (const host of hosts) host.show(shown);
  return () => {
    for (const host of hosts) host.hide?.(shown);
  };
}

/** Shows a text for longer, with a button that closes it. */
export const showClosable = (text: string, onClose?: () => void) =>
  showSnackbar({ text, duration: 'long', action: { text: 'Tutup', onPress: onClose } });

export function showToast(notice: ToastNotice) {
  for (const host of hosts)
    host.show({ kind: 'toast', ...notice, message: readable(notice.message) });
}

export function hideToasts() {
  for (const host of hosts) host.hideToasts();
}

/** For one that would go by itself, when it is no longer true; what waits for an answer stays. */
export function hidePassing(text: string) {
  for (const host of hosts) host.hidePassing?.(readable(text));
}
