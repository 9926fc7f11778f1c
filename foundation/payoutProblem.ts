type PayoutAccount = {
  account_number?: string | null;
  is_valid?: boolean | null;
  /** It has just been changed, and the admins haven't looked at it yet. */
  isWaiting?: boolean;
};
type HistoryEntry = { disbursement_status?: { code?: string | null } | null };

/** The props of `BadgeDisburseProcess`. */
type PayoutProblem = {
  title: string;
  description: string;
  buttonTitle: string;
  onPress: () => void;
};

/** How the newest payout went. A history keeps all of them, the newest first. */
export const payoutOutcome = (history: readonly HistoryEntry[]) =>
  history.find((entry) => entry.disbursement_status?.code)?.disbursement_status?.code;

/** Why an order's income can't be paid out, and what the seller can do; nothing when all is well. */
export function getStringDescStatus(
  account: PayoutAccount | null | undefined,
  history: readonly HistoryEntry[] | null | undefined,
  onPress: () => void,
): PayoutProblem | undefined {
  const problem = (title: string, description: string, buttonTitle: string) => ({
    title,
    description,
    buttonTitle,
    onPress: () => onPress(),
  });
  const outcome = payoutOutcome(history ?? []);

  if (!account?.account_number) {
    return problem(
      'Nomor Rekening Anda Belum Ada',
      'Silahkan masukkan nomor rekening Anda untuk melanjutkan pencairan pendapatan.',
      'Tambahkan Rekening Disini',
    );
  }
  if (account.is_valid === false) {
    return problem(
      'Perbarui Informasi Nomor Rekening',
      'Silahkan perbarui nomor rekening untuk optimasi proses pencairan pendapatan Anda.',
      'Perbarui Rekening Disini',
    );
  }
  if (outcome === 'WRONG_BANK_ACCOUNT' && !account.isWaiting) {
    return problem(
      'Penarikan Dana Pendapatan Gagal',
      'Nomor rekening yang Anda masukkan salah, silahkan ubah nomor rekening.',
      'Ubah Rekening Disini.',
    );
  }
  if (outcome === 'GENERAL_ERROR') {
    return problem(
      'Penarikan Dana Pendapatan Gagal',
      'Silahkan hubungi CS untuk info lebih lanjut.',
      'Hubungi CS Disini.',
    );
  }
  return undefined;
}
