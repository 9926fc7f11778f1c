/*
 * Runs the room's menu, the choice of days and the download of a transcript. `sheet` names what
 * shows, and steps between sheets go through `closeThen`, whose single timer holds one next step.
 * A download first asks for the file's address, then loads the file and reports the outcome. Each
 * download has its own `isWanted` flag: `cancel` clears it, while `close` only hides the sheet and
 * lets the work go on.
 */
import { useEffect, useRef, useState } from 'react';
import { showDownload } from '../../../components/viewer/showDownload';
import { useNav } from '../../../core/navigation/navigation';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { fileNameIn, setImageUrl } from '../../../foundation/files';
import { showToast } from '../../../foundation/notices';
import { files } from '../../../platform/files/files';
import { downloadTranscript } from '../actions';
import type { RoomItem } from './room';

type OpenSheet = 'menu' | 'range' | 'progress' | undefined;

const FAILED = 'Terjadi kesalahan saat mendownload data, ';
const LATER = 'silakan coba beberapa saat lagi';

const showMessage = (message: string) => showToast({ message, type: 'normal', duration: 2000 });

/** The room's menu, and the transcript that it leads to. One sheet shows at a time. */
export function useTranscript(item: RoomItem, partner: string | undefined) {
  const nav = useNav();
  const seller = useAppSelector(selectSeller);
  const roomId = useAppSelector(({ inboxChat }) => inboxChat.roomConversation.roomId);
  const [sheet, setSheet] = useState<OpenSheet>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ isWanted: true });
  // Leaving the room drops a step that still waits; a download that has begun isn't stopped by
  // this.
  useEffect(() => () => clearTimeout(timer.current), []);

  /** The one sheet has left before the next thing shows. */
  const closeThen = (ms: number, next: () => void) => {
    setSheet(undefined);
    // A second press during the wait replaces the first: Download pressed twice within 500 ms
    // starts one download.
    clearTimeout(timer.current);
    timer.current = setTimeout(next, ms);
  };

  async function download(startDate: Date, endDate: Date) {
    // A new object for each download: `cancel` reaches the newest through `latest`, and an earlier
    // one that was only hidden keeps its own flag.
    const own = { isWanted: true };
    latest.current = own;
    setSheet('progress');
    const result = await save(startDate, endDate, () => own.isWanted);
    // After cancelling, neither a success nor a failure is told, and the sheet is left as it is.
    if (!own.isWanted) return;
    // The seller may have closed it and begun another one.
    if (own === latest.current) setSheet((now) => (now === 'progress' ? undefined : now));
    if (typeof result === 'string') return showMessage(result);
    const done = 'Berhasil mendownload data, silakan buka diperangkat Anda';
    await showDownload(result.file, () => showMessage(done)).catch(() =>
      showMessage(FAILED + LATER),
    );
  }

  /** The transcript's address on the device, or why there is none. */
  async function save(
    startDate: Date,
    endDate: Date,
    isWanted: () => boolean,
  ): Promise<string | { file: string }> {
    const { meta, data } = await downloadTranscript({
      sender: { userId: seller?._id, name: seller?.name },
      receiver: { userId: item.id ?? partner, name: item.title || item.name },
      startDate,
      endDate,
      messageChatId: roomId,
    });
    // Must come before the general refusal below, which would put this message behind the words of
    // a failure.
    if (meta?.message === 'Conversation not found') {
      return 'Tidak ada percakapan, silakan pilih tanggal yang lain';
    }
    if (meta && !meta.success && meta.message) return FAILED + meta.message;
    // Cancelled while the address was being made: the file isn't loaded, and `download` drops the
    // text returned here.
    if (!meta?.success || !data || !isWanted()) return FAILED + LATER;
    // The ending is taken off in either case and put back once: "a.PDF" gives
    // "transcript-chat-a.pdf".
    const name = `transcript-chat-${fileNameIn(data).replace(/\.pdf$/i, '')}.pdf`;
    return files
      .download({ url: setImageUrl(data), name, isWanted })
      .then((file) => ({ file }))
      .catch(() => FAILED + LATER);
  }

  return {
    sheet,
    openMenu: () => setSheet('menu'),
    close: () => setSheet(undefined),
    /** Nothing is saved any more. */
    cancel: () => {
      // The flag is changed in place, since the running download holds this same object.
      latest.current.isWanted = false;
      setSheet(undefined);
    },
    // The entry "chat" leads to the message templates, and any other one to the choice of days.
    choose: (entry: string) =>
      closeThen(1000, () => (entry === 'chat' ? nav.navigate('template-chat') : setSheet('range'))),
    backToMenu: () => closeThen(500, () => setSheet('menu')),
    download: (start: Date, end: Date) => closeThen(500, () => void download(start, end)),
  };
}
