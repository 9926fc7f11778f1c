import type { Listed } from '../../../core/state/listedChange';
import type { Sending } from '../../../core/state/makeSure';
import { reasonOr } from '../../../core/state/outcome';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';

export const showMessage = (text: string, isError = false) =>
  showSnackbar({ text, isError, duration: 'long', action: { text: 'Tutup' } });

type TemplateChange = {
  /** Tells the template from the others, also a new one that has no id yet. */
  key?: string;
  text: string;
  onDone: () => void;
};

/** Adds, changes or deletes one template, and shows how it ended. */
export function useTemplateChange({ key, text, onDone }: TemplateChange) {
  const { isBusy, change } = useChange();

  async function make(
    action: 'tambah' | 'edit' | 'hapus',
    sending: Sending<unknown, readonly Listed[]>,
  ) {
    const outcome = await change({
      about: `${action} template ${key}`,
      name: `Template "${text}"`,
      done: action === 'hapus' ? 'dihapus' : 'tersimpan',
      where: 'Periksa daftar template',
      ...sending,
    });
    if (outcome.end === 'outdated' || outcome.isAway) return;
    if (outcome.ok) {
      showMessage(`Berhasil ${action} template chat`);
      onDone();
    } else showMessage(reasonOr(outcome, `Gagal ${action} template chat`), true);
  }

  return { isBusy, make };
}
