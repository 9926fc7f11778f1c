import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { hideToasts, showToast } from '../../foundation/notices';
import { after } from '../../foundation/wait';
import { watchNetwork } from '../../platform/reporting/network';
import { useInsets } from '../base/useInsets';
import { ToastNetInfoOffline } from '../notices/ToastNetInfo';
import { Presented } from '../presenter/Presented';

const SETTLE_MS = 250;

const OFFLINE = 'Saat ini Koneksi Anda terputus, silakan perbaiki dan coba sesaat lagi.';

/** Blocks the app while the phone has no connection, and says when it is back. */
export function NetInfoProvider({ children }: { children: ReactNode }) {
  const [isConnected, setConnected] = useState(true);
  const [isTold, setTold] = useState(false);
  const wasOffline = useRef(false);
  const isCovered = useRef(false);

  useEffect(() => watchNetwork(setConnected), []);

  useEffect(() => {
    if (!isConnected) wasOffline.current = true;
    // Of a connection that comes and goes only the last state is reported.
    return after(SETTLE_MS, () => {
      setTold(!isConnected);
      if (!isConnected) {
        hideToasts();
        // An iPhone covers the app only once the sheet that is open has closed.
        if (!isCovered.current) {
          showToast({ message: OFFLINE, type: 'netinfo_offline', placement: 'top', duration: 0 });
        }
      } else if (wasOffline.current) {
        wasOffline.current = false;
        showToast({
          message: 'Anda sudah kembali terhubung.',
          type: 'netinfo_online',
          placement: 'top',
        });
      }
    });
  }, [isConnected]);

  const setCovered = (isOpen: boolean) => {
    isCovered.current = isOpen;
    if (isOpen) hideToasts();
  };
  return (
    <>
      {children}
      <Presented
        visible={!isConnected}
        kind="cover"
        motion="none"
        dim={0}
        label="Tidak ada koneksi"
      >
        <Opening onChange={setCovered} />
        {isTold && <OfflineNotice />}
      </Presented>
    </>
  );
}

/** Says whether the layer around it is open. */
function Opening({ onChange }: { onChange: (isOpen: boolean) => void }) {
  useOnOpen(() => {
    onChange(true);
    return () => onChange(false);
  });
  return null;
}

/** Rendered in the layer itself: no other toast can take its place. */
function OfflineNotice() {
  const { top } = useInsets();
  return (
    <View role="alert" style={[styles.notice, { marginTop: top + 16 }]}>
      <ToastNetInfoOffline message={OFFLINE} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center' } });
