/*
 * Takes a report from the choice of sales to a saved file and a closing message.
 * `ModalFilterExport` gets the address, `finish` downloads the file and passes it to
 * `showDownload`, and `result` decides which alert shows. `wanted` lives here, outside
 * `WhileOpen`, so it survives the closing of the sheet.
 */
import { useState } from 'react';
import { Illustration } from '../../../components/base/Illustration';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { showDownload } from '../../../components/viewer/showDownload';
import { fileNameIn, setImageUrl } from '../../../foundation/files';
import { SadFaceColor, ThumbUpColor } from '../../../foundation/illustrations';
import { files } from '../../../platform/files/files';
import { NO_FILTER } from '../saleFilter';
import { ModalFilterExport } from './ModalFilterExport';

const SAVED = {
  title: 'Export Berhasil',
  description: 'Silakan cek file yang telah diunduh di perangkat Anda.',
  titleSubmitButton: 'Tutup',
  illustration: <Illustration source={ThumbUpColor} width={120} height={120} />,
};
/**
 * An empty reason falls back to the general text, as `||` also replaces ''.
 */
const failed = (description = '') => ({
  title: 'Export Gagal',
  description: description || 'File gagal diunduh.',
  titleSubmitButton: 'Coba Lagi',
  illustration: <Illustration source={SadFaceColor} width={120} height={120} />,
});

/** Fetches the prepared file under a name of its own. */
function save(address: string) {
  // The time in front, as in `1700000000000-laporan-kasir.csv`, keeps a second download of the
  // same report apart from the first.
  const name = `${Date.now()}-${fileNameIn(address)}`;
  return files.download({ url: setImageUrl(address), name });
}

type ReportProps = { isOpen: boolean; onOpen: () => void; onClose: () => void };

/** The report of the sales: which ones, then the file, then how it went. */
export function Report({ isOpen, onOpen, onClose }: ReportProps) {
  /** It stays after a failure, for another try. */
  const [wanted, setWanted] = useState(NO_FILTER);
  const [result, setResult] = useState<typeof SAVED>();
  const show = (next: typeof SAVED) => {
    onClose();
    setResult(next);
  };
  const hide = () => setResult(undefined);
  const goOn = () => {
    hide();
    // Compared by identity: `SAVED` must be shown as the very same object, since a copy would
    // count as a failure and open the sheet again.
    if (result === SAVED) setWanted(NO_FILTER);
    else onOpen();
  };

  async function finish(ok: boolean, text: string) {
    if (!ok || !text) return show(failed(text));
    try {
      const file = await save(text);
      // The sheet goes before the file is shown; the success message waits for the callback of
      // `showDownload`.
      onClose();
      await showDownload(file, () => show(SAVED));
    } catch {
      // A throw from the download or from `showDownload` ends here, with the general text.
      show(failed());
    }
  }
  return (
    <>
      <WhileOpen visible={isOpen}>
        <ModalFilterExport
          visible={isOpen}
          wanted={wanted}
          setWanted={setWanted}
          onClose={onClose}
          onFinish={(ok, text) => void finish(ok, text)}
        />
      </WhileOpen>
      <ModalAlert {...result} isVisible={Boolean(result)} onSubmitPress={goOn} onClose={hide} />
    </>
  );
}
