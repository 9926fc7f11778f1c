/*
 * Confirms that an application was passed on to the buyer and the lender. It keeps no state: the
 * button reports to the caller, which then has to turn "visible" off.
 */
import { Text, View } from 'react-native';
import { ImageSuccess } from '../../foundation/illustrations';
import { makeStyles, ubuntu } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

/**
 * The handler is given to the button alone and not to the sheet, so leaving it without effect
 * would keep the sheet open.
 */
type ModalLoanSuccessProps = { visible: boolean; onCloseSuccess: () => void };

/** A loan against a purchase order is applied for. Only its button closes it. */
export function ModalLoanSuccess({ visible, onCloseSuccess }: ModalLoanSuccessProps) {
  // The sheet gets a label instead of a title because the heading is drawn in the body, below the
  // picture. Both say "Berhasil!" and should be changed together.
  const styles = useStyles();
  return (
    <Sheet visible={visible} label="Berhasil!">
      <View style={styles.body}>
        <Illustration source={ImageSuccess} width={60} height={60} />
        <Text role="heading" style={styles.title}>
          Berhasil!
        </Text>
        <Text style={styles.text}>
          Pengajuan pinjaman Anda telah diteruskan ke Pembeli dan Penyedia Pinjaman untuk diproses.
        </Text>
        <View style={styles.line} />
        <View style={styles.end}>
          <ButtonMain
            inverse
            title="Ok"
            onPress={onCloseSuccess}
            customStylesTitle={styles.button}
          />
        </View>
      </View>
    </Sheet>
  );
}

/**
 * The body centres its children, which shrinks them to their content. The line has no content and
 * would be zero wide without the stretch; the button's wrapper overrides the centring to sit at
 * the right, with a fixed width.
 */
const useStyles = makeStyles((c) => ({
  body: { alignItems: 'center', gap: 16 },
  title: { fontFamily: ubuntu.medium, fontSize: 14, color: c.text },
  text: {
    fontFamily: ubuntu.regular,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    color: c.text,
  },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: c.border },
  end: { flexDirection: 'row', alignSelf: 'flex-end', width: 100 },
  button: { fontFamily: ubuntu.bold, fontSize: 12 },
}));
