import { useAppSelector } from '../../../core/state/appState';
import type { Listed } from '../../../core/state/listedChange';
import { lookFor } from '../../../core/state/makeSure';
import { ask, type Outcome } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { CHAT } from '../../../services/chat';
import type { ShortcutMessage } from '../types';

export const showMessage = (text: string, isError = false) =>
  showSnackbar({ text, isError, duration: 'long', action: { text: 'Tutup' } });

type Rows = readonly Listed[];
const asListed = (rows: readonly ShortcutMessage[] = []): Rows =>
  rows.map(({ id, ...row }) => ({ _id: id, ...row }));

type TemplateChange = {
  /** Of the template that is changed or deleted; a new one has none. */
  id?: string;
  text: string;
  onDone: () => void;
};

/** Adds, changes or deletes one template, and shows how it ended. */
export function useTemplateChange({ id, text, onDone }: TemplateChange) {
  const templates = useAppSelector(({ templateChat }) => templateChat.chatTemplateData);
  const { isBusy, change } = useChange();

  /** `isThere`: whether the templates, as they are now, show what the seller has done. */
  async function make(
    action: 'tambah' | 'edit' | 'hapus',
    send: () => Promise<Outcome>,
    isThere: (now: Rows, before: Rows) => boolean | undefined,
  ) {
    const outcome = await change({
      about: `${action} template ${id ?? text}`,
      name: `Template "${text}"`,
      done: action === 'hapus' ? 'dihapus' : 'tersimpan',
      where: 'Periksa daftar template',
      before: () => asListed(templates),
      send,
      lookUp: (before) =>
        lookFor(ask(CHAT.getShortcutMessage), (now) => isThere(asListed(now), before)),
    });
    if (outcome.end === 'outdated' || outcome.isAway) return;
    const isKnown = !outcome.isUnsure && outcome.end !== 'heldBack';
    const message = `${outcome.ok ? 'Berhasil' : 'Gagal'} ${action} template chat`;
    showMessage(outcome.ok || isKnown ? message : outcome.message, !outcome.ok);
    if (outcome.ok) onDone();
  }

  return { isBusy, make };
}
