/*
 * Lays a QRIS picture over a background frame, with a countdown and the due date below. The same
 * `limit` feeds both the countdown and the written date, so they describe one moment. When the
 * countdown ends it calls `onTimeUp`; this component doesn't hide the code itself.
 */
import { Image, Text, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { ImageBgQRIS } from '../../foundation/images';
import { makeStyles, useRoom } from '../../foundation/theme';
import { Countdown } from '../base/Countdown';
import { FileImage } from '../base/FileImage';

type CoverQrisPaymentProps = {
  /** The address of the code's picture. */
  qris?: string;
  limit?: string;
  onTimeUp?: () => void;
};

/** The code that the seller pays by, and until when. */
export function CoverQrisPayment({ qris, limit, onTimeUp }: CoverQrisPaymentProps) {
  const styles = useStyles();
  const { width } = useRoom();
  // The cover grows with the room's width until it reaches 500: a width of 360 gives 432, while
  // 450 would give 540 and is capped.
  const height = Math.min(width * 1.2, 500);
  // The code is a square in proportion to the cover, so it keeps fitting the frame: 432 / 1.6 =
  // 270.
  const side = height / 1.6;
  return (
    <View>
      <View style={[styles.cover, { height }]}>
        <Image source={ImageBgQRIS} style={styles.frame} resizeMode="contain" />
        <FileImage
          source={{ uri: qris }}
          style={[styles.code, { width: side, height: side }]}
          resizeMode="contain"
          aria-label="Kode QRIS"
        />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>Lakukan Pembayaran Dalam</Text>
        <Countdown to={limit} onEnd={onTimeUp} style={styles.left} />
        <Text style={styles.due}>Tanggal Jatuh Tempo</Text>
        <Text style={styles.date}>{formatDate(limit, 'dddd, DD MMMM YYYY HH:mm')}</Text>
      </View>
    </View>
  );
}

/**
 * `frame` is positioned absolutely, so it takes no space, and `code` rests 44 above the cover's
 * bottom edge. Changing that margin or the 1.6 ratio shifts the code against the frame.
 */
const useStyles = makeStyles((c, text) => ({
  cover: { alignItems: 'center', justifyContent: 'flex-end' },
  frame: { position: 'absolute', width: '100%', height: '100%' },
  code: { marginBottom: 44 },
  texts: { alignItems: 'center', marginTop: 16, paddingHorizontal: 16 },
  title: { ...text.bold20, textAlign: 'center' },
  left: { ...text.bold18, color: c.danger },
  due: { ...text.regular14, marginTop: 4 },
  date: { ...text.bold18, textAlign: 'center' },
}));
