import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain, RadioButton } from '../../../components/basic';
import { Field } from '../../../components/fields/Field';
import { FormDatePicker, FormMain, FormUpload } from '../../../components/form';
import { useDoublePress } from '../../../components/presenter/useDoublePress';
import { setDocForm, setFormValue } from '../form/changes';
import { digits } from '../form/sources';
import type { ChosenFile, CompletionForm } from '../types';
import type { Change } from '../wizard/useCompletionForm';
import type { DocumentKind, useFileChoice } from '../wizard/useFileChoice';
import type { useNibCheck } from '../wizard/useNibCheck';
import { usePageStyles } from './pageStyles';

type LegalityDataProps = {
  form: CompletionForm;
  edit: (change: Change) => void;
  photos: ReturnType<typeof useFileChoice>;
  check: ReturnType<typeof useNibCheck>;
};

/** The wizard's first page: the company's legality documents. */
export function LegalityData(props: LegalityDataProps) {
  const { form, edit, check } = props;
  const styles = usePageStyles();
  const firstMoments = useDoublePress();
  const { nohave, have } = form.hasNib;
  const { nib } = form.formNib;
  const setHasNib = (isYes: boolean) =>
    edit((now) => ({ ...now, hasNib: { nohave: !isYes, have: isYes } }));
  return (
    <View style={styles.page} {...firstMoments}>
      <Field label="Punya Nomor Induk Berusaha (NIB)?">
        <View style={styles.row}>
          <RadioButton
            customStyles={styles.half}
            label="Tidak"
            active={nohave}
            onPress={() => setHasNib(false)}
          />
          <RadioButton
            customStyles={styles.half}
            label="Ya"
            active={have}
            onPress={() => setHasNib(true)}
          />
        </View>
      </Field>
      {have && (
        <>
          <FormMain
            label={nib.label}
            placeholder="Masukkan NIB"
            type="numeric"
            maxLength={13}
            value={nib.value}
            helper={nib.message}
            onChangeText={(text) => edit((now) => setFormValue(now, 'nib', text))}
          />
          <ButtonMain
            title="Cek NIB"
            disabled={!nib.value || nib.error}
            isLoad={check.isChecking}
            onPress={check.handleCheckNib}
          />
        </>
      )}
      {(form.accepted || nohave) && <Documents {...props} />}
    </View>
  );
}

function Documents(props: LegalityDataProps) {
  const { form, edit } = props;
  const styles = usePageStyles();
  const { companyName, ktpInfo, npwpInfo } = form.formDoc;
  const setDoc = (name: keyof CompletionForm['formDoc'], text: string) =>
    edit((now) => setDocForm(now, name, text));
  return (
    <>
      <FormMain
        label={companyName.label}
        labelSize={16}
        hasSymbol
        required={companyName.required}
        description="Nama Perusahaan akan menjadi data publik."
        placeholder="Masukkan Nama Perusahaan"
        value={companyName.value}
        helper={companyName.message}
        onChangeText={(text) => setDoc('companyName', text)}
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
        label={ktpInfo.label}
        hasSymbol
        required={ktpInfo.required}
        placeholder="Masukkan Nomor KTP"
        type="numeric"
        maxLength={16}
        value={ktpInfo.value}
        helper={ktpInfo.message}
        onChangeText={(text) => setDoc('ktpInfo', text)}
      />
      <Photo
        {...props}
        kind="ktp"
        title="Foto KTP"
        file={form.ktpImage}
        disabled={ktpInfo.value.length !== 16}
      />
      <View style={styles.divider} />
      <Text role="heading" style={styles.subheading}>
        NPWP
      </Text>
      <FormMain
        label={npwpInfo.label}
        hasSymbol
        required={npwpInfo.required}
        placeholder="101234567890000"
        type="numeric"
        maxLength={16}
        value={npwpInfo.value}
        helper={npwpInfo.message}
        onChangeText={(text) => setDoc('npwpInfo', digits(text))}
      />
      <Photo
        {...props}
        kind="npwp"
        title="Foto NPWP"
        file={form.npwpImage}
        disabled={![15, 16].includes(npwpInfo.value.length)}
      />
      {form.hasNib.have && <Licence {...props} />}
      <View style={styles.rule} />
    </>
  );
}

/** The licence itself, which only some companies have. */
function Licence(props: LegalityDataProps) {
  const { form, edit } = props;
  const styles = usePageStyles();
  const [isPicking, setPicking] = useState(false);
  const { nibInfo } = form.formDoc;
  const { isNIBLifetime } = form;
  const setLifetime = (isForever: boolean) => edit((now) => ({ ...now, isNIBLifetime: isForever }));
  const pressDate = () => {
    setPicking(!isPicking);
    setLifetime(false);
  };
  return (
    <>
      <View style={styles.rule} />
      <View style={styles.group}>
        <Text role="heading" style={styles.heading}>
          Dokumen Pendukung
        </Text>
        <Text style={styles.text}>
          Dengan mengisi NIB, akan memudahkan Anda dalam pengisian data selanjutnya.
        </Text>
      </View>
      <FormMain
        label={nibInfo.label}
        hasSymbol
        required={nibInfo.required}
        placeholder="Masukkan Nomor Induk Berusaha (NIB)"
        type="numeric"
        maxLength={13}
        value={nibInfo.value}
        helper={nibInfo.message}
        onChangeText={(text) => edit((now) => setDocForm(now, 'nibInfo', text))}
      />
      <Field label="Berlaku Sampai">
        <View style={styles.group}>
          <RadioButton active={!isNIBLifetime} onPress={pressDate} isComponent>
            <View style={styles.date}>
              <FormDatePicker
                show={isPicking}
                selDate={form.selDate}
                required
                onPress={pressDate}
                onChange={(date) => {
                  setPicking(false);
                  edit((now) => ({ ...now, selDate: date.toISOString() }));
                }}
              />
            </View>
          </RadioButton>
          <RadioButton
            label="Seumur Hidup"
            active={isNIBLifetime}
            onPress={() => setLifetime(true)}
          />
        </View>
      </Field>
      <Photo
        {...props}
        kind="nib"
        title="Dokumen Nomor Induk Berusaha (NIB)"
        file={form.nibImage}
        disabled={false}
      />
    </>
  );
}

type PhotoProps = Pick<LegalityDataProps, 'photos'> & {
  kind: DocumentKind;
  title: string;
  file: ChosenFile | null;
  disabled: boolean;
};

function Photo({ photos, kind, title, file, disabled }: PhotoProps) {
  const remove = () => photos.onDeleteFile(kind);
  return (
    <FormUpload
      title={title}
      hasSymbol
      required
      data={file && { assets: [{ uri: file.uri, type: file.type, fileSize: file.size }] }}
      disabled={disabled}
      imageError={photos.errors[kind]}
      errorFormat={photos.errorFormat}
      onPress={() => photos.choose(kind)}
      onDeletePhoto={remove}
      deleteFile={remove}
    />
  );
}
