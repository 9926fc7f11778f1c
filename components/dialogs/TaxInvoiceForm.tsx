import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconCloseRound, IconPdf, IconUpload } from '../../foundation/icons';
import { makeStyles, openSans } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonText } from '../buttons/ButtonText';
import { InputDate } from '../dates/InputDate';
import { FormMain } from '../fields/FormMain';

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
      <Press style={styles.file} onPress={() => onChangeFile?.()} aria-label="Pilih Dokumen">
        {pickDocPajak ? <PickedFile {...props} /> : <NoFile />}
      </Press>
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

function NoFile() {
  const styles = useStyles();
  return (
    <>
      <IconUpload width={30} height={30} />
      <View style={styles.texts}>
        <Text style={styles.name}>Pilih Dokumen</Text>
        <Text style={styles.hint}>Maks ukuran file 10MB (hanya PDF)</Text>
      </View>
    </>
  );
}

function PickedFile({ PDFName, onChangeFile, resetFile }: TaxInvoiceFormProps) {
  const styles = useStyles();
  return (
    <>
      <IconPdf width={30} height={30} />
      <View style={styles.texts}>
        <Text style={styles.name}>{PDFName}</Text>
        <ButtonText title="Lihat File" onPress={onChangeFile} />
      </View>
      <Press onPress={() => resetFile?.()} aria-label="Hapus file">
        <IconCloseRound width={20} height={20} />
      </Press>
    </>
  );
}

const useStyles = makeStyles((c) => ({
  form: { gap: 8, marginTop: 16 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    padding: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderStyle: 'dashed',
    borderColor: c.borderDark,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: openSans.bold, fontSize: 14, color: c.text },
  hint: { fontFamily: openSans.regular, fontSize: 12, color: c.textInactive },
  label: { marginTop: 8, fontFamily: openSans.bold, fontSize: 14, color: c.text },
}));
