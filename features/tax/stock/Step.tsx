import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WalkthroughEfaktur } from '../../../components/walkthrough/WalkthroughEfaktur';
import { useViewStore } from '../../../core/state/viewStore';
import { ImageAddNsfp, ImageAddNsfpBulk } from '../../../foundation/images';
import { useRoom } from '../../../foundation/theme';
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

const PICTURES: Readonly<Record<number, { source: number; ratio: number }>> = {
  2: { source: ImageAddNsfp, ratio: 0.85 },
  3: { source: ImageAddNsfpBulk, ratio: 0.71 },
};

/** What the bubble above the picture takes of the screen. */
const BUBBLE = 250;

/** Two steps explain a form that isn't open: a picture of it shows at the screen's lower edge. */
export function PictureStep({ action, view }: TaxInvoice) {
  const { width, height } = useRoom();
  const step = useViewStore(view, ({ walkthroughStep }) => walkthroughStep);
  const picture = PICTURES[step];
  if (!picture) return null;
  const { source, ratio } = picture;
  const high = Math.min(width / ratio, height - BUBBLE);
  return (
    <View style={styles.place}>
      {/* A bubble of its own for each: a quick hand would press on before the next one is read. */}
      <Step key={step} action={action} view={view} at={[step]}>
        <View style={styles.panel}>
          <Image source={source} style={{ width: high * ratio, height: high }} />
        </View>
      </Step>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  panel: {
    alignItems: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: '#A1A5AA',
  },
});
