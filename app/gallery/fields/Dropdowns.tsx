/*
 * Shows the dropdown and select components filled with generated sample cities. A single open
 * string decides which FormDropdown is expanded, while the chosen items live in separate states.
 * OPTIONS feeds the dropdowns, and RECORDS carries the same entries in the id and name shape that
 * InputSelectMain is given.
 */
import { useState } from 'react';
import {
  FormDropdown,
  FormDropdownCustom,
  InputSelectMain,
  InputSelectStatus,
  ListSelectStatus,
} from '../../../components/form';
import { Group } from '../Group';

const NAMES = ['Jakarta Barat', 'Bandung', 'Kabupaten Kepulauan Siau Tagulandang Biaro', 'Medan'];
/**
 * The remainder cycles through the four names, so index 4 gives value "5" and label "Jakarta Barat
 * 5". Indexes divisible by 5 get a desc, which makes 8 of the 40.
 */
const OPTIONS = Array.from({ length: 40 }, (_, index) => ({
  value: String(index + 1),
  label: `${NAMES[index % NAMES.length]} ${index + 1}`,
  desc: index % 5 === 0 ? 'Dipotong 2,0%' : undefined,
}));
const RECORDS = OPTIONS.map(({ value, label }) => ({ id: value, name: label }));

type Option = (typeof OPTIONS)[number];

export function Dropdowns() {
  const [open, setOpen] = useState('');
  const [single, setSingle] = useState<Option>();
  const [several, setSeveral] = useState<Option[]>(OPTIONS.slice(0, 3));
  const [record, setRecord] = useState<(typeof RECORDS)[number]>();
  // Curried by field name: toggle('several')(true) stores 'several', which turns the other open
  // comparisons false, so at most one list is open. Passing false stores '' whichever field
  // reported it.
  const toggle = (name: string) => (isOpen: boolean) => setOpen(isOpen ? name : '');
  // Matches by value, not by object identity. With 1, 2 and 3 chosen, picking 2 leaves 1 and 3,
  // and picking 2 again appends it at the end.
  const choose = (item: Option) =>
    setSeveral((chosen) =>
      chosen.some(({ value }) => value === item.value)
        ? chosen.filter(({ value }) => value !== item.value)
        : [...chosen, item],
    );
  return (
    <>
      <Group title="FormDropdown, FormDropdownCustom">
        <FormDropdown
          type="static"
          titleModal="Kota"
          placeholderSearch="Cari kota"
          data={OPTIONS}
          selItem={single}
          setSelItem={setSingle}
          open={open === 'single'}
          setOpen={toggle('single')}
        />
        <FormDropdown
          multiple
          greyBackground
          titleModal="Beberapa kota"
          data={OPTIONS}
          selItem={several}
          setSelItem={choose}
          open={open === 'several'}
          setOpen={toggle('several')}
        />
        <FormDropdown
          withoutSearch
          rightIcon
          customFieldName="Tanpa pilihan"
          titleModal="Kosong"
          data={[]}
          open={open === 'empty'}
          setOpen={toggle('empty')}
        />
        <FormDropdownCustom disabled selItem="Tidak bisa diubah" data={OPTIONS} />
      </Group>
      <Group title="InputSelectMain, InputSelectStatus, ListSelectStatus">
        <InputSelectMain
          required
          hasSymbol
          label="Kode KBLI"
          placeholder="Pilih kode KBLI"
          data={RECORDS}
          value={record}
          onSelectChange={setRecord}
        />
        <InputSelectMain
          disabled
          label="Kurir"
          message="Kurir wajib diisi"
          value={{ id: 1, name: 'Kurir Pribadi', description: 'Harga Sudah Sesuai' }}
        />
        <InputSelectStatus label="Status" placeholder="Pilih status" />
        <ListSelectStatus active title="Pesanan Baru" />
        <ListSelectStatus title="Selesai" />
      </Group>
    </>
  );
}
