import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { Sheet } from '../../../../components/sheets/Sheet';
import { formatDate } from '../../../../foundation/dates';
import { IconRadio, IconRadioInactive } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import { InputTextCalendar } from './InputTextCalendar';
import { daysFrom, PRESETS, useTranscriptRange } from './useTranscriptRange';

type ModalKeySettingProps = {
  visible: boolean;
  onBackdropPress: () => void;
  onCancelPress: () => void;
  onDownlaodPress: (start: Date, end: Date) => void;
};

/** From when to when the seller wants a chat as a file. */
export function ModalKeySetting(props: ModalKeySettingProps) {
  const { visible, onBackdropPress, onCancelPress, onDownlaodPress } = props;
  const styles = useStyles();
  const range = useTranscriptRange();
  const { start, end, startError, endError } = range;
  const isComplete = start && end && !startError && !endError;
  const [today] = useState(() => new Date());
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
            disabled={!isComplete}
            onPress={() => isComplete && onDownlaodPress(start, end)}
          />
        </>
      }
    >
      <View style={styles.content}>
        <Text style={styles.text}>Pilih rentang hari dengan maksimal 31 hari</Text>
        <Text style={styles.label}>Rentang Waktu</Text>
        <View style={styles.presets}>
          {PRESETS.map(({ id, title }) => {
            const isChosen = range.preset === id;
            const Mark = isChosen ? IconRadio : IconRadioInactive;
            return (
              <Press
                key={id}
                role="radio"
                aria-checked={isChosen}
                aria-label={title}
                style={styles.preset}
                onPress={() => range.choosePreset(id)}
              >
                <Mark />
                <Text style={styles.text}>{title}</Text>
              </Press>
            );
          })}
        </View>
        <InputTextCalendar
          label="Tanggal Mulai"
          status="Mulai"
          placeholder="Pilih Tanggal Mulai"
          value={formatDate(start, 'YYYY-MM-DD')}
          error={startError}
          maxDate={today}
          onSelectCalendar={range.setStart}
          pickDate={() => start && range.clearPreset()}
        />
        <InputTextCalendar
          label="Tanggal Akhir"
          status="Akhir"
          placeholder="Pilih Tanggal Akhir"
          value={formatDate(end, 'YYYY-MM-DD')}
          error={endError}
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
  preset: { ...row, gap: 8, minHeight: 44 },
}));
