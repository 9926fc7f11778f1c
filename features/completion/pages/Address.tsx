import { useState } from 'react';
import { Text, View } from 'react-native';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { FormDropdown } from '../../../components/choices/FormDropdown';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { LookupField } from '../../../components/fields/LookupField';
import { areaLookup } from '../actions';
import type { Wizard } from '../wizard/useCompletionForm';
import { usePageStyles } from './pageStyles';

export function Address({ wizard }: { wizard: Wizard }) {
  const { form, change, bind } = wizard;
  const styles = usePageStyles();
  const { ref } = bind('selZipcode');
  const [isZipOpen, setZipOpen] = useState(false);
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
        placeholderSearch="Cari Provinsi/Kota/Kecamatan"
        lookup={areaLookup}
      />
      <Field ref={ref} label="Kode Pos" tags={['Wajib']}>
        <FormDropdown<ChooseItem>
          type="static"
          titleModal="Kode Pos"
          placeholderSearch="Cari Kode Pos"
          data={form.selArea.value?.value.zipcodes.map((code) => ({ label: code, value: code }))}
          open={isZipOpen}
          setOpen={setZipOpen}
          selItem={form.selZipcode.value}
          setSelItem={(item) => change('selZipcode', item)}
        />
      </Field>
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
