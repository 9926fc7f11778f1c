import { Text } from 'react-native';
import { useStateFrom } from '../../components/base/useStateFrom';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { Page } from '../../components/page/Page';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { useChange } from '../../core/state/useChange';
import { initialForm } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { makeStyles } from '../../foundation/theme';
import { createNps, findSurvey } from '../products/actions';
import { HeaderFeedback } from './parts/HeaderFeedback';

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
  const isTaken = useAppSelector((state) => state.productReducer.modalNpsSuccess === true);
  const [rate, setRate] = useStateFrom(route.params?.rate);
  const { form, bind, validate } = useForm(FIELDS);
  const { isBusy, change } = useChange();

  async function submit() {
    if (!validate()) return;
    const answers = { rating: rate, reason: form.reason.value, suggestion: form.feedback.value };
    const outcome = await change({
      about: 'survey',
      name: 'Survei',
      done: 'terkirim',
      where: 'Periksa "Daftar Produk"',
      send: () => dispatch(createNps(answers)),
      lookUp: () => dispatch(findSurvey()),
    });
    tellFailure(outcome);
  }

  const leave = () => nav.replace('productList');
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

const useStyles = makeStyles((_, text) => ({
  page: { gap: 20 },
  question: { ...text.regular14, lineHeight: 21 },
}));
