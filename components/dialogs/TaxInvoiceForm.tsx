import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconUpload, IconPdf } from '../../foundation/icons/common';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';
import { InputDate } from '../dates/InputDate';
import { FormMain } from '../fields/FormMain';
import { RemoveMark } from '../upload/RemoveMark';

export type TaxInvoiceFormProps = {
  /** The picked PDF; whatever is present counts as one. */
  pickDocPajak?: unknown;
  PDFName?: string;
  onChangeFile?: () => void;
  resetFile?: () => void;
  startDate?: Date | null;
  setStartDate?: (date: Date) => void;
  number: string;
  onNumberChange: (number: string) => void;
};

const DAYS_BACK = 90;

/** Taken anew at each opening of the dialog. */
function allowedDates() {
  const latest = new Date();
  const earliest = new Date(latest);
  earliest.setDate(latest.getDate() - DAYS_BACK);
  return { earliest, latest };
}

/** The PDF, date and number of a tax invoice. */
export function TaxInvoiceForm(props: TaxInvoiceFormProps) {
  const { pickDocPajak, onChangeFile, number, onNumberChange } = props;
  const styles = useStyles();
  const [{ earliest, latest }] = useState(allowedDates);
  return (
    <View style={styles.form}>
      <View style={styles.file}>
        <Press style={styles.pick} onPress={onChangeFile}>
          {pickDocPajak ? (
            <IconPdf width={30} height={30} />
          ) : (
            <IconUpload width={30} height={30} />
          )}
          <View style={styles.texts}>
            <Text style={styles.name}>{pickDocPajak ? props.PDFName : 'Pilih Dokumen'}</Text>
            {pickDocPajak ? (
              <Text style={styles.see}>Lihat File</Text>
            ) : (
              <Text style={styles.hint}>Maks ukuran file 10MB (hanya PDF)</Text>
            )}
          </View>
        </Press>
        {Boolean(pickDocPajak) && <RemoveMark label="Hapus file" onPress={props.resetFile} />}
      </View>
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

const useStyles = makeStyles((c, text) => ({
  form: { gap: 8, marginTop: 16 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderStyle: 'dashed',
    borderColor: c.borderDark,
  },
  pick: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  name: text.bold14,
  see: { ...text.bold14, color: c.secondary },
  hint: { ...text.regular12, color: c.textInactive },
  label: { ...text.bold14, marginTop: 8 },
}));
