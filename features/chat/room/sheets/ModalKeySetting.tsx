/*
 * Lets the seller choose a span of days by a preset or by two calendars, and hands it on for
 * download. The span lives in `useTranscriptRange`: the presets, both date fields and their errors
 * read it and change it there. Download can be pressed only while the hook gives a `whole` range,
 * which is missing when a day is unset or the days are reversed. The sheet itself fetches nothing.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { RadioButton } from '../../../../components/choices/RadioButton';
import { Sheet } from '../../../../components/sheets/Sheet';
import { formatDate } from '../../../../foundation/dates';
import { makeStyles } from '../../../../foundation/theme';
import { InputTextCalendar } from './InputTextCalendar';
import { daysFrom, PRESETS, useTranscriptRange } from './useTranscriptRange';

type ModalKeySettingProps = {
  visible: boolean;
  onBackdropPress: () => void;
  onCancelPress: () => void;
  /**
   * Gets whole days in the device's time zone: `start` at 00:00:00.000 and `end` at 23:59:59.999
   * of the chosen days.
   */
  onDownlaodPress: (start: Date, end: Date) => void;
};

/** From when to when the seller wants a chat as a file. */
export function ModalKeySetting(props: ModalKeySettingProps) {
  const { visible, onBackdropPress, onCancelPress, onDownlaodPress } = props;
  const styles = useStyles();
  const range = useTranscriptRange();
  const { start, end, whole } = range;
  // Kept from the first render, so the calendar limits don't get a new Date with each render.
  const [today] = useState(() => new Date());
  // The end may be picked up to 31 days to either side of the start: a start on 14 December allows
  // 13 November to 14 January. An end before the start can thus be picked; the hook then reports
  // it and withholds `whole`. Without a start, the limits lie around today.
  const middle = start ?? today;
  return (
    <Sheet
      visible={visible}
      title="Download Transkrip"
      onGesture={onBackdropPress}
      footer={
        <>
          <ButtonMain inverse title="Kembali" onPress={onCancelPress} />
          <ButtonMain
            title="Download"
            disabled={!whole}
            onPress={() => whole && onDownlaodPress(whole.start, whole.end)}
          />
        </>
      }
    >
      <View style={styles.content}>
        <Text style={styles.text}>Pilih rentang hari dengan maksimal 31 hari</Text>
        <Text style={styles.label}>Rentang Waktu</Text>
        <View style={styles.presets}>
          {PRESETS.map(({ id, title }) => (
            <RadioButton
              key={id}
              label={title}
              active={range.preset === id}
              onPress={() => range.choosePreset(id)}
              customStyles={styles.preset}
            />
          ))}
        </View>
        <InputTextCalendar
          label="Tanggal Mulai"
          status="Mulai"
          placeholder="Pilih Tanggal Mulai"
          value={formatDate(start, 'YYYY-MM-DD')}
          error={range.startError}
          maxDate={today}
          onSelectCalendar={range.setStart}
          pickDate={() => start && range.clearPreset()}
        />
        <InputTextCalendar
          label="Tanggal Akhir"
          status="Akhir"
          placeholder="Pilih Tanggal Akhir"
          value={formatDate(end, 'YYYY-MM-DD')}
          error={range.endError}
          minDate={daysFrom(middle, -31)}
          maxDate={daysFrom(middle, 31)}
          onSelectCalendar={range.setEnd}
          pickDate={() => end && range.clearPreset()}
        />
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  content: { gap: 12 },
  text: text.regular14,
  label: text.bold14,
  // Its press areas are higher than what they show.
  presets: { flexDirection: 'row', gap: 16, marginVertical: -8 },
  preset: { paddingHorizontal: 0, borderWidth: 0 },
}));
