/*
 * Shows the legality questions step by step, driven by the answer in `hasNib` and by `accepted`.
 * The top component asks for the NIB and starts its check, `Documents` collects the company name,
 * KTP and NPWP, and `Licence` follows for those with an NIB. All of them read and write the one
 * `wizard` form, while the photos go through the shared `photos` object.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { RadioButton } from '../../../components/choices/RadioButton';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { digitsOf } from '../../../foundation/text';
import type { Wizard } from '../wizard/useCompletionForm';
import type { useFileChoice } from '../wizard/useFileChoice';
import type { useNibCheck } from '../wizard/useNibCheck';
import { Licence } from './Licence';
import { Photo } from './Photo';
import { usePageStyles } from './pageStyles';

type LegalityDataProps = {
  wizard: Wizard;
  photos: ReturnType<typeof useFileChoice>;
  check: ReturnType<typeof useNibCheck>;
};

/** The wizard's first page: the company's legality documents. */
export function LegalityData({ wizard, photos, check }: LegalityDataProps) {
  const { form, change, bind } = wizard;
  const styles = usePageStyles();
  // `ref` goes to the surrounding field and the value to the two buttons. They compare with true
  // and false strictly, so an unanswered question leaves both unselected.
  const { ref, value: hasNib } = bind('hasNib');
  const { dropCheck } = check;
  // A "no" opens the documents without any check, so the check is dropped before the answer is
  // stored.
  const denyLicence = () => {
    dropCheck();
    change('hasNib', false);
  };
  // Stands after the `bind` spread in the JSX and so takes the place of any text handler from
  // there. Each keystroke writes both keys: typing 123 makes `nib` and `nibInfo` 123, and
  // overwrites what `nibInfo` held before.
  const typeNib = (number: string) => {
    change('nib', number);
    // It is handed in from the field below, whatever the register says of it.
    change('nibInfo', number);
  };
  // With "yes" the number and its button appear, and the documents wait for `accepted`. With "no"
  // the documents appear at once and `Licence` stays away, even if `accepted` is set. The button
  // is disabled while the number is empty.
  return (
    <View style={styles.page}>
      <Field ref={ref} label="Punya Nomor Induk Berusaha (NIB)?">
        <View style={styles.row}>
          <RadioButton
            customStyles={styles.half}
            label="Tidak"
            active={hasNib === false}
            onPress={denyLicence}
          />
          <RadioButton
            customStyles={styles.half}
            label="Ya"
            active={hasNib === true}
            onPress={() => change('hasNib', true)}
          />
        </View>
      </Field>
      {hasNib && (
        <>
          <FormMain
            {...bind('nib')}
            placeholder="Masukkan NIB"
            type="numeric"
            maxLength={13}
            onChangeText={typeNib}
          />
          <ButtonMain
            title="Cek NIB"
            disabled={!form.nib.value}
            isLoad={check.isChecking}
            onPress={check.handleCheckNib}
          />
        </>
      )}
      {(form.accepted.value || hasNib === false) && (
        <>
          <Documents wizard={wizard} photos={photos} />
          {hasNib && <Licence wizard={wizard} photos={photos} />}
          <View style={styles.rule} />
        </>
      )}
    </View>
  );
}

/**
 * Both photos wait for their number: the KTP needs exactly 16 characters, the NPWP 15 or 16, so 14
 * keeps its photo disabled. The lengths are tested on each render, and shortening a number
 * disables its photo again.
 */
function Documents({ wizard, photos }: Omit<LegalityDataProps, 'check'>) {
  const { form, change, bind } = wizard;
  const styles = usePageStyles();
  // The NPWP text passes through `digitsOf` before it is stored, so the length test below counts
  // the result and not the raw input.
  return (
    <>
      <FormMain
        {...bind('companyName')}
        labelSize={16}
        hasSymbol
        description="Nama Perusahaan akan menjadi data publik."
        placeholder="Masukkan Nama Perusahaan"
      />
      <View style={styles.rule} />
      <View style={styles.group}>
        <Text role="heading" style={styles.heading}>
          Dokumen Wajib
        </Text>
        <Text style={styles.text}>
          Lengkapi dokumen legalitas perusahaan Anda mempermudah proses verifikasi dan memperbesar
          peluang Anda dipercaya oleh pembeli BUMN.
        </Text>
      </View>
      <Text role="heading" style={styles.subheading}>
        KTP Pemilik Perusahaan
      </Text>
      <FormMain
        {...bind('ktpInfo')}
        hasSymbol
        placeholder="Masukkan Nomor KTP"
        type="numeric"
        maxLength={16}
      />
      <Photo
        {...bind('ktpImage')}
        photos={photos}
        kind="ktp"
        title="Foto KTP"
        disabled={form.ktpInfo.value.length !== 16}
      />
      <View style={styles.divider} />
      <Text role="heading" style={styles.subheading}>
        NPWP
      </Text>
      <FormMain
        {...bind('npwpInfo')}
        hasSymbol
        required
        placeholder="101234567890000"
        type="numeric"
        maxLength={16}
        onChangeText={(text) => change('npwpInfo', digitsOf(text))}
      />
      <Photo
        {...bind('npwpImage')}
        photos={photos}
        kind="npwp"
        title="Foto NPWP"
        disabled={![15, 16].includes(form.npwpInfo.value.length)}
      />
    </>
  );
}
