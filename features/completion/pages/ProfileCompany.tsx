import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { RadioBox, RadioButton } from '../../../components/basic';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { Field } from '../../../components/fields/Field';
import { FormDropdown, FormMain } from '../../../components/form';
import { useDoublePress } from '../../../components/presenter/useDoublePress';
import { getArea, getBUMN, getBusinessActivities, getOrganization } from '../actions';
import { choose, setAddressForm, toggle } from '../form/changes';
import type { AreaOption, ChoiceOption, CompletionForm } from '../types';
import type { Change } from '../wizard/useCompletionForm';
import { LookupField } from './LookupField';
import { usePageStyles } from './pageStyles';
import type { Lookup } from './useLookup';

type ProfileCompanyProps = {
  form: CompletionForm;
  edit: (change: Change) => void;
  fill: (change: Change) => void;
};

/** The wizard's second page: what kind of company it is and where. */
export function ProfileCompany({ form, edit, fill }: ProfileCompanyProps) {
  const styles = usePageStyles();
  const firstMoments = useDoublePress();
  // Without a tax number nobody can be a taxable company.
  const isNpwpw = !form.formDoc.npwpInfo.value;
  const chooseUntaxed = useEffectEvent(() =>
    fill((now) => ({
      ...now,
      companyStatus: choose(now.companyStatus, 'nonpkp'),
      organizationType: choose(now.organizationType, 'other'),
    })),
  );
  useEffect(() => {
    if (isNpwpw) chooseUntaxed();
  }, [isNpwpw]);

  const { pt, cv, other } = form.organizationType;
  const setTypeOrg = (key: 'pt' | 'cv' | 'other', { selected }: ChoiceOption) =>
    edit((now) => ({ ...now, organizationType: choose(now.organizationType, key, !selected) }));
  return (
    <View style={styles.page} {...firstMoments}>
      <View style={styles.group}>
        <Text role="heading" style={styles.heading}>
          Perusahaan
        </Text>
        <Text style={styles.text}>Profil lengkap perusahaan Anda</Text>
      </View>
      <Field label="Jenis Badan Usaha" tags={['Wajib']}>
        <View style={styles.row}>
          <RadioButton
            customStyles={styles.half}
            label={cv.label}
            active={cv.selected}
            disabled={isNpwpw}
            onPress={() => setTypeOrg('cv', cv)}
          />
          <RadioButton
            customStyles={styles.half}
            label={pt.label}
            active={pt.selected}
            disabled={isNpwpw}
            onPress={() => setTypeOrg('pt', pt)}
          />
          <RadioButton
            label="Lainnya"
            active={other.selected}
            onPress={() => setTypeOrg('other', other)}
          />
        </View>
      </Field>
      <Boxes
        title="Kategori Tipe Perusahaan"
        options={form.companyType}
        onChoose={(companyType) => edit((now) => ({ ...now, companyType }))}
      />
      <Boxes
        title="Status Perusahaan"
        options={form.companyStatus}
        disabled={isNpwpw ? 'pkp' : undefined}
        onChoose={(companyStatus) => edit((now) => ({ ...now, companyStatus }))}
      />
      <LookupField
        title="Jenis Kegiatan Usaha Utama"
        placeholderSearch="Cari Jenis Kegiatan Utama"
        lookup={ACTIVITIES}
        selItem={form.selOrgActivity}
        setSelItem={(item) => edit((now) => ({ ...now, selOrgActivity: item }))}
      />
      <LookupField
        title="BUMN Pengampu UMKM"
        isOptional
        placeholderSearch="Cari BUMN Pengampu UMKM"
        lookup={SPONSORS}
        selItem={form.selBumn}
        setSelItem={(item) => edit((now) => ({ ...now, selBumn: toggle(now.selBumn, item) }))}
      />
      <LookupField
        title="Organisasi/Himpunan"
        isOptional
        placeholderSearch="Cari Organisasi/Himpunan"
        lookup={ORGANIZATIONS}
        selItem={form.selOrg}
        setSelItem={(item) => edit((now) => ({ ...now, selOrg: toggle(now.selOrg, item) }))}
      />
      <View style={styles.rule} />
      <Address form={form} edit={edit} />
    </View>
  );
}

