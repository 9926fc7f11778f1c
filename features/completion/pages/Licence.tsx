/*
 * Collects the supporting licence details: the NIB, how long it is valid and its document.
 * `ValidUntil` offers a date or a lifetime validity and keeps just the open state of its date
 * dialog locally. The choice itself goes into the wizard's form as `selDate` and `isNIBLifetime`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { RadioButton } from '../../../components/choices/RadioButton';
import { FormDatePicker } from '../../../components/dates/FormDatePicker';
import { ModalDateSubmit } from '../../../components/dates/ModalDateSubmit';
import { today } from '../../../components/dates/days';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import type { Wizard } from '../wizard/useCompletionForm';
import type { useFileChoice } from '../wizard/useFileChoice';
import { Photo } from './Photo';
import { usePageStyles } from './pageStyles';

type LicenceProps = { wizard: Wizard; photos: ReturnType<typeof useFileChoice> };

/** The licence itself, which only some companies have. */
export function Licence({ wizard, photos }: LicenceProps) {
  const { bind } = wizard;
  const styles = usePageStyles();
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
        {...bind('nibInfo')}
        hasSymbol
        placeholder="Masukkan Nomor Induk Berusaha (NIB)"
        type="numeric"
        maxLength={13}
      />
      <ValidUntil {...wizard} />
      <Photo
        {...bind('nibImage')}
        photos={photos}
        kind="nib"
        title="Dokumen Nomor Induk Berusaha (NIB)"
      />
    </>
  );
}

function ValidUntil({ form, change, bind }: Wizard) {
  const styles = usePageStyles();
  // Closing the dialog without a pick resets this flag alone. The lifetime choice was already
  // cleared when the dialog opened, and the earlier date stays.
  const [isPicking, setPicking] = useState(false);
  const { ref, value: date } = bind('selDate');
  // This flag decides which button is active. Choosing lifetime sets the flag and does not clear
  // `selDate` here, so a reader of the form has to look at the flag before the date.
  const isLifetime = form.isNIBLifetime.value;
  // Serves both the radio button and the date field inside it, so a press on either opens the
  // dialog and gives up the lifetime validity.
  const pressDate = () => {
    setPicking(true);
    change('isNIBLifetime', false);
  };
  // The date is stored as UTC text. Midnight of 1 May at UTC+7 becomes 30 April 17:00, so a reader
  // must convert back to local time to get the picked day. An invalid `Date` would make
  // `toISOString` throw.
  const pick = (day: Date) => {
    setPicking(false);
    change('selDate', day.toISOString());
  };
  return (
    <Field ref={ref} label="Berlaku Sampai">
      <View style={styles.group}>
        <RadioButton active={!isLifetime} onPress={pressDate} isComponent>
          <View style={styles.date}>
            <FormDatePicker
              show={false}
              selDate={date}
              required
              onPress={pressDate}
              onChange={pick}
            />
          </View>
        </RadioButton>
        <RadioButton
          label="Seumur Hidup"
          active={isLifetime}
          onPress={() => change('isNIBLifetime', true)}
        />
      </View>
      <ModalDateSubmit
        visible={isPicking}
        title="Berlaku Sampai"
        value={date}
        minimumDate={today()}
        onClose={() => setPicking(false)}
        onDateChange={pick}
      />
    </Field>
  );
}
