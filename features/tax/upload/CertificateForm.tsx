/*
 * Collects the file, the passphrase and the signer of a certificate. The entries live in
 * `newCertificate` of the view store: the fields read them there and write them back through the
 * setters in `action`, so the sheet around this form can judge whether it is complete. In a
 * renewal the signer may appear as plain text in place of fields.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '../../../components/choices/RadioButton';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { LookupField } from '../../../components/fields/LookupField';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { VornaText } from '../../../kit';
import type { Sertel } from '../../../services/types/tax';
import { areaLookup } from '../../completion/actions';
import { QuestionsLink } from '../activation/Questions';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { SIGNATORY_TYPE } from '../texts';
import { CertificateFile } from './CertificateFile';

/**
 * Relies on the owner being the first entry of `SIGNATORY_TYPE`; reordering that list would swap
 * the wordings chosen in `labelsOf`.
 */
const OWNER = SIGNATORY_TYPE[0].value;

/** What an older certificate lacks of it is asked for as it is renewed. */
const knowsSigner = ({ signing_location, signer, signatory_position }: Sertel) =>
  [signing_location, signer, signatory_position].every(Boolean);

export function CertificateForm({ action, view }: TaxInvoice) {
  const file = useViewStore(view, ({ newCertificate }) => newCertificate.file);
  const passphrase = useViewStore(view, ({ newCertificate }) => newCertificate.passphrase);
  const isRenewal = useViewStore(view, ({ uploadType }) => uploadType === 'update');
  // Looks at the stored certificate and not at the entries being typed, so the fields do not turn
  // into text while somebody fills them in. One empty value of the three, such as a missing
  // position, is enough to show the fields.
  const isSignerKnown = useAppSelector(({ tax }) => knowsSigner(tax.sertel.data));
  return (
    <View style={styles.form}>
      <CertificateFile file={file} action={action} />
      <QuestionsLink label="Apa itu Sertifikat Elektronik?" onPress={action.toggleModalQnA} />
      <FormMain
        label="Passphrase"
        hasSymbol
        required
        secureTextEntry
        placeholder="Masukkan passphrase"
        value={passphrase}
        onChangeText={action.setPassphrase}
      />
      {isRenewal && isSignerKnown ? (
        <KeptSigner view={view} />
      ) : (
        <Signer action={action} view={view} />
      )}
    </View>
  );
}

/**
 * Whatever is not the owner's value gets the longer wording: 'PRIBADI' gives 'Nama Penandatangan',
 * 'KUASA' gives 'Nama Kuasa Penandatangan'.
 */
const labelsOf = (signatoryType: string) => {
  const who = signatoryType === OWNER ? 'Penandatangan' : 'Kuasa Penandatangan';
  return { name: `Nama ${who}`, position: `Jabatan ${who}` };
};

/** Who signs with the certificate, and where. */
function Signer({ action, view }: TaxInvoice) {
  // `city` is the whole choice of the lookup: its `value` counts when the sheet checks for
  // completeness, its `label` is what `KeptSigner` prints.
  const { city, signatoryType, signer, signatoryPosition } = useViewStore(
    view,
    ({ newCertificate }) => newCertificate,
  );
  const labels = labelsOf(signatoryType);
  return (
    <>
      <LookupField
        title="Alamat NPWP"
        placeholder="Pilih Provinsi, Kota/Kab, Kecamatan"
        placeholderSearch="Cari Provinsi, Kota/Kab, Kecamatan"
        lookup={areaLookup}
        nested
        value={city}
        onChange={action.setCity}
      />
      <Field label="Penandatangan" tags={['Wajib']}>
        <View style={styles.choices} role="radiogroup">
          {SIGNATORY_TYPE.map(({ label, value }) => (
            <RadioButton
              key={value}
              label={label}
              active={signatoryType === value}
              customStyles={styles.choice}
              onPress={() => action.setSignatoryType(value)}
            />
          ))}
        </View>
      </Field>
      <FormMain
        label={labels.name}
        hasSymbol
        required
        autoCapitalize="characters"
        placeholder="Masukkan nama"
        value={signer}
        onChangeText={action.setSigner}
      />
      <FormMain
        label={labels.position}
        hasSymbol
        required
        placeholder="Masukkan jabatan"
        value={signatoryPosition}
        onChangeText={action.setSignatoryPosition}
      />
    </>
  );
}

/** A renewed certificate keeps them. */
function KeptSigner({ view }: Pick<TaxInvoice, 'view'>) {
  // These come from the new entries, not from the stored certificate, so they must have been
  // filled in there before this view can show them.
  const { city, signatoryType, signer, signatoryPosition } = useViewStore(
    view,
    ({ newCertificate }) => newCertificate,
  );
  const labels = labelsOf(signatoryType);
  // The labels also serve as React keys below, so they have to differ from each other.
  const facts = [
    ['Alamat NPWP', city.label],
    ['Penandatangan', signatoryType],
    [labels.name, signer],
    [labels.position, signatoryPosition],
  ] as const;
  // The bare array, like the fragment in `Signer`, makes each field a direct child of the form's
  // view, whose `gap` then spaces them.
  return facts.map(([label, value]) => (
    <Field key={label} label={label}>
      <VornaText variant="BodySmallRegular">{value || '-'}</VornaText>
    </Field>
  ));
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  choices: { flexDirection: 'row', gap: 12 },
  choice: { flex: 1 },
});
