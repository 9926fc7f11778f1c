/*
 * Shows radio buttons, checkboxes and toggles, nearly all driven by one boolean. Some display the
 * value and others its opposite, so one press anywhere moves them together and shows both looks at
 * once. Disabled and loading samples have fixed values and stay as they are.
 */
import { useState } from 'react';
import { Checkbox, RadioBox, RadioButton, RadioMenu, ToggleMain } from '../../../components/basic';
import { Group } from '../Group';

const LONG = 'Perseroan Terbatas yang didirikan oleh satu orang atau lebih';

export function Choices() {
  const [isOn, setOn] = useState(true);
  // Flips the state and ignores any argument. The inputs that display !isOn use it because the
  // value they report would be about the opposite, whereas those showing isOn itself can pass
  // setOn directly.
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
