/*
 * Confirms that the company's data were handed in and offers two ways on: adding a product or the
 * dashboard. Leaving does the real work: a listener on the screen's removal resets the completion
 * data and marks the seller as completed before the next screen takes over. Both buttons only
 * navigate and rely on that listener.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { Illustration } from '../../components/base/Illustration';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonMainLine } from '../../components/buttons/ButtonMainLine';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { setCompleted } from '../../core/session/profile';
import { setModalSLAStatusNewUser } from '../../core/session/signIn';
import { useAppDispatch } from '../../core/state/appState';
import { ImageGeneralSuccess } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { resetLocal } from '../completion/actions';

/** The company's data are handed in: the seller waits for their check, or adds products meanwhile. */
export function FinishComplete() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The library's own navigation object is needed beside nav for its beforeRemove event.
  const navigation = useNavigation();
  const nav = useNav();

  // However the seller leaves: the gate that may be open below would ask for the data again.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // React Navigation fires beforeRemove for going back, reset and replace alike, but not
        // when another screen merely covers this one. These updates are therefore made once the
        // seller really leaves, and in time for a gate below to see them.
        dispatch(resetLocal());
        dispatch(setCompleted(true));
        dispatch(setModalSLAStatusNewUser(false));
      }),
    [navigation, dispatch],
  );

  // Leaves the drawer below the product form, so going back from the form leads to the tabs and
  // not to this screen.
  const addProduct = () => nav.reset('drawer', 'addProduct');
  return (
    <Page white contentStyle={styles.content}>
      <Illustration source={ImageGeneralSuccess} height={150} />
      <Text role="heading" style={styles.title}>
        {'Data Toko/Perusahaan\nAkan Diverifikasi'}
      </Text>
      <Text style={styles.text}>
        {
          'Terima kasih sudah melengkapi data perusahaan Anda. Selagi menunggu verifikasi, yuk, mulai menambahkan katalog produk!\n\n*Produk akan tayang setelah proses verifikasi akun berhasil'
        }
      </Text>
      <View style={styles.buttons}>
        <View style={styles.row}>
          <ButtonMain title="Tambah Produk" customStylesBtn={styles.main} onPress={addProduct} />
        </View>
        <ButtonMainLine title="Ke Dashboard" onPress={() => nav.replace('gate')} />
      </View>
    </Page>
  );
}

/**
 * The content is centred as a block, with a gap of 16 between its parts; the buttons get another
 * 16 above them.
 */
const useStyles = makeStyles((_, text) => ({
  content: { justifyContent: 'center', gap: 16 },
  title: { ...text.bold20, lineHeight: 28, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
  buttons: { gap: 12, marginTop: 16 },
  row: { flexDirection: 'row' },
  main: { height: 50 },
}));
