import { Image, StyleSheet, View } from 'react-native';
import { useViewStore } from '../../../core/state/viewStore';
import { ImageAddNsfp, ImageAddNsfpBulk } from '../../../foundation/images';
import { useRoom } from '../../../foundation/theme';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { Step } from './Step';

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
      <Step action={action} view={view} at={[2, 3]}>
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
