import type { ComponentProps } from 'react';
import { WalkthroughEfaktur } from '../../../components/walkthrough/WalkthroughEfaktur';
import { useViewStore } from '../../../core/state/viewStore';
import type { TaxInvoice } from '../screen/useTaxInvoice';

/** What the walkthrough's bubbles say, by step. */
const STEP_TEXT: Readonly<Record<number, string>> = {
  1: 'Untuk menambah nomor NSFP, pilih Tambah NSFP.',
  2: 'Pilih metode input NSFP,\n- Satuan: input hanya 1 nomor\n- Banyak Sekaligus: input lebih dari 1 nomor\n\nPastikan menginput juga tanggal dan nomor NSFP yang akan digunakan.',
  3: 'Jika akan menginput banyak sekaligus, input nomor awal dan nomor akhir saja. Maka semua nomor diantara kedua nomor ini akan masuk secara otomatis.',
  4: 'Setelah selesai input, nomor NSFP akan tampil di daftar ini. Pengguna dapat menghapus nomor NSFP yang batal digunakan di platform Vorna.',
  5: 'NSFP yang sudah digunakan secara otomatis untuk transaksi akan ditampilkan pada tab ini. Pengguna dapat melihat detail transaksi yang berkaitan dengan nomor NSFP tertentu.',
};

type StepProps = TaxInvoice &
  Pick<ComponentProps<typeof WalkthroughEfaktur>, 'children' | 'parentWrapperStyle'> & {
    /** The steps at which the bubble points here. */
    at: readonly number[];
  };

/** A part of the screen that the walkthrough explains. */
export function Step({ action, view, at, ...rest }: StepProps) {
  const step = useViewStore(view, ({ walkthroughStep }) =>
    at.includes(walkthroughStep) ? walkthroughStep : 0,
  );
  return (
    <WalkthroughEfaktur
      {...rest}
      visible={step > 0}
      description={STEP_TEXT[step] ?? ''}
      walkthroughStep={step}
      action={action}
      onNext={action.onNextWalkthrough}
    />
  );
}
