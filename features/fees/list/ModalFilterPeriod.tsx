/*
 * Lets the seller draft a month and a year and hands them over together. The draft lives in
 * `useForm`, starts from the applied period and reaches the caller only with "Terapkan". "Batal"
 * leaves it behind, and the reset button submits the empty period whatever the draft holds.
 */
import { View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { IconReset } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import { InputMonthYear } from './InputMonthYear';
import { ANY_PERIOD, type Period } from './period';

type ModalFilterPeriodProps = {
  visible: boolean;
  value: Period;
  onClose: () => void;
  /**
   * Gets the empty period from the reset button as well, so clearing needs no handler of its own.
   * The sheet does not call `onClose` after it; closing is up to the caller.
   */
  onSubmitPress: (period: Period) => void;
};

/**
 * The label doubles as placeholder, so an empty field is read out as "Pilih Periode, Pilih
 * Periode".
 */
const fieldOf = (label: string, value: string) => ({
  ...initialForm,
  label,
  placeholder: label,
  value,
});

/** One month of one year, or any. Each opening starts from what is applied: put `WhileOpen` around. */
export function ModalFilterPeriod(props: ModalFilterPeriodProps) {
  const { visible, value, onClose, onSubmitPress } = props;
  const styles = useStyles();
  // An empty year or month keeps "Terapkan" disabled, so a half period such as Februari without a
  // year cannot be submitted.
  const { form, bind, change } = useForm({
    period: fieldOf('Pilih Periode', value.period),
    year: fieldOf('Pilih Tahun', value.year),
  });
  return (
    <Sheet
      visible={visible}
      title="Periode"
      onClose={onClose}
      footer={
        <>
          <ButtonIcon
            icon={<IconReset width={20} height={20} />}
            look="framed"
            style={styles.reset}
            onPress={() => onSubmitPress(ANY_PERIOD)}
            label="Hapus filter"
          />
          <ButtonMain inverse title="Batal" onPress={onClose} />
          <ButtonMain
            title="Terapkan"
            disabled={isSubmitDisabled(form)}
            onPress={() => onSubmitPress({ period: form.period.value, year: form.year.value })}
          />
        </>
      }
    >
      <View style={styles.fields}>
        <InputMonthYear {...bind('period')} onDateChange={(month) => change('period', month)} />
        <InputMonthYear
          {...bind('year')}
          type="year"
          onDateChange={(year) => change('year', year)}
        />
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((c) => ({
  fields: { gap: 16, paddingVertical: 8 },
  reset: { borderColor: c.secondary },
}));
