/*
 * Shows the text input variants in TextFields and the on/off controls in Choices. Several controls
 * deliberately read the same state, so changing one updates its siblings and the variants can be
 * compared on equal data. Fields without a value prop are left to handle their own text.
 */
import { useState } from 'react';
import { Checkbox, RadioBox, RadioButton, RadioMenu, ToggleMain } from '../../../components/basic';
import { FormMain } from '../../../components/form';
import { IconSearch } from '../../../foundation/icons';
import { Group } from '../Group';

/**
 * Long enough to put labels, helpers, descriptions and placeholders under wrapping pressure; some
 * places repeat it twice.
 */
const LONG = 'Nomor Induk Berusaha atau nomor izin lain yang masih berlaku di Indonesia';

export function TextFields() {
  const [text, setText] = useState('Toko Sari');
  // Backs both currency fields, so an edit under "Harga" also appears under "Modal", which differs
  // in its empty prefix and its "Rp" unit. The type admits null beside numbers.
  const [amount, setAmount] = useState<number | null>(1500000);
  const [percent, setPercent] = useState<number | null>(11);
  // Kept as a string because a number would lose the leading zero of 081234567890. The phone and
  // card number fields both show and edit it.
  const [digits, setDigits] = useState('081234567890');
  return (
    <Group title="FormMain">
      <FormMain hasSymbol required label="Nama toko" value={text} onChangeText={setText} />
      <FormMain
        hasSymbol
        label={LONG}
        description={`${LONG}. ${LONG}.`}
        placeholder={LONG}
        helper={`${LONG} wajib diisi`}
      />
      <FormMain secureTextEntry label="Kata sandi" type="password" placeholder="Kata sandi" />
      <FormMain
        label="Nomor handphone"
        input="phone"
        types="phone"
        value={digits}
        onChangeText={setDigits}
      />
      <FormMain
        label="Nomor kartu"
        input="virtual-account"
        type="number-pad"
        placeholder="1234 5678 9012 3456"
        value={digits}
        onChangeText={setDigits}
      />
      <FormMain label="Harga" types="currency" value={amount} onChangeText={setAmount} />
      <FormMain
        label="Modal"
        types="currency"
        prefix=""
        leftUnit="Rp"
        value={amount}
        onChangeText={setAmount}
        placeholder="Masukkan nominal modal"
      />
      <FormMain label="TKDN" types="percent" value={percent} onChangeText={setPercent} />
      <FormMain hasUnit changeUnit label="Stok" units="Kilogram" placeholder="Stok Produk" />
      <FormMain label="Luas tanah" rightUnit="Meter persegi" placeholder="Luas" />
      <FormMain label="Berat" rightIcon={<IconSearch />} customValidationStock hasLabelAction />
      <FormMain textarea label="Alamat" placeholder="Tulis alamat" />
      <FormMain disabled={false} label="Email" value="sari@contoh.id" />
    </Group>
  );
}

export function Choices() {
  // The one switch behind the interactive controls below. Some show isOn and others !isOn, so at
  // the start "Ya" is active and the error RadioButton under it is not; one press swaps them.
  const [isOn, setOn] = useState(true);
  // Flips the current value and ignores whatever argument a control passes. The inverted controls
  // use it because storing their own reported value through setOn would record the opposite of
  // what they show.
  const change = () => setOn(!isOn);
  return (
    <>
      <Group title="RadioButton, RadioMenu, RadioBox">
        <RadioButton active={isOn} label="Ya" onPress={change} />
        <RadioButton isError active={!isOn} label={LONG} labelDesc={LONG} onPress={change} />
        <RadioButton disabled label="Tidak bisa dipilih" />
        <RadioButton notPOS labelWithIconCalendar labelWithIcon label="Pilih tanggal" />
        <RadioMenu value={isOn} label="Kurir Pribadi" onChange={setOn} />
        <RadioMenu value={!isOn} label={LONG} onChange={change} />
        <RadioBox selected={isOn} label="PKP" desc={LONG} onPress={change} />
        <RadioBox disabled size="sm" selected={false} label={LONG} onPress={change} />
      </Group>
      <Group title="Checkbox">
        <Checkbox value={isOn} label={`${LONG} ${LONG}`} onChangeValue={setOn} />
        <Checkbox isTNC error value={!isOn} onChangeValue={change} />
        <Checkbox disabled />
        <Checkbox disabled value label="Tercentang, tetap" />
      </Group>
      <Group title="ToggleMain">
        <ToggleMain active={isOn} label="Buka toko" onToggleChange={setOn} />
        <ToggleMain active disabled />
        <ToggleMain isLoading />
      </Group>
    </>
  );
}
