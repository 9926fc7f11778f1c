import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { showDownload } from '../../../components/viewer/showDownload';
import { setImageUrl } from '../../../foundation/files';
import { SadFaceColor, ThumbUpColor } from '../../../foundation/illustrations';
import { requestWriteStoragePermission } from '../../../foundation/permissions';
import { files } from '../../../platform/files/files';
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

/** Fetches the prepared file under a name of its own. */
async function save(address: string) {
  await requestWriteStoragePermission();
  const name = address
    .replace(/[?#].*$/s, '')
    .split('/')
    .at(-1);
  return files.download({
    url: setImageUrl(address),
    name: `${Date.now()}-${name}`,
  });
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
      const file = await save(text);
      onClose();
      await showDownload(file, () => show(SAVED));
    } catch {
      show(failed());
    }
  }
  return (
    <>
      <WhileOpen visible={isOpen}>
        <ModalFilterExport
          visible={isOpen}
          onClose={onClose}
          onFinish={(ok, text) => void finish(ok, text)}
        />
      </WhileOpen>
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
