/*
 * Collects the company's profile: legal form, type, tax status, main activity, optional
 * memberships and address. Choices go through `change` or the handlers from `bind` into the shared
 * wizard form. A missing tax number on the first page limits what can be chosen here, and an
 * effect sets the matching values. `Boxes` draws the exclusive choices, and `Address` keeps the
 * postal code in step with the area.
 */
import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import { RadioBox } from '../../../components/choices/RadioBox';
import { RadioButton } from '../../../components/choices/RadioButton';
import { Field, type FieldProps } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { ListField } from '../../../components/fields/ListField';
import { LookupField } from '../../../components/fields/LookupField';
import { activityLookup, areaLookup, bumnLookup, organizationLookup } from '../actions';
import { COMPANY_STATUSES, COMPANY_TYPES, ORGANIZATION_TYPES, type Options } from '../form/choices';
import { needsZipcode } from '../form/firstMissing';
import type { AreaOption } from '../types';
import type { Wizard } from '../wizard/useCompletionForm';
import { usePageStyles } from './pageStyles';

/** The wizard's second page: what kind of company it is and where. */
export function ProfileCompany({ wizard }: { wizard: Wizard }) {
  // `fill` sets several fields in one call, where `change` sets one.
  const { form, change, bind, fill } = wizard;
  const styles = usePageStyles();
  const { ref, value: organizationType } = bind('organizationType');
  // Without a tax number nobody can be a taxable company.
  const isNpwpw = !form.npwpInfo.value;
  // An effect event sees the latest `fill` without being a dependency, so a new `fill` on a later
  // render doesn't run the effect again.
  const chooseUntaxed = useEffectEvent(() =>
    fill({ companyStatus: 'nonpkp', organizationType: 'other' }),
  );
  // Runs on mount and when the number turns from empty to filled or back, not on each digit. An
  // empty number overwrites both choices; filling it in later unlocks the options but doesn't
  // bring the earlier choices back.
  useEffect(() => {
    if (isNpwpw) chooseUntaxed();
  }, [isNpwpw]);

  // Without a tax number 'cv', 'pt' and 'pkp' are disabled, which leaves the values set by the
  // effect as the ones to press.
  return (
    <View style={styles.page}>
      <View style={styles.group}>
        <Text role="heading" style={styles.heading}>
          Perusahaan
        </Text>
        <Text style={styles.text}>Profil lengkap perusahaan Anda</Text>
      </View>
      <Field ref={ref} label="Jenis Badan Usaha" tags={['Wajib']}>
        <View style={styles.row}>
          {(['cv', 'pt', 'other'] as const).map((key) => (
            <RadioButton
              key={key}
              customStyles={key !== 'other' && styles.half}
              label={ORGANIZATION_TYPES[key].label}
              active={organizationType === key}
              disabled={isNpwpw && key !== 'other'}
              onPress={() => change('organizationType', another(organizationType, key))}
            />
          ))}
        </View>
      </Field>
      <Boxes
        {...bind('companyType')}
        title="Kategori Tipe Perusahaan"
        options={COMPANY_TYPES}
        onChoose={(key) => change('companyType', key)}
      />
      <Boxes
        {...bind('companyStatus')}
        title="Status Perusahaan"
        options={COMPANY_STATUSES}
        disabled={isNpwpw ? 'pkp' : undefined}
        onChoose={(key) => change('companyStatus', key)}
      />
      <LookupField
        {...bind('selOrgActivity')}
        title="Jenis Kegiatan Usaha Utama"
        placeholderSearch="Cari Jenis Kegiatan Utama"
        lookup={activityLookup}
      />
      <LookupField {...bind('selBumn')} title="BUMN Pengampu UMKM" isOptional lookup={bumnLookup} />
      <LookupField
        {...bind('selOrg')}
        title="Organisasi/Himpunan"
        isOptional
        lookup={organizationLookup}
      />
      <View style={styles.rule} />
      <Address wizard={wizard} />
    </View>
  );
}

/** A second press on the chosen one takes the choice back. */
const another = (chosen: string, key: string) => (chosen === key ? '' : key);

type BoxesProps = Pick<FieldProps, 'ref'> & {
  title: string;
  options: Options;
  /** The chosen one. */
  value: string;
  /**
   * The key of the one option to lock, not a flag for the whole group; undefined locks none.
   */
  disabled?: string;
  /**
   * Gets the new value and not the pressed key: with 'pkp' chosen, a press on 'pkp' passes an
   * empty string.
   */
  onChoose: (key: string) => void;
};

/**
 * The boxes appear in the order in which `options` lists its keys. At most one is selected, since
 * each compares its key with the same single value.
 */
function Boxes({ ref, title, options, value: chosen, disabled, onChoose }: BoxesProps) {
  const styles = usePageStyles();
  return (
    <Field ref={ref} label={title} tags={['Wajib']}>
      <View style={styles.group}>
        {Object.entries(options).map(([key, { label, desc }]) => (
          <RadioBox
            key={key}
            label={label}
            desc={desc}
            selected={key === chosen}
            disabled={key === disabled}
            onPress={() => onChoose(another(chosen, key))}
          />
        ))}
      </View>
    </Field>
  );
}

/**
 * `chooseArea` is passed after the `bind` spread and so replaces any `onChange` from there;
 * without it a postal code of the former area could stay selected. Whether the code is tagged as
 * required is asked of `needsZipcode` on each render.
 */
function Address({ wizard }: { wizard: Wizard }) {
  const { form, bind, change } = wizard;
  const styles = usePageStyles();
  const chooseArea = (area: AreaOption) => {
    // Stored even when the district is the same, so that the form holds the option as last loaded.
    change('selArea', area);
    // Relies on `form` still holding the area from before this pick. Picking the same district
    // again keeps the postal code, another district clears it, and so does the first pick, where
    // the old id is undefined.
    if (area.value.district_id === form.selArea.value?.value.district_id) return;
    // Each area has postal codes of its own, or none.
    change('selZipcode', null);
  };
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
      <FormMain {...bind('address')} hasSymbol maxline placeholder="Masukkan Alamat" />
      <LookupField
        {...bind('selArea')}
        title="Provinsi/Kota/Kecamatan"
        lookup={areaLookup}
        onChange={chooseArea}
      />
      <ListField
        {...bind('selZipcode')}
        title="Kode Pos"
        tag={needsZipcode(form) ? 'Wajib' : 'Optional'}
        searches
        options={form.selArea.value?.value.zipcodes.map((code) => ({ label: code, value: code }))}
      />
      <FormMain
        {...bind('phoneCompany')}
        hasSymbol
        input="phone"
        types="phone"
        maxLength={15}
        placeholder="Masukkan nomor handphone"
      />
    </>
  );
}
