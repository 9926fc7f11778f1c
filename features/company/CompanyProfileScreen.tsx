/*
 * Lays out the company form and leaves its state, loading and saving to `useCompanyProfile`. The
 * hook hands out `fields` for typed values and `choices` for picked ones, and their `bind`
 * connects an input to one value by its name. The save button and the pull to refresh call the
 * hook directly, so nothing is kept here. While the profile loads or is saved, or the pin is being
 * located, a loader shows with the form.
 */
import { Text, View } from 'react-native';
import { BadgeInfoPerusahaan } from '../../components/badges/BadgeInfoPerusahaan';
import { NoticeBox } from '../../components/badges/NoticeBox';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { FormMain } from '../../components/fields/FormMain';
import { ListField } from '../../components/fields/ListField';
import { Page } from '../../components/page/Page';
import { SmallPhotoField } from '../../components/upload/SmallPhotoField';
import { useNav } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { EMPLOYEE_COUNTS } from './form/fields';
import { useCompanyProfile } from './form/useCompanyProfile';
import { Identity } from './parts/Identity';
import { PinField } from './parts/PinField';
import { Place } from './parts/Place';
import { getSellerValue } from './selectors';

/** The company's profile, which the marketplace's admins review after each change. */
export function CompanyProfile() {
  const styles = useStyles();
  const nav = useNav();
  // What the inputs need is taken out by name; the rest stays together as `company`, which
  // supplies the loading flags, `reload` and `save`.
  const { seller, fields, choices, logo, pin, ...company } = useCompanyProfile();
  const { isLoading, isSaving } = company;
  // The notice depends on the loaded profile having `changes`, not on a save made here, so it also
  // shows for a change that was waiting before the screen opened.
  return (
    <Page
      white
      title="Profil Perusahaan"
      contentStyle={styles.page}
      onRefresh={company.reload}
      footer={<ButtonMain title="Simpan" isLoad={isSaving} onPress={company.save} />}
    >
      <View>
        {Boolean(seller?.changes) && (
          <NoticeBox style={styles.notice}>
            <Text style={styles.text}>
              Perubahan yang Anda lakukan belum aktif hingga diverifikasi oleh Administrator Vorna
              UMKM. Pastikan perubahan data perusahaan Anda sudah benar.
            </Text>
          </NoticeBox>
        )}
        <BadgeInfoPerusahaan navigation={nav} />
      </View>
      <View style={styles.fields}>
        <SmallPhotoField
          label="Logo Perusahaan"
          photo={logo}
          stored={getSellerValue(seller, 'logo')}
        />
        <View style={styles.line} />
        <Identity fields={fields} choices={choices} />
        <Place fields={fields} />
        <PinField {...pin} disabled={isSaving} />
        <ListField
          {...choices.bind('total_employee')}
          title="Jumlah Karyawan"
          tag="Optional"
          placeholder="Pilih jumlah karyawan"
          options={EMPLOYEE_COUNTS}
        />
        <FormMain
          {...fields.bind('website')}
          hasSymbol
          autoCapitalize="none"
          placeholder="https://www.nama-toko-anda.id"
        />
      </View>
      {/* What is typed during a save would give way to the profile that it brings. */}
      <LoaderComponent loading={isLoading || isSaving || pin.isLocating} />
    </Page>
  );
}

/**
 * The page gives up its own gap and side padding, so the badge can use the full width. The notice
 * and the fields therefore bring their own 16 at the sides.
 */
const useStyles = makeStyles((c, text) => ({
  page: { gap: 0, paddingHorizontal: 0 },
  notice: { marginHorizontal: 16, marginBottom: 16 },
  text: { ...text.regular12, lineHeight: 20 },
  fields: { gap: 16, paddingHorizontal: 16 },
  line: { height: 1, backgroundColor: c.border },
}));
