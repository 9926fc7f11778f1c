/*
 * Shows the current score out of 10 and opens a sheet to pick another. The score itself belongs to
 * the parent: a submitted choice closes the sheet, waits, and goes up through onRateChange, to
 * come back as a new rate.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { ModalNPS } from '../../../components/dialogs/ModalNPS';
import { makeStyles, row } from '../../../foundation/theme';
import { wait } from '../../../foundation/wait';

/**
 * A missing rate is shown as 0, so the two look alike here; a parent that must tell them apart has
 * to keep that itself.
 */
type HeaderFeedbackProps = { rate?: number; onRateChange: (score: number) => void };

/** The score, and the way to another one. */
export function HeaderFeedback({ rate = 0, onRateChange }: HeaderFeedbackProps) {
  const styles = useStyles();
  const [isChoosing, setChoosing] = useState(false);
  // Closing the sheet by its own onClose skips this path, so the score stays as it was.
  const choose = async (score: number) => {
    setChoosing(false);
    // The sheet is leaving, and would show another score.
    await wait(350);
    onRateChange(score);
  };
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>Nilai kamu</Text>
        <ButtonText title="Ubah Nilai" onPress={() => setChoosing(true)} />
      </View>
      <Text style={styles.score}>
        {rate}
        <Text style={styles.text}>/10</Text>
      </Text>
      <Text style={styles.text}>Kamu akan menyarankan Vorna UMKM untuk orang terdekat</Text>
      <ModalNPS
        visible={isChoosing}
        value={rate}
        onClose={() => setChoosing(false)}
        onSubmit={(score) => void choose(score)}
      />
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 4, padding: 16 },
  row: { ...row, justifyContent: 'space-between' },
  title: text.bold14,
  score: text.bold32,
  text: { ...text.regular12, color: c.textAshen },
}));
