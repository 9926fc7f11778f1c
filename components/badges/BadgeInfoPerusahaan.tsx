/*
 * Shows a fixed notice whose two links open the screens where the names are changed. The wording
 * stays the same whether or not `navigation` is given; only the links depend on it.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { makeStyles, openSans } from '../../foundation/theme';
import { TextLink } from '../base/TextLink';
import { NoticeBox } from './NoticeBox';
import type { NoticeNav } from './badgeAlertTexts';

/** Asks the seller to check the two names that end up on contracts and invoices. */
export function BadgeInfoPerusahaan({ navigation }: { navigation?: NoticeNav }) {
  const styles = useStyles();
  // Gives undefined without `navigation`, which React draws as nothing: the sentence then keeps
  // its "atau" but has no names around it. The route type admits just the two screens the text
  // speaks of.
  const link = (text: string, route: 'editProfile' | 'companyProfile'): ReactNode =>
    navigation && (
      <TextLink style={styles.link} onPress={() => navigation.navigate(route)}>
        {text}
      </TextLink>
    );
  // JSX drops the white space at a line's end, so each `{' '}` keeps two words apart.
  return (
    <NoticeBox style={styles.banner}>
      <Text style={styles.text}>
        Pastikan Anda mengisi dengan benar informasi{' '}
        <Text style={styles.bold}>Nama Pemilik Perusahaan</Text> di Pengaturan Akun dan{' '}
        <Text style={styles.bold}>Nama Perusahaan</Text> di Pengaturan Profil. Klik di sini{' '}
        {link('Nama Pemilik Perusahaan', 'editProfile')} atau{' '}
        {link('Nama Perusahaan', 'companyProfile')} untuk mengubah informasi tersebut.
      </Text>
    </NoticeBox>
  );
}

const useStyles = makeStyles((c, text) => ({
  banner: { marginHorizontal: 16, marginBottom: 16 },
  text: { ...text.regular12, lineHeight: 20 },
  bold: { fontFamily: openSans.bold },
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
