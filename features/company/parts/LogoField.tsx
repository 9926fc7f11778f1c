/*
 * Shows the company's logo with a button to pick another. The picture, the size check and the
 * state of the sheet are held by the object from useLogo, and this component draws them and passes
 * presses on. The button opens the sheet, and what is picked there comes back as a new logo or as
 * the message about its size.
 */
import { Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { ButtonMainLine } from '../../../components/basic';
import { Field } from '../../../components/fields/Field';
import { FileSourceSheet } from '../../../components/upload/FileSourceSheet';
import { DefaultProfile } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import type { Logo } from '../form/useLogo';

type LogoFieldProps = { logo: Logo; stored: string | undefined };

export function LogoField({ logo, stored }: LogoFieldProps) {
  const styles = useStyles();
  // A freshly picked picture goes before the stored one, and with neither the default image is
  // drawn. A file refused for its size never gets into logo.logo, so the former picture stays in
  // view beside the error.
  const uri = logo.logo?.uri ?? stored;
  return (
    <Field label="Logo Perusahaan">
      <View style={styles.row}>
        {uri ? <FileImage source={{ uri }} style={styles.picture} /> : <DefaultProfile />}
        <View style={styles.side}>
          <Text style={styles.hint}>
            Format gambar .jpg .jpeg .png dan ukuran file maksimum 300KB.
          </Text>
          <ButtonMainLine title="Pilih Foto" onPress={logo.choose} />
          {logo.isTooLarge && (
            <Text style={styles.error} aria-live="polite">
              File terlalu besar, maksimum 300 KB
            </Text>
          )}
        </View>
      </View>
      <FileSourceSheet {...logo.sheet} />
    </Field>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 75, height: 75, borderRadius: 37.5, backgroundColor: c.card },
  side: { flex: 1, alignItems: 'flex-start', gap: 8 },
  hint: { ...text.regular12, lineHeight: 18, color: c.textInactive },
  error: { ...text.regular12, color: c.danger },
}));
