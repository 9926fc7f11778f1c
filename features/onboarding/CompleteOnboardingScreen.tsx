import { Image, ScrollView, Text, View } from 'react-native';
import { useInsets } from '../../components/base/useInsets';
import { ButtonMain } from '../../components/basic';
import { HeaderAuth } from '../../components/form';
import { useNav } from '../../core/navigation/navigation';
import { IconCheckCircleGray } from '../../foundation/icons';
import { ImageCheckProfile } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';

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
  const { top, bottom } = useInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderAuth navigation={nav} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Image source={ImageCheckProfile} style={styles.picture} resizeMode="contain" />
        <Text role="heading" style={styles.title}>
          Lanjutkan Verifikasi Dokumen
        </Text>
        <Text style={styles.text}>
          Untuk verifikasi akun Anda, silakan siapkan dokumen berikut:
        </Text>
        {docEntries.map((name) => (
          <View key={name} style={styles.row}>
            <IconCheckCircleGray width={20} height={20} />
            <Text style={[styles.text, styles.name]}>{name}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <View style={styles.button}>
          <ButtonMain
            title="Lanjutkan Verifikasi"
            onPress={() => nav.navigate('completeProfile')}
          />
        </View>
        <View style={styles.button}>
          {/* The tabs may lie below already, and must not open twice. */}
          <ButtonMain inverse title="Ke Dashboard" onPress={() => nav.reset('drawer')} />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: { flex: 1, backgroundColor: c.container },
  content: { gap: 12, padding: 16 },
  picture: { alignSelf: 'center', width: '100%', maxWidth: 300, height: 180 },
  title: { ...text.bold18, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  footer: { gap: 8, padding: 16, borderTopWidth: 1, borderTopColor: c.border },
  button: { flexDirection: 'row' },
}));
