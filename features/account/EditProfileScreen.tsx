import { useState } from 'react';
import { Text, View } from 'react-native';
import { BadgeAlert } from '../../components/badges/BadgeAlert';
import { BadgeInfoPerusahaan } from '../../components/badges/BadgeInfoPerusahaan';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { FormMain } from '../../components/fields/FormMain';
import { Page } from '../../components/page/Page';
import { FileSourceSheet } from '../../components/upload/FileSourceSheet';
import type { PhotoSource } from '../../components/upload/takeFiles';
import { useNav } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { Avatar } from './parts/Avatar';
import { useEditProfile } from './useEditProfile';

/** The account of the person who signs in: picture, name and phone number. */
export function EditProfile() {
  const styles = useStyles();
  const nav = useNav();
  const { account, isLoading, bind, ...profile } = useEditProfile();
  const [isPicking, setPicking] = useState(false);
  const pick = (source: PhotoSource) => () => {
    setPicking(false);
    profile.pick(source);
  };
  return (
    <Page
      title="Ubah Akun"
      white
      contentStyle={styles.page}
      footer={
        <ButtonMain
          title={isLoading ? 'Loading' : 'Simpan'}
          disabled={isLoading}
          onPress={profile.save}
        />
      }
    >
      <View style={styles.notices}>
        {account.phone_number === null && (
          <BadgeAlert description="Pastikan Anda mengisi No Handphone aktif Anda dengan benar" />
        )}
        <BadgeInfoPerusahaan navigation={nav} />
      </View>
      <View style={styles.picture}>
        <Avatar uri={profile.photo ?? account.avatar} />
        <View style={styles.choice}>
          <Text style={styles.hint}>
            Format gambar .jpg .jpeg .png dan ukuran file maksimum 300KB.
          </Text>
          <ButtonMain
            inverse
            title="Pilih Foto"
            onPress={() => {
              profile.forgetTooLarge();
              setPicking(true);
            }}
          />
          {profile.isTooLarge && (
            <Text style={styles.error}>File terlalu besar, maksimum 300 KB</Text>
          )}
        </View>
      </View>
      <View style={styles.line} />
      <FormMain {...bind('name')} />
      <FormMain label="Email" value={account.email ?? ''} disabled={false} />
      <FormMain
        {...bind('phone')}
        input="phone"
        types="phone"
        maxLength={15}
        onChangeText={profile.changePhone}
      />
      <FileSourceSheet
        open={isPicking}
        onSwipeComplete={() => setPicking(false)}
        onCamera={pick('camera')}
        onGallery={pick('gallery')}
      />
      <LoaderComponent loading={isLoading} />
    </Page>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: { gap: 16 },
  // They keep clear of the sides by themselves.
  notices: { marginHorizontal: -16 },
  picture: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  choice: { flex: 1, gap: 8 },
  hint: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  error: { ...text.regular12, color: c.danger },
  line: { height: 1, backgroundColor: c.border },
}));
