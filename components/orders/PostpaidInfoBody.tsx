/*
 * Draws the explanation of paying on credit: two question cards, then a numbered path of an order
 * from acceptance to completion. The path is a plain array whose positions give the steps their
 * numbers, and the step whose number equals `DIFFERENT` is highlighted. Nothing is fetched or kept
 * here, and the component takes no props, so any sheet or screen can hold it. The cards and steps
 * are small components that call the same `useStyles` themselves.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconHelp, IconUser } from '../../foundation/icons';
import { makeStyles, openSans, tag, useColors } from '../../foundation/theme';

/**
 * `text` is a node rather than a string so that a step can hold bold words in the middle of its
 * sentence.
 */
type Step = { title: string; text: ReactNode };

/** What buying on credit is, and where an order goes another way then. */
export function PostpaidInfoBody() {
  const { information } = useColors();
  const styles = useStyles();
  // Returns a nested `Text`, which flows inside the surrounding sentence and changes only the
  // font; size and colour come from the outer `Text`.
  const bold = (text: string) => <Text style={styles.bold}>{text}</Text>;
  // The order matters: the billing step is at index 3, gets number 4 and so matches `DIFFERENT`.
  // Putting a step before it, or moving it, means changing that constant too, or the highlight
  // lands on another step. Titles also serve as React keys, so they have to stay distinct. The
  // array is built during render because `bold` needs the current styles.
  const steps: Step[] = [
    { title: 'Pesanan Diterima', text: 'Seller menerima pesanan dari pembeli' },
    { title: 'Diproses dan dikirim', text: 'Seller memproses pesanan dan melakukan pengiriman' },
    { title: 'Diterima pembeli', text: 'Pembeli menerima pesanan dari seller' },
    {
      title: 'Penagihan dan menunggu pembayaran',
      text: (
        <>
          Yang membedakan, pada transaksi dengan pembayaran tempo adalah{' '}
          {bold('seller perlu klik kirim tagihan')} setelah barang diterima oleh pembeli
        </>
      ),
    },
    {
      title: 'Pesanan Selesai',
      text: 'Setelah pembeli menerima tagihan dan membayarnya, dana masuk ke seller dan transaksi selesai',
    },
  ];
  return (
    <View style={styles.body}>
      <Answer
        icon={<IconHelp color={information} />}
        question="Apa itu pembayaran tempo?"
        answer={
          <>
            Fitur yang memungkinkan pembeli melakukan pembayaran suatu transaksi sesuai dengan
            durasi tempo yg dipilih. Durasi tersebut akan dimulai{' '}
            {bold('setelah produk diterima oleh pembeli')}
          </>
        }
      />
      <Answer
        icon={<IconUser color={information} />}
        question="Siapa yang bisa melakukan pembayaran tempo?"
        answer={
          <>
            Hanya {bold('buyer B2B ')}(perusahaan BUMN seperti Dravik, PLN, dll) yang dapat
            melakukan pembayaran tempo, buyer retail tidak bisa menggunakan pembayaran tempo
          </>
        }
      />
      <View style={styles.steps}>
        <Text style={styles.title}>Proses apa yang membedakan dengan pembayaran langsung?</Text>
        {steps.map((step, index) => (
          <OrderStep
            key={step.title}
            {...step}
            number={index + 1}
            isLast={index === steps.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

type AnswerProps = { icon: ReactNode; question: string; answer: ReactNode };

/**
 * `answer` is placed inside a `Text`, so it should be made of strings and nested `Text`, as both
 * uses here do.
 */
function Answer({ icon, question, answer }: AnswerProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {icon}
      <View style={styles.texts}>
        <Text style={styles.title}>{question}</Text>
        <Text style={styles.text}>{answer}</Text>
      </View>
    </View>
  );
}

/** The fourth is where credit differs. */
const DIFFERENT = 4;

/**
 * Draws one step as a row: the number with a line under it on the left, the tags and texts on the
 * right. The last step has no line, as nothing follows it.
 */
function OrderStep({ title, text, number, isLast }: Step & { number: number; isLast: boolean }) {
  const styles = useStyles();
  // Drives two changes at once, the filled number and the framed text box. For the five steps here
  // it is true for number 4 and false for 1, 2, 3 and 5.
  const isDifferent = number === DIFFERENT;
  return (
    <View style={styles.step}>
      <View style={styles.pointer}>
        <Text style={[styles.number, isDifferent && styles.filled]}>{number}</Text>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.texts, styles.stepTexts, isDifferent && styles.different]}>
        <View style={styles.tags}>
          <Text style={[styles.tag, styles.direct]}>Langsung</Text>
          <Text style={[styles.tag, styles.tempo]}>Tempo</Text>
        </View>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * Some values depend on each other. The number is a circle because its `lineHeight` of 22 plus two
 * borders of 1 equals its `width` of 24, and the radius is half of that. The connecting line can
 * grow with `flex: 1` because a row stretches its children by default, so the pointer column is as
 * tall as the text beside it. `secondaryInformation` may be absent from the colours, in which case
 * `containerInfo` fills the cards.
 */
const useStyles = makeStyles((c, text) => ({
  body: { gap: 12 },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.secondaryInformation ?? c.containerInfo,
  },
  texts: { flex: 1, gap: 4 },
  title: { ...text.bold14, lineHeight: 21 },
  text: { ...text.regular12, lineHeight: 18 },
  bold: { fontFamily: openSans.bold },
  steps: {
    gap: 4,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.container,
    elevation: c.elevationLow,
    boxShadow: '0 1px 4px #00000033',
  },
  step: { flexDirection: 'row', gap: 12 },
  pointer: { alignItems: 'center', gap: 4, paddingTop: 8 },
  number: {
    ...text.bold12,
    width: 24,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: c.secondary,
    lineHeight: 22,
    textAlign: 'center',
    color: c.secondary,
  },
  filled: { color: c.container, backgroundColor: c.secondary },
  line: { flex: 1, width: 1, backgroundColor: c.border },
  stepTexts: { paddingVertical: 8 },
  different: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.containerBlackout,
    backgroundColor: c.containerInactive,
  },
  tags: { flexDirection: 'row', gap: 4 },
  tag: { ...text.semiBold10, ...tag },
  direct: { color: c.success, backgroundColor: c.successAccent },
  tempo: { color: c.danger, backgroundColor: c.errorAccent },
}));
