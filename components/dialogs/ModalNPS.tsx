import { ScrollView, Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';
import { useInsets } from '../base/useInsets';
import { useStateFrom } from '../base/useStateFrom';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';
import { MessageTexts } from './MessageTexts';

type ScoreProps = {
  /** The score to start from. */
  value?: number;
  /** Called by a tap beside the panel, the back key and "Nanti Dulu". */
  onClose?: () => void;
  onSubmit?: (score: number) => void;
};

const SCORES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const TITLE = 'Saran dan Kritik untuk Vorna UMKM';

/** Asks how strongly the seller would recommend the app. The caller hides it. */
export function ModalNPS({ visible = false, ...props }: ScoreProps & { visible?: boolean }) {
  const styles = useStyles();
  return (
    <Presented
      visible={visible}
      onBackdrop={props.onClose}
      onBack={props.onClose}
      style={styles.panel}
      label={TITLE}
    >
      <Score {...props} />
    </Presented>
  );
}

function Score({ value = 0, onClose, onSubmit }: ScoreProps) {
  const styles = useStyles();
  const { bottom } = useInsets();
  const [score, setScore] = useStateFrom(value);
  return (
    <>
      <ScrollView style={styles.body}>
        <View style={styles.head}>
          <MessageTexts title={TITLE}>
            Berdasarkan pengalaman Anda menggunakan Vorna UMKM, seberapa besar Anda menyarankan ini
            kepada orang terdekat?
          </MessageTexts>
        </View>
        <View style={styles.band}>
          <Text style={styles.hint}>Angka kecil untuk tidak menyarankan</Text>
          <View style={styles.tiles} role="radiogroup">
            {SCORES.map((number) => (
              <Press
                key={number}
                role="radio"
                aria-checked={number === score}
                aria-label={String(number)}
                hitSlop={0}
                style={[styles.tile, number === score && styles.chosen]}
                onPress={() => setScore(number)}
              >
                <Text style={[styles.number, number === score && styles.chosenNumber]}>
                  {number}
                </Text>
              </Press>
            ))}
          </View>
          <Text style={styles.hint}>Angka besar untuk sangat menyarankan</Text>
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: bottom + 16 }]}>
        <ButtonMain inverse title="Nanti Dulu" onPress={onClose} />
        <ButtonMain title="Lanjut" onPress={() => onSubmit?.(score)} />
      </View>
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  panel: { backgroundColor: c.container },
  body: { flexGrow: 0, flexShrink: 1 },
  head: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  band: { gap: 12, paddingHorizontal: 12, paddingVertical: 16, backgroundColor: c.card },
  hint: { ...text.regular12, textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: 4 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: c.border,
    backgroundColor: c.container,
  },
  chosen: { borderColor: c.secondary, backgroundColor: c.secondary },
  number: { ...text.semiBold14, color: c.secondary },
  chosenNumber: { color: c.container },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 16 },
}));
