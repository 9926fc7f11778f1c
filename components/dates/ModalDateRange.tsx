import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { Moment } from '../../foundation/dates';
import { makeStyles } from '../../foundation/theme';
import { useInsets } from '../base/useInsets';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';
import { SheetTitle } from '../sheets/SheetTitle';
import { Calendar } from './Calendar';
import { today } from './days';

type ModalDateRangeProps = {
  visible?: boolean;
  /** The range at first: today when left out, no days when empty. */
  start?: Moment;
  end?: Moment;
  /** Called by "Pilih", also with empty days. The caller hides the panel. */
  onSubmit?: (start: Moment, end: Moment) => void;
  onClose?: () => void;
  title?: string;
  /** Over another sheet: the page isn't darkened twice. */
  nested?: boolean;
  /** Clears both days when it turns true. */
  reset?: boolean;
};

/** The panel with a month calendar for a range of days. It keeps the range while it is hidden. */
export function ModalDateRange(props: ModalDateRangeProps) {
  const { visible = false, onSubmit, title = 'Pilih Rentang Waktu', nested, reset = false } = props;
  const styles = useStyles();
  const { bottom } = useInsets();
  const [start, setStart] = useState<Moment>(props.start === undefined ? today : props.start);
  const [end, setEnd] = useState<Moment>(props.end === undefined ? today : props.end);
  const [wasReset, setWasReset] = useState(false);
  if (reset !== wasReset) {
    setWasReset(reset);
    if (reset) {
      setStart(null);
      setEnd(null);
    }
  }
  const close = () => props.onClose?.();
  return (
    <Presented
      visible={visible}
      dim={nested ? 0 : 0.7}
      onBackdrop={close}
      onBack={close}
      style={styles.panel}
      label={title}
    >
      <SheetTitle hasCross title={title} onClose={close} />
      <ScrollView style={styles.body}>
        <Calendar
          startDate={start}
          endDate={end}
          onDateChange={(day, kind) => (kind === 'END_DATE' ? setEnd(day) : setStart(day))}
        />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom || 16 }]}>
        <ButtonMain title="Pilih" onPress={() => onSubmit?.(start, end)} />
      </View>
    </Presented>
  );
}

const useStyles = makeStyles((c) => ({
  panel: { paddingTop: 8, backgroundColor: c.container },
  body: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: 12 },
}));
