/*
 * Shows the terms of PO financing and asks for consent to them. The terms fill the sheet, while
 * the checkbox and the button sit in its footer, within reach however long the text is. The tick
 * is the caller's state: pressing it reports the opposite value, and the button is enabled only
 * while it is set.
 */
import { Text, View } from 'react-native';
import { makeStyles, row, ubuntu } from '../../foundation/theme';
import { later } from '../base/Late';
import { Press } from '../base/Press';
import { TextLink } from '../base/TextLink';
import { Tick } from '../base/Tick';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

/**
 * The terms are imported dynamically, so their module isn't loaded together with this one. The
 * import picks the named export PoTerms, which has to keep its name.
 */
const PoTerms = later(async () => (await import('./terms/PoTerms')).PoTerms);

type ModalLoanRegisterProps = {
  visible: boolean;
  /** The seller has ticked the consent. */
  isActive: boolean;
  /**
   * Called with the new value, not as a bare toggle.
   */
  setActive: (isActive: boolean) => void;
  isLoading: boolean;
  /**
   * Reached only with the tick set. Closing the sheet afterwards is up to the caller.
   */
  onRegister: () => void;
  onClose: () => void;
  /** Opens the terms as a page. */
  openSnk: () => void;
};

/** Asks for the agreement to the terms of PO financing, once before the first application. */
export function ModalLoanRegister(props: ModalLoanRegisterProps) {
  // Nothing here resets the tick when the sheet closes, so whether it survives to the next opening
  // depends on the caller. The checkbox wraps only the tick and therefore carries the whole
  // sentence as its label; the caption stays outside it, so pressing the link in it opens the
  // terms without changing the tick.
  const { isActive, isLoading } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={props.visible}
      title="SYARAT DAN KETENTUAN LAYANAN PENGAJUAN PENDANAAN"
      titleStyle={styles.title}
      onClose={props.onClose}
      footer={
        <>
          <View style={styles.consent}>
            <Press
              isSmall
              role="checkbox"
              aria-checked={isActive}
              aria-label="Saya sudah membaca dan menyetujui Syarat & Ketentuan yang berlaku"
              onPress={() => props.setActive(!isActive)}
            >
              <Tick isOn={isActive} size={18} line={2} />
            </Press>
            <Text style={styles.caption}>
              {'Saya sudah membaca dan menyetujui \n'}
              <TextLink style={styles.link} onPress={props.openSnk}>
                Syarat & Ketentuan
              </TextLink>
              {' yang berlaku'}
            </Text>
          </View>
          <ButtonMain
            title="Ya, Saya Setuju"
            disabled={!isActive}
            isLoad={isLoading}
            onPress={props.onRegister}
            customStylesTouchable={styles.agree}
            customStylesTitle={styles.agreeTitle}
          />
        </>
      }
    >
      <PoTerms />
    </Sheet>
  );
}

/**
 * The 7 of the consent and the 3 of the button are growth weights that share out the footer
 * between them, so change them together. The small title of the button goes with its smaller
 * share.
 */
const useStyles = makeStyles((c) => ({
  title: { fontFamily: ubuntu.bold, textAlign: 'center' },
  consent: { ...row, flex: 7, gap: 12 },
  caption: {
    flex: 1,
    fontFamily: ubuntu.regular,
    fontSize: 12,
    lineHeight: 20,
    color: c.text,
  },
  link: { color: c.secondaryLight },
  agree: { flexGrow: 3 },
  agreeTitle: { fontFamily: ubuntu.bold, fontSize: 10 },
}));
