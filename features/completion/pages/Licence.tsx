import { useState } from 'react';
import { Text, View } from 'react-native';
import { RadioButton } from '../../../components/choices/RadioButton';
import { DayPicker } from '../../../components/dates/DayPicker';
import { FormDatePicker } from '../../../components/dates/FormDatePicker';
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

function ValidUntil({ form, change }: Wizard) {
  const styles = usePageStyles();
  const [isPicking, setPicking] = useState(false);
  const isLifetime = form.isNIBLifetime.value;
  const date = form.selDate.value || today();
  const pressDate = () => {
    setPicking(!isPicking);
    change('isNIBLifetime', false);
  };
  const pick = (day: Date) => {
    setPicking(false);
    change('selDate', day.toISOString());
  };
  return (
    <Field label="Berlaku Sampai">
      <View style={styles.group}>
        <View style={styles.card}>
          <RadioButton
            customStyles={styles.inCard}
            active={!isLifetime}
            onPress={pressDate}
            isComponent
          >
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
          {isPicking && <DayPicker value={date} onChange={pick} />}
        </View>
        <RadioButton
          label="Seumur Hidup"
          active={isLifetime}
          onPress={() => change('isNIBLifetime', true)}
        />
      </View>
    </Field>
  );
}
