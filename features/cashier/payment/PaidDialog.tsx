/*
 * Tells the seller that a payment has come in and offers the way back to the list of sales. The
 * caller owns `visible`, so the dialog goes away only when the caller reacts to `onClose`. The
 * back key closes it and stays on the page, while the button closes it and leaves.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Presented } from '../../../components/presenter/Presented';
import { IconLikeShape } from '../../../foundation/icons';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';

/**
 * Serves both as the visible heading and as the label of the dialog.
 */
const TITLE = 'Pembayaran Berhasil';

type PaidDialogProps = {
  visible: boolean;
  /** Without the fee of the payment method. */
  total: number;
  /** The back key. */
  onClose: () => void;
  onLeave: () => void;
};

export function PaidDialog({ visible, total, onClose, onLeave }: PaidDialogProps) {
  const styles = useStyles();
  // Closes first, so that the caller is told to hide the dialog before it navigates away.
  const leave = () => {
    onClose();
    onLeave();
  };
  return (
    <Presented
      visible={visible}
      kind="dialog"
      motion="fade"
      onBack={onClose}
      style={styles.card}
      label={TITLE}
    >
      <IconLikeShape width={90} height={90} />
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>{`Pembayaran sebesar ${rupiah(total)} berhasil diterima.`}</Text>
      <View style={styles.row}>
        <ButtonMain title="Kembali ke Daftar Transaksi" onPress={leave} />
      </View>
    </Presented>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    alignItems: 'center',
    gap: 12,
    width: '100%',
    padding: 16,
    borderRadius: 8,
    backgroundColor: c.container,
  },
  title: { ...text.bold16, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
  row: { flexDirection: 'row', alignSelf: 'stretch' },
}));
