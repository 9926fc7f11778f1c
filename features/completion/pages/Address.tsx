/*
 * Renders the address part of the company form: street address, area, postal code and phone
 * number. Each field takes its props from `bind` under its own form key, so the component holds no
 * state. The postal codes on offer come from the chosen area.
 */
import { Text, View } from 'react-native';
import { FormMain } from '../../../components/fields/FormMain';
import { ListField } from '../../../components/fields/ListField';
import { LookupField } from '../../../components/fields/LookupField';
import { areaLookup } from '../actions';
import type { Wizard } from '../wizard/useCompletionForm';
import { usePageStyles } from './pageStyles';

export function Address({ wizard }: { wizard: Wizard }) {
  // In `form.selArea.value?.value` the first `value` is the field's content and the second the
  // option's, which carries the postal codes. Until an area is chosen the options are undefined;
  // an area without codes gives an empty list.
  const { form, bind } = wizard;
  const styles = usePageStyles();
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
      <LookupField {...bind('selArea')} title="Provinsi/Kota/Kecamatan" lookup={areaLookup} />
      <ListField
        {...bind('selZipcode')}
        title="Kode Pos"
        tag="Wajib"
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
