/*
 * Draws the fields of a tax invoice and passes every change to the caller, who holds the file, the
 * date and the number. The only state of its own is the range of dates offered, from 90 days ago
 * until now. It checks nothing before handing a value on.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { InputDate } from '../dates/InputDate';
import { FormMain } from '../fields/FormMain';
import { PdfBox } from '../upload/PdfBox';

export type TaxInvoiceFormProps = {
  /** The picked PDF; whatever is present counts as one. */
  pickDocPajak?: unknown;
  /**
   * Passed to the file box only while `pickDocPajak` is present.
   */
  PDFName?: string;
  onChangeFile?: () => void;
  resetFile?: () => void;
  startDate?: Date | null;
  setStartDate?: (date: Date) => void;
  number: string;
  onNumberChange: (number: string) => void;
};

const DAYS_BACK = 90;

/** Taken again at each opening of the dialog. */
function allowedDates() {
  // The second `Date` is a copy, so that `setDate` leaves `latest` alone. A day below 1 runs back
  // through the months: on 10 April, 10 - 90 = -80 gives 10 January, outside leap years.
  const latest = new Date();
  const earliest = new Date(latest);
  earliest.setDate(latest.getDate() - DAYS_BACK);
  return { earliest, latest };
}

/** The PDF, date and number of a tax invoice. */
export function TaxInvoiceForm(props: TaxInvoiceFormProps) {
  const { pickDocPajak, onChangeFile, number, onNumberChange } = props;
  const styles = useStyles();
  // React calls the function for the first render only, so the limits stay the same while the user
  // types.
  const [{ earliest, latest }] = useState(allowedDates);
  return (
    <View style={styles.form}>
      <PdfBox
        name={pickDocPajak ? (props.PDFName ?? '') : undefined}
        hint="Maks ukuran file 10MB (hanya PDF)"
        onPress={onChangeFile}
        onRemove={props.resetFile}
      />
      <Text style={styles.label}>Tanggal Faktur Pajak</Text>
      <InputDate
        type="date-submit"
        value={props.startDate}
        onDateChange={props.setStartDate}
        placeholder="Pilih tanggal faktur pajak"
        minimum={earliest}
        maximum={latest}
      />
      <Text style={styles.label}>Nomor Faktur Pajak</Text>
      <FormMain
        placeholder="Nomor Faktur Pajak"
        maxLength={16}
        minLength={16}
        value={number}
        onChangeText={onNumberChange}
      />
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  form: { gap: 8, marginTop: 16 },
  label: { ...text.bold14, marginTop: 8 },
}));
