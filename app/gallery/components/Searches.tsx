/*
 * Compares the search inputs, with and without a value held by the parent. The first is controlled
 * by text and shows an error once it is cleared. The second is given no value and only reports
 * what was typed, which is printed beneath it so the effect of its debounce can be seen. The
 * remaining fields are static.
 */
import { useState } from 'react';
import { FormTextSearch, FormTextSearchLoan, InputTextSearch } from '../../../components/form';
import { Text } from '../../../components/primitive';
import { Group } from '../Group';

export function Searches() {
  const [text, setText] = useState('Beras');
  const [reported, setReported] = useState('');
  return (
    <Group title="InputTextSearch, FormTextSearch, FormTextSearchLoan">
      <InputTextSearch
        value={text}
        onChangeText={setText}
        onClosePress={() => setText('')}
        placeholder="Cari produk"
        errorMessage={text === '' ? 'Isi dahulu' : ''}
      />
      <InputTextSearch isLoading debounce={350} onChangeText={setReported} placeholder="Cari" />
      <Text h5>{`Dicari: "${reported}"`}</Text>
      <FormTextSearch bordered placeholder="Cari kategori" />
      <FormTextSearch isSearchPressed placeholder="Buka pencarian" />
      <FormTextSearchLoan placeholder="Cari pinjaman" />
    </Group>
  );
}
