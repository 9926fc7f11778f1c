/*
 * Shows a sheet that tells the seller which card fee comes off the income of an order, and lets
 * the order be accepted only once a checkbox is ticked. `type` picks the card's names and logo,
 * while `paymentInfo` supplies the numbers of the fee line. The tick is the sole state kept here;
 * accepting and closing are both left to the parent through `onSubmit` and `onClose`. While
 * `isLoading` is set, the checkbox is locked and both buttons are told of it.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ImageLogoCC, ImageLogoKKI } from '../../foundation/images';
import { setCurrency } from '../../foundation/money';
import { makeStyles, ubuntu } from '../../foundation/theme';
import type { TransactionOrder } from '../../services/types/order';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Checkbox } from '../choices/Checkbox';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Sheet } from '../sheets/Sheet';

/** Cards whose fee the seller bears: the government's own, and the others. */
export type TrxTermPayment = 'KKI' | 'CC';

type ModalTrxTermProps = {
  visible: boolean;
  type: TrxTermPayment;
  /**
   * May be missing: the sheet still opens then, and its fee line reads 0%.
   */
  paymentInfo?: TransactionOrder['payment_info'];
  isLoading?: boolean;
  onClose: () => void;
  onSubmit: () => void;
};

/**
 * Keyed by `TrxTermPayment`, so a new card type needs an entry here before `CARDS[type]` can be
 * read. `name` goes into the title, `shortName` into the sheet's label and the explanation.
 */
const CARDS = {
  KKI: { name: 'Kartu Kredit Indonesia (KKI)', shortName: 'KKI', logo: ImageLogoKKI },
  CC: { name: 'VISA/Mastercard', shortName: 'VISA/Mastercard', logo: ImageLogoCC },
};

/** Before an order paid by card is accepted, the seller agrees to bear its fee; in `WhileOpen`. */
export function ModalTrxTerm(props: ModalTrxTermProps) {
  const { visible, type, paymentInfo, isLoading, onClose, onSubmit } = props;
  const styles = useStyles();
  // Starts unticked at each mount, and nothing here resets it. Merely switching `visible` off and
  // on would keep an earlier tick, so consent is asked afresh only if the component is mounted
  // anew for each opening.
  const [isAgree, setIsAgree] = useState(false);
  const { name, shortName, logo } = CARDS[type];
  const { seller_payment_fee_percentage, seller_payment_fee_fixed } = paymentInfo ?? {};
  // Holds the second half of the fee line, with its own plus sign, or nothing when the fixed fee
  // is missing or 0. With a percentage of 2 and a fixed fee of 1000 the line reads "2% + ", then
  // 1000 as `setCurrency` writes it, then the rest of the sentence; with no fixed fee it reads "2%
  // dari total nilai transaksi".
  const fixed = seller_payment_fee_fixed ? ` + ${setCurrency(seller_payment_fee_fixed)}` : '';
  return (
    <Sheet
      visible={visible}
      label={`Biaya ${shortName}`}
      onGesture={onClose}
      footer={
        <View style={styles.footer}>
          <Checkbox
            value={isAgree}
            onChangeValue={setIsAgree}
            disabled={isLoading}
            label="Saya mengerti dan setuju dengan ketentuan ini."
          />
          <View style={styles.buttons}>
            <View style={styles.share}>
              <ButtonMainLine
                title="Kembali"
                isLoading={isLoading}
                onPress={onClose}
                styleContainer={styles.back}
                styleText={styles.backText}
              />
            </View>
            <ButtonMain
              title="Terima Pesanan"
              disabled={!isAgree}
              isLoad={isLoading}
              onPress={onSubmit}
            />
          </View>
        </View>
      }
    >
      <View style={styles.content}>
        <Illustration source={logo} width={160} height={56} />
        <MessageTexts
          title={`Pesanan ini dilakukan oleh Kementerian/Lembaga/Pemerintah Daerah/BUMN/Pembeli menggunakan ${name}`}
          titleStyle={styles.title}
          textStyle={styles.text}
        >
          {`Berdasarkan peraturan, pengenaan biaya Merchant Discount Rate (MDR) ${shortName} dibebankan kepada penjual, maka dengan menerima pesanan ini penjual setuju untuk menanggung biaya yang akan dipotong dari pendapatan akhir sebesar:`}
        </MessageTexts>
        <Text style={styles.fee}>
          {`${seller_payment_fee_percentage ?? 0}%${fixed} dari total nilai transaksi`}
        </Text>
      </View>
    </Sheet>
  );
}

/**
 * In `fee` the spreads come first, so the padding, font and alignment written after them win over
 * whatever the shared text and card styles bring.
 */
const useStyles = makeStyles((c, text, card) => ({
  content: { alignItems: 'center', gap: 12 },
  title: { fontFamily: ubuntu.bold, lineHeight: 22 },
  text: { fontFamily: ubuntu.regular },
  fee: {
    ...text.regular16,
    ...card,
    alignSelf: 'stretch',
    padding: 12,
    fontFamily: ubuntu.regular,
    textAlign: 'center',
  },
  footer: { flex: 1, gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  share: { flex: 1 },
  back: { borderColor: c.text },
  backText: { color: c.text },
}));