type Options<Key extends string> = Record<Key, ChoiceOption>;
type BoxesProps<Key extends string> = {
  title: string;
  options: Options<Key>;
  disabled?: NoInfer<Key>;
  onChoose: (options: Options<Key>) => void;
};

function Boxes<Key extends string>({ title, options, disabled, onChoose }: BoxesProps<Key>) {
  const styles = usePageStyles();
  const keys = Object.keys(options) as Key[];
  return (
    <Field label={title} tags={['Wajib']}>
      <View style={styles.group}>
        {keys.map((key) => (
          <RadioBox
            key={key}
            {...options[key]}
            disabled={key === disabled}
            // A second press on the chosen one takes the choice back.
            onPress={() => onChoose(choose(options, key, !options[key].selected))}
          />
        ))}
      </View>
    </Field>
  );
}

function Address({ form, edit }: Omit<ProfileCompanyProps, 'fill'>) {
  const styles = usePageStyles();
  const [isZipOpen, setZipOpen] = useState(false);
  const { address, phoneCompany } = form.formAddress;
  const phone = phoneCompany.value;
  const setAddress = (name: 'address' | 'phoneCompany', text: string) =>
    edit((now) => setAddressForm(now, name, text));
  return (
    <>
      <View style={styles.group}>
        <Text role="heading" style={styles.heading}>
          Alamat Perusahaan/Toko
        </Text>
        <Text style={styles.text}>
          Alamat lengkap lokasi usaha Anda akan digunakan sebagai lokasi pengiriman barang.
        </Text>
      </View>
      <FormMain
        label={address.label}
        hasSymbol
        required={address.required}
        maxline
        placeholder="Masukkan Alamat"
        value={address.value}
        helper={address.message}
        onChangeText={(text) => setAddress('address', text)}
      />
      <LookupField
        title="Provinsi/Kota/Kecamatan"
        placeholderSearch="Cari Provinsi/Kota/Kecamatan"
        lookup={AREAS}
        selItem={form.selArea}
        setSelItem={(area) => edit((now) => ({ ...now, selArea: area }))}
      />
      <Field label="Kode Pos" tags={['Wajib']}>
        <FormDropdown<ChooseItem>
          type="static"
          titleModal="Kode Pos"
          placeholderSearch="Cari Kode Pos"
          data={form.selArea?.value.zipcodes.map((code) => ({ label: code, value: code })) ?? []}
          open={isZipOpen}
          setOpen={setZipOpen}
          selItem={form.selZipcode}
          setSelItem={(item) => edit((now) => ({ ...now, selZipcode: item }))}
        />
      </Field>
      <FormMain
        label={phoneCompany.label}
        hasSymbol
        required={phoneCompany.required}
        input="phone"
        type="number-pad"
        maxLength={15}
        placeholder="Masukkan nomor handphone"
        // While the first digits come, a typed zero stays to be seen.
        value={phone.length > 2 ? phone : undefined}
        helper={phoneCompany.message}
        onChangeText={(text) => setAddress('phoneCompany', text.replace(/^0+/, ''))}
      />
    </>
  );
}

const ACTIVITIES: Lookup<ChooseItem> = {
  load: getBusinessActivities,
  list: (complete) => complete.businessActivities,
  isLoading: (complete) => complete.isLoadingBusinessActivities,
  paginator: (complete) => complete.paginatorActivities,
};

const SPONSORS: Lookup<ChooseItem> = {
  load: getBUMN,
  list: (complete) => complete.BUMNDatas,
  isLoading: (complete) => complete.isLoadingBUMNDatas,
  paginator: (complete) => complete.paginatorBUMN,
};

const ORGANIZATIONS: Lookup<ChooseItem> = {
  load: getOrganization,
  list: (complete) => complete.OrganizationDatas,
  isLoading: (complete) => complete.isLoadingOrganizationDatas,
  paginator: (complete) => complete.paginatorOrganization,
};

const AREAS: Lookup<AreaOption> = {
  load: getArea,
  list: (complete) => complete.areaData,
  isLoading: (complete) => complete.isLoadingAreaData,
  paginator: (complete) => complete.paginatorArea,
};
