/*
 * Renders the local content section, where two flags decide what the seller sees. With `certThird`
 * checked, the upload of the certificate appears; with `notKnown` checked, the percentage goes
 * away. Files, flags and the percentage all belong to the parent, which hears of each press
 * through callbacks.
 */
import { Text, View } from 'react-native';
import { RadioButton } from '../../../../components/choices/RadioButton';
import { Field } from '../../../../components/fields/Field';
import { FormMain } from '../../../../components/fields/FormMain';
import { FormUploadFile } from '../../../../components/upload/FormUploadFile';
import { UploadError } from '../../../../components/upload/UploadError';
import { makeStyles } from '../../../../foundation/theme';
import type { PickedFile } from '../../../../platform/files/files';
import type { ProductSubmission } from '../../types';
import type { ProductFields } from '../useProductFields';
import { Section } from './Section';

type TkdnProps = Pick<ProductFields['tkdn'], 'bind'> & {
  /**
   * The percentage field reports a number or null, while the form stores text: 42 becomes "42", 0
   * stays "0" and null becomes empty.
   */
  setForm: ProductFields['tkdn']['change'];
  /**
   * With neither kind checked, the percentage shows but can't be typed in. It opens up with
   * `certThird`, which is passed on as `disabled`; as in the stock section, true there means
   * editable.
   */
  type: ProductSubmission['typeTkdn'];
  /** `checked` is what the pressed kind becomes. */
  setType: (kind: 'certThird' | 'notKnown', checked: boolean) => void;
  /** The certificate, null for none. */
  selectedFile: PickedFile[] | null;
  /**
   * The message sits inside the upload field, so it shows only while `certThird` is checked.
   */
  isTooLarge: boolean;
  selectFile: () => void;
  setDeleteTkdn: () => void;
};

/** How much of it is made in the country, if the seller has that on paper. */
export function SectionTKDN(props: TkdnProps) {
  const { bind, setForm, type, setType, selectedFile, selectFile, setDeleteTkdn } = props;
  // Nothing here keeps these two from being checked together. Each button only asks for the
  // opposite of its own flag, so `setType` has to clear the other one.
  const { certThird, notKnown } = type;
  const styles = useStyles();
  return (
    <Section title="TKDN">
      <Text style={styles.text}>
        Persentase komponen produksi yang dibuat di Indonesia pada suatu produk barang dan jasa atau
        gabungan antara barang dan jasa.
      </Text>
      <Field label="Jenis TKDN" tags={['Wajib']}>
        <View style={{ gap: 8 }}>
          <RadioButton
            label="Sertifikasi Pihak Ketiga"
            active={certThird.checked}
            onPress={() => setType('certThird', !certThird.checked)}
          />
          <RadioButton
            label="Tidak Mengetahui"
            active={notKnown.checked}
            onPress={() => setType('notKnown', !notKnown.checked)}
          />
        </View>
      </Field>
      {certThird.checked && (
        <Field
          label="Dokumen Pendukung TKDN"
          tags={['Wajib']}
          description="Ukuran disarankan 1 MB (maksimal 5 MB), dengan format gambar PDF/JPG/PNG."
        >
          <FormUploadFile
            data={selectedFile}
            onPress={selectFile}
            deleteFile={setDeleteTkdn}
            withOutBorderInside
          />
          {props.isTooLarge && <UploadError>File terlalu besar, maksimum 5 MB.</UploadError>}
        </Field>
      )}
      {!notKnown.checked && (
        <FormMain
          {...bind('tkdnValue')}
          label="Nilai TKDN"
          hasSymbol
          types="percent"
          placeholder="Tulis TKDN"
          disabled={certThird.checked}
          onChangeText={(share: number | null) => setForm('tkdnValue', String(share ?? ''))}
        />
      )}
    </Section>
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular14, lineHeight: 21 } }));
