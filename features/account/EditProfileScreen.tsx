/*
 * Shows the form for the signed-in person's account and leaves its state to `useEditProfile`: that
 * hook supplies the stored account, the picture, the field bindings and the save. `bind` connects
 * name and phone to the form, while the email is shown straight from the account. During loading
 * or saving the button is disabled and the loader shows.
 */
import { View } from 'react-native';
import { BadgeAlert } from '../../components/badges/BadgeAlert';
import { BadgeInfoPerusahaan } from '../../components/badges/BadgeInfoPerusahaan';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { FormMain } from '../../components/fields/FormMain';
import { Page } from '../../components/page/Page';
import { SmallPhotoField } from '../../components/upload/SmallPhotoField';
import { useNav } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { useEditProfile } from './useEditProfile';

/** The account of the person who signs in: picture, name and phone number. */
export function EditProfile() {
  const styles = useStyles();
  const nav = useNav();
  // `account` is what is stored, not what is being typed. The alert asks for a phone number of
  // exactly null, so an undefined one, as in an account not loaded yet, doesn't bring it up.
  const { account, isLoading, bind, ...profile } = useEditProfile();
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
      <SmallPhotoField photo={profile.photo} stored={account.avatar} />
      <View style={styles.line} />
      <FormMain {...bind('name')} />
      <FormMain label="Email" value={account.email ?? ''} disabled={false} />
      <FormMain {...bind('phone')} input="phone" types="phone" maxLength={15} />
      <LoaderComponent loading={isLoading} />
    </Page>
  );
}

/**
 * The negative margin moves both edges of the notices 16 outwards, past the page's other content.
 */
const useStyles = makeStyles((c) => ({
  page: { gap: 16 },
  // They keep clear of the sides by themselves.
  notices: { marginHorizontal: -16 },
  line: { height: 1, backgroundColor: c.border },
}));
