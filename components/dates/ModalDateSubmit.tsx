import { useState } from 'react';
import { View } from 'react-native';
import { toDate, type Moment } from '../../foundation/dates';
import { makeStyles } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';
import { SheetTitle } from '../sheets/SheetTitle';
import { DateWheel } from './Wheel';
import { today } from './days';
import { wheelDay } from './wheelColumns';

type ModalDateSubmitProps = {
  visible?: boolean;
  title?: string;
  /** Where the wheel starts. */
  value?: Moment;
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  onClose?: () => void;
  /** Called with the confirmed date only. */
  onDateChange?: (date: Date) => void;
};

/** The panel whose date is confirmed by "Pilih Tanggal". */
export function ModalDateSubmit({ visible = false, ...props }: ModalDateSubmitProps) {
  const styles = useStyles();
  const title = props.title || 'Pilih Tanggal';
  const close = () => props.onClose?.();
  return (
    <Presented
      visible={visible}
      onBackdrop={close}
      onBack={close}
      style={styles.panel}
      label={title}
    >
      <Body {...props} title={title} />
    </Presented>
  );
}

/** Built at each opening, so that it starts from the value. */
function Body({ title, value, onClose, onDateChange, ...props }: ModalDateSubmitProps) {
  const styles = useStyles();
  const { bottom } = useInsets();
  const limits = { minimum: props.minimumDate, maximum: props.maximumDate };
  const [picked, setPicked] = useState(() => toDate(value));
  const [given, setGiven] = useState(value);
  if (toDate(value)?.getTime() !== toDate(given)?.getTime()) {
    setGiven(value);
    setPicked(toDate(value));
  }
  return (
    <>
      <SheetTitle hasCross title={title} onClose={onClose} />
      <DateWheel {...limits} date={picked ?? today()} onDateChange={setPicked} />
      <View style={[styles.footer, { paddingBottom: bottom || 16 }]}>
        <ButtonMain
          title="Pilih Tanggal"
          disabled={!picked}
          onPress={() => picked && onDateChange?.(wheelDay(picked, limits))}
        />
      </View>
    </>
  );
}

const useStyles = makeStyles((c) => ({
  panel: { paddingTop: 8, backgroundColor: c.container },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: 16 },
}));
