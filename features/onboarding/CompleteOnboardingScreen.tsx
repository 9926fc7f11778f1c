/*
 * Prepares the seller for document verification with a static list and two ways on. Continuing
 * opens the document steps on top of this screen, so the seller can come back here. Going to the
 * dashboard resets the navigation instead. Nothing is loaded or stored here.
 */
import { Text, View } from 'react-native';
import { HeaderAuth } from '../../components/auth/HeaderAuth';
import { Illustration } from '../../components/base/Illustration';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { IconCheckCircleGray } from '../../foundation/icons';
import { ImageCheckProfile } from '../../foundation/images';
import { makeStyles, row } from '../../foundation/theme';

/**
 * Each text is also the React key of its row, so two entries must not be the same.
 */
const docEntries = [
  'KTP atau NIB (untuk perusahaan)',
  'NPWP',
  'Profil toko/badan usaha',
  'Alamat toko/badan usaha',
];

/** Names the documents to have at hand. A push message leads here. */
export function CompleteOnboarding() {
  const styles = useStyles();
  const nav = useNav();
  return (
    <Page
      white
      header={<HeaderAuth navigation={nav} />}
      footer={
        <View style={styles.buttons}>
          <ButtonMain
            title="Lanjutkan Verifikasi"
            onPress={() => nav.navigate('completeProfile')}
          />
          {/* The tabs may be open below already, and must not open twice. */}
          <ButtonMain inverse title="Ke Dashboard" onPress={() => nav.reset('drawer')} />
        </View>
      }
    >
      <Illustration source={ImageCheckProfile} height={180} />
      <Text role="heading" style={styles.title}>
        Lanjutkan Verifikasi Dokumen
      </Text>
      <Text style={styles.text}>Untuk verifikasi akun Anda, silakan siapkan dokumen berikut:</Text>
      {docEntries.map((name) => (
        <View key={name} style={styles.row}>
          <IconCheckCircleGray width={20} height={20} />
          <Text style={[styles.text, styles.name]}>{name}</Text>
        </View>
      ))}
    </Page>
  );
}

/**
 * The shrinking name lets a long entry wrap beside its icon; without it, React Native text in a
 * row keeps its full width and can run past the edge. The row's gap of 8 separates icon and text.
 */
const useStyles = makeStyles((_, text) => ({
  title: { ...text.bold18, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21 },
  row: { ...row, gap: 8 },
  name: { flexShrink: 1 },
  buttons: { flex: 1, gap: 8 },
}));
