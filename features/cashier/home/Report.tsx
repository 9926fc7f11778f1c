import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { setImageUrl } from '../../../foundation/files';
import { SadFaceColor, ThumbUpColor } from '../../../foundation/illustrations';
import { requestWriteStoragePermission } from '../../../foundation/permissions';
import { files } from '../../../platform/files';
import { os } from '../../../platform/os';
import { ModalFilterExport } from './ModalFilterExport';

const SAVED = {
  title: 'Export Berhasil',
  description: 'Silakan cek file yang telah diunduh di perangkat Anda.',
  button: 'Tutup',
  picture: ThumbUpColor,
};
const failed = (description = '') => ({
  title: 'Export Gagal',
  description: description || 'File gagal diunduh.',
  button: 'Coba Lagi',
  picture: SadFaceColor,
});

/** Fetches the prepared file under a name of its own. On iOS there is no download folder to look in. */
async function save(address: string) {
  await requestWriteStoragePermission();
  const name = address
    .replace(/[?#].*$/s, '')
    .split('/')
    .at(-1);
  const file = await files.download({
    url: setImageUrl(address),
    name: `${Date.now()}-${name}`,
  });
  if (os === 'ios') await files.openExternal(file);
}

type ReportProps = { isOpen: boolean; onClose: () => void };

/** The report of the sales: which ones, then the file, then how it went. */
export function Report({ isOpen, onClose }: ReportProps) {
  const [result, setResult] = useState(SAVED);
  const [isResultShown, setResultShown] = useState(false);
  const show = (next: typeof result) => {
    onClose();
    setResult(next);
    setResultShown(true);
  };
  const hide = () => setResultShown(false);

  async function finish(ok: boolean, text: string) {
    if (!ok || !text) return show(failed(text));
    try {
      await save(text);
    } catch {
      return show(failed());
    }
    if (os === 'ios') onClose();
    else show(SAVED);
  }
  return (
    <>
      <ModalFilterExport
        visible={isOpen}
        onClose={onClose}
        onFinish={(ok, text) => void finish(ok, text)}
      />
      <ModalAlert
        isVisible={isResultShown}
        illustration={<Image source={result.picture} style={styles.picture} resizeMode="contain" />}
        title={result.title}
        description={result.description}
        titleSubmitButton={result.button}
        onSubmitPress={hide}
        onClose={hide}
      />
    </>
  );
}

const styles = StyleSheet.create({ picture: { width: 120, height: 120 } });
