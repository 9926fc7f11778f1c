/*
 * Draws the sheet in which a seller edits the pick-up address, its area and its postal code. The
 * hook holds the values, the checks and the sending; the parent owns whether the sheet is open,
 * and only the dropdown's open state lives here. A chosen area goes through chooseArea instead of
 * the bound handler, because the postal code has to be cleared with it. The dropdown takes its
 * codes from the area that the form holds, so it has none to offer while no area is chosen.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { FormDropdown } from '../../../components/choices/FormDropdown';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { LookupField } from '../../../components/fields/LookupField';
import { Sheet } from '../../../components/sheets/Sheet';
import { useNav } from '../../../core/navigation/navigation';
import { IconWarning } from '../../../foundation/icons';
import { makeStyles, normalize } from '../../../foundation/theme';
import { toZipcode } from '../../company/selectors';
import { areaLookup } from '../../completion/actions';
import { useUpdateAddress } from './useUpdateAddress';

type UpdateAddressProps = { open: boolean; setOpen: (open: boolean) => void };

const AREA = 'Kecamatan, Kota, & Provinsi';

/** Changes the address at which couriers fetch the store's parcels. */
export function UpdateAddress({ open, setOpen }: UpdateAddressProps) {
  const styles = useStyles();
  // The hook calls this as well once a save has ended. A save keeps the function of the render in
  // which it was pressed, where `open` was true, so a late end asks for false and can't open the
  // sheet again.
  const close = () => setOpen(!open);
  const { form, bind, chooseArea, isSaving, save } = useUpdateAddress(close);
  const [isZipOpen, setZipOpen] = useState(false);
  // Taken apart because two components share this binding: the ref goes to the surrounding field,
  // which shows label and error, and the setter to the dropdown, which knows it by another name.
  const { ref: zipcodeRef, onChange: setZipcode } = bind('zipcode');
  return (
    <Sheet
      visible={open}
      title="Ubah Alamat Penjemputan"
      onClose={close}
      height={normalize(500, 'height')}
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={close} />
          <ButtonMain title="Simpan" isLoad={isSaving} onPress={() => void save()} />
        </>
      }
    >
      <View style={styles.fields}>
        <NoticeBox icon={<IconWarning width={20} height={20} />} style={styles.warning}>
          <Text style={styles.note}>
            Jika mengubah alamat, maka berpengaruh terhadap ongkos kirim dan alamat yang ada pada
            halaman pengaturan profil akan otomatis berubah.
          </Text>
        </NoticeBox>
        <FormMain {...bind('address')} hasSymbol textarea />
        <LookupField
          {...bind('area')}
          nested
          title={AREA}
          lookup={areaLookup}
          message={form.area.error ? 'Mohon Pilih Area ' : ''}
          onChange={chooseArea}
        />
        <Field
          ref={zipcodeRef}
          label="Kode Pos"
          tags={[form.zipcode.required ? 'Wajib' : 'Optional']}
          error={form.zipcode.error ? 'Kode pos wajib diisi ' : ''}
        >
          <FormDropdown<ChooseItem>
            nested
            withoutSearch
            titleModal="Kode Pos"
            data={form.area.value?.value.zipcodes.map(toZipcode)}
            open={isZipOpen}
            setOpen={setZipOpen}
            selItem={form.zipcode.value}
            setSelItem={setZipcode}
          />
        </Field>
      </View>
    </Sheet>
  );
}

/** The sheet as a screen of its own. */
export function UpdateAddressScreen() {
  const nav = useNav();
  // Starts open, as this screen draws nothing but the sheet.
  const [isOpen, setOpen] = useState(true);
  const change = (open: boolean) => {
    // Only closing leaves the screen; a call with true just sets the state.
    setOpen(open);
    if (!open) nav.goBack();
  };
  return <UpdateAddress open={isOpen} setOpen={change} />;
}

const useStyles = makeStyles((c, text) => ({
  fields: { gap: 16 },
  warning: { gap: 8, backgroundColor: c.warning50 },
  note: { ...text.regular12, lineHeight: 18 },
}));
