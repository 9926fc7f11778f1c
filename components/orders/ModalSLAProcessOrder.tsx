import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { getProfile, usePutProfileFlagging, useUserFlagging } from '../../core/session/profile';
import { useAppDispatch } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { SLAProcessOrderExample } from '../../foundation/illustrations';
import { infoPreOrder } from '../../foundation/outsideLinks';
import { makeStyles, ubuntu } from '../../foundation/theme';
import { after } from '../../foundation/wait';
import { TextLink } from '../base/TextLink';
import { ButtonMain } from '../buttons/ButtonMain';
import { ListNumber } from '../list/ListNumber';
import { usePromptQueue } from '../presenter/promptQueue';
import { BottomSheet } from '../sheets/BottomSheet';

export const USER_FLAG = { SLA_PROCESS_ORDER: 'sla_process_order' } as const;

const SETTLE_MS = 500;
const TITLE = 'Proses Pesanan Maks. 6x24 Jam';

/** Tells each seller once how long an accepted order may wait. It decides itself whether to show. */
export function ModalSLAProcessOrder() {
  const styles = useStyles();
  const { visible, isLoading, action } = useModalSLAProcessOrder();
  const bold = (text: string) => <Text style={styles.bold}>{text}</Text>;
  const rules = [
    <>
      Batas waktu pesanan diproses adalah {bold('6x24 jam')} (hari kerja: Senin - Jumat){' '}
      {bold('berlaku mulai 1 Oktober 2024')}.
    </>,
    <>Pesanan diproses yang melewati batas waktu akan {bold('dibatalkan otomatis.')}</>,
    <>
      Berlaku untuk {bold('pesanan barang')} dan{' '}
      {bold('pesanan barang dan jasa dalam 1 transaksi.')}
    </>,
    <>
      Jika produk tertentu memerlukan waktu diproses lebih dari 6 hari dapat mengaktifkan pre-order
      di halaman produk.{' '}
      <TextLink style={styles.link} onPress={infoPreOrder}>
        Info selengkapnya
      </TextLink>
    </>,
  ];
  return (
    <BottomSheet
      visible={visible}
      onClose={action.close}
      label={TITLE}
      FooterComponent={
        <ButtonMain
          title="Saya Mengerti"
          isLoad={isLoading}
          onPress={() => void action.onSubmit()}
        />
      }
    >
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        {rules.map((rule, index) => (
          <ListNumber
            key={index}
            number={index + 1}
            value={<Text style={styles.text}>{rule}</Text>}
          />
        ))}
        <SLAProcessOrderExample style={styles.example} />
      </View>
    </BottomSheet>
  );
}

/** Shows the notice until the seller has acknowledged it; closed otherwise it comes back. */
export function useModalSLAProcessOrder() {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { putProfileFlagging, putProfileFlaggingSend } = usePutProfileFlagging();
  const [isDue, setDue] = useState(false);
  const isRead = checkFlag(USER_FLAG.SLA_PROCESS_ORDER);

  useEffect(() => after(SETTLE_MS, () => setDue(!isRead)), [isRead]);

  const close = () => setDue(false);
  const onSubmit = async () => {
    const outcome = await putProfileFlaggingSend({ flagging: USER_FLAG.SLA_PROCESS_ORDER });
    if (!outcome.ok) return tellFailure(outcome);
    void dispatch(getProfile());
    close();
  };
  return {
    visible: usePromptQueue(isDue),
    isLoading: putProfileFlagging.isLoading,
    action: { close, onSubmit },
  };
}

const useStyles = makeStyles((c) => ({
  content: { gap: 12 },
  title: { fontFamily: ubuntu.bold, fontSize: 16, color: c.text },
  text: { fontFamily: ubuntu.regular },
  bold: { fontFamily: ubuntu.bold },
  link: { color: c.secondary },
  example: { alignSelf: 'center' },
}));
