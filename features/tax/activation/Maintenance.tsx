/*
 * Shows a fixed notice that e-Faktur is under maintenance. It takes no props and reads no store,
 * so it can stand in for the screen without any of the screen's state being set up.
 */
import { StyleSheet, View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { IllustrationGeneralSorrySmile } from '../../../foundation/illustrations';
import { ImageEmptyCertificate } from '../../../foundation/images';
import { Backdrop } from '../screen/Backdrop';
import { Logos, Title } from './Heading';

/** In the screen's place while this build has e-Faktur switched off. */
export function Maintenance() {
  // The logos stay outside the notice, which fills the remaining height and centres its content
  // there. Inside it they would move to the middle too.
  return (
    <Backdrop source={ImageEmptyCertificate} style={styles.page}>
      <Logos />
      <View style={styles.notice}>
        <Illustration source={IllustrationGeneralSorrySmile} height={180} />
        <Title
          title="Layanan Sedang Dalam Pemeliharaan"
          subtitle="Kami sedang menyiapkan fitur E-Faktur baru sesuai dengan sistem Coretax dari Direktorat Jenderal Pajak. Terima kasih atas pengertiannya—sebentar lagi fitur ini siap membantu kebutuhan Anda!"
        />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  notice: { flex: 1, justifyContent: 'center', gap: 16 },
});
