import { Text, View } from 'react-native';
import { IconCheck } from '../../foundation/icons';
import { makeStyles, ubuntu, useColors } from '../../foundation/theme';
import { later } from '../base/Late';
import { Press } from '../base/Press';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

const PoTerms = later(async () => (await import('./terms/PoTerms')).PoTerms);

type ModalLoanRegisterProps = {
  visible: boolean;
  /** The seller has ticked the consent. */
  isActive: boolean;
  setActive: (isActive: boolean) => void;
  isLoading: boolean;
  onRegister: () => void;
  onClose: () => void;
  /** Opens the terms as a page. */
  openSnk: () => void;
};

/** Asks for the agreement to the terms of PO financing, once before the first application. */
export function ModalLoanRegister(props: ModalLoanRegisterProps) {
  const { isActive, isLoading } = props;
  const colors = useColors();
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
              style={[styles.box, isActive && styles.ticked]}
              onPress={() => props.setActive(!isActive)}
            >
              {isActive && <IconCheck width={14} height={14} color={colors.container} />}
            </Press>
            <Text style={styles.caption}>
              {'Saya sudah membaca dan menyetujui \n'}
              <Text role="link" style={styles.link} onPress={props.openSnk}>
                Syarat & Ketentuan
              </Text>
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

const useStyles = makeStyles((c) => ({
  title: { fontFamily: ubuntu.bold, textAlign: 'center' },
  consent: { flex: 7, flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 2,
    borderRadius: 2,
    borderColor: c.borderDark,
  },
  ticked: { borderWidth: 0, backgroundColor: c.secondary },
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
