/*
 * Collects a score, its reason and a suggestion, and sends them when the form is valid. The score
 * comes with the route and can be changed in the card, which opens a sheet for it. A failure is
 * told from the outcome of sending, whereas the success dialog follows a flag in the store.
 * Closing that dialog leads back to the product list.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useStateFrom } from '../../components/base/useStateFrom';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonText } from '../../components/buttons/ButtonText';
import { ModalNPS } from '../../components/dialogs/ModalNPS';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { Page } from '../../components/page/Page';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { useChange } from '../../core/state/useChange';
import { initialForm } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { makeStyles, row } from '../../foundation/theme';
import { wait } from '../../foundation/wait';
import { createNps, findSurvey } from '../products/actions';

/**
 * The keys `reason` and `feedback` are the names by which `bind` and `form` reach the fields, so
 * they must be renamed together.
 */
const FIELDS = {
  reason: {
    ...initialForm,
    label: 'Apa alasan Anda memberikan nilai tersebut?',
    field: 'Alasan',
    placeholder: 'Tulis alasan Anda di sini',
  },
  feedback: {
    ...initialForm,
    label: 'Apa yang harus kami tingkatkan?',
    field: 'Saran',
    placeholder: 'Mohon ceritakan saran Anda di sini',
  },
};

/** The survey that the product list asks for: a score, its reason and what could be better. */
export function Feedback({ route }: ScreenProps<'feedback'>) {
  const styles = useStyles();
  const nav = useNav();
  const dispatch = useAppDispatch();
  // Compared with `true`, so a flag that is not set yet keeps the dialog closed.
  const isTaken = useAppSelector((state) => state.productReducer.modalNpsSuccess === true);
  // The seller can change the score here without the route's parameter changing.
  const [rate, setRate] = useStateFrom(route.params?.rate);
  const { form, bind, validate } = useForm(FIELDS);
  const { isBusy, change } = useChange();

  async function submit() {
    // With an invalid form nothing is sent.
    if (!validate()) return;
    // The field called `feedback` is sent as `suggestion`, and the score as `rating`.
    const answers = { rating: rate, reason: form.reason.value, suggestion: form.feedback.value };
    const outcome = await change({
      about: 'survey',
      name: 'Survei',
      done: 'terkirim',
      where: 'Periksa "Daftar Produk"',
      entered: answers,
      // Both functions are handed to `change` instead of being run here: this one sends the
      // answers, `isDone` looks the survey up to learn whether they arrived.
      sendOnce: () => dispatch(createNps(answers)),
      isDone: () => dispatch(findSurvey()),
    });
    // Success has no branch here, since the dialog opens through `isTaken`.
    tellFailure(outcome);
  }

  // Used for the button of the dialog and for closing it, so either way the seller leaves the
  // finished form. "Batal" goes back just one screen instead.
  const leave = () => nav.popTo('productList');
  return (
    <Page
      title="Saran & kritik Vorna UMKM"
      white
      contentStyle={styles.page}
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={nav.goBack} />
          <ButtonMain title="Selesai" isLoad={isBusy} onPress={() => void submit()} />
        </>
      }
    >
      <Text style={styles.question}>
        Berdasarkan pengalaman Anda menggunakan Vorna UMKM, seberapa besar Anda menyarankan ini
        kepada orang terdekat?
      </Text>
      <HeaderFeedback rate={rate} onRateChange={setRate} />
      <FormMain {...bind('reason')} textarea />
      <FormMain {...bind('feedback')} textarea />
      <ModalSuccess
        opened={isTaken}
        setOpened={leave}
        title="Berhasil"
        desc="Terimakasih sudah mengisi survey"
        btnText="OK"
        onPress={leave}
      />
    </Page>
  );
}

/**
 * Without a score the card shows 0/10 and the sheet starts from 0.
 */
type HeaderFeedbackProps = { rate?: number; onRateChange: (score: number) => void };

/** The score, and the way to another one. */
function HeaderFeedback({ rate = 0, onRateChange }: HeaderFeedbackProps) {
  const styles = useStyles();
  const [isChoosing, setChoosing] = useState(false);
  // Closes the sheet first and reports the score 350 ms later. Until then card and sheet keep the
  // old value: going from 7 to 9, both show 7 while the sheet slides away. Closing it without
  // submitting reports nothing.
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

/**
 * `text` serves the small grey words of the card, among them the "/10", which is nested in the
 * large score and overrides its size.
 */
const useStyles = makeStyles((c, text, card) => ({
  page: { gap: 20 },
  question: { ...text.regular14, lineHeight: 21 },
  card: { ...card, gap: 4, padding: 16 },
  row: { ...row, justifyContent: 'space-between' },
  title: text.bold14,
  score: text.bold32,
  text: { ...text.regular12, color: c.textAshen },
}));
