/*
 * Shows the signing certificate as a card that folds: the header stays, and the facts below it are
 * mounted while the card is open. Folding is kept in the screen's view store, whereas the
 * certificate and the state of the tax number check come from the app's store. The days left
 * decide the look of the facts, through validityOf: whether a badge and a renewal button appear,
 * in which colors, and what the menu offers.
 */
import { View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonDropdown } from '../../../components/buttons/ButtonDropdown';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { formatDate } from '../../../foundation/dates';
import {
  IconCertificate,
  IconChevronDown,
  IconChevronUp,
  IconKebab,
} from '../../../foundation/icons';
import { ImageTaxInvoice } from '../../../foundation/images';
import { makeStyles, row, tag } from '../../../foundation/theme';
import { colors, icon, VornaButton, VornaText } from '../../../kit';
import { QuestionsLink } from '../activation/Questions';
import { Backdrop } from '../screen/Backdrop';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { timeLeft, validityOf } from '../screen/validity';

/** The certificate that signs the tax invoices; it folds away for the lists below it. */
export function CertificateCard({ action, view }: TaxInvoice) {
  const styles = useStyles();
  // Selects this one flag, so other changes of the view, such as an opening sheet, don't render
  // the card again.
  const isFolded = useViewStore(view, ({ hideSertel }) => hideSertel);
  const Chevron = isFolded ? IconChevronUp : IconChevronDown;
  return (
    <Backdrop source={ImageTaxInvoice} style={styles.back}>
      <View style={styles.card}>
        <Press style={styles.top} aria-expanded={!isFolded} onPress={action.toggleHideSertel}>
          <IconCertificate width={24} height={24} />
          <VornaText variant="BodyLargeBold" style={styles.title}>
            Sertifikat Elektronik
          </VornaText>
          <Chevron width={20} height={20} />
        </Press>
        {!isFolded && <CertificateFacts action={action} />}
      </View>
    </Backdrop>
  );
}

/** The company's name comes before what the tax office adds to it. */
const holderOf = (name = '') => (name.split('-')[0] ?? '').trim();

/** Whose certificate it is and how long it holds. */
function CertificateFacts({ action }: Pick<TaxInvoice, 'action'>) {
  const styles = useStyles();
  // An empty object until the certificate has loaded. Each field can therefore be missing: the
  // holder is then blank, and a date that formats to nothing shows as "-".
  const data = useAppSelector(({ tax }) => tax.sertel.data);
  // Both the menu and the renewal button show this flag, so whichever of them began the check, the
  // other looks busy too.
  const isChecking = useAppSelector(({ tax }) => tax.npwp.isLoading);
  // `expired` counts the days left. With 35 the result is "good" and there is no badge; 28 gives
  // "warning" and "4 Minggu Lagi"; 5 gives "5 Hari Lagi"; 0 gives "bad" and "Habis Masa Berlaku".
  // A missing count is "good", so the `?? 0` at the badge serves the type alone.
  const validity = validityOf(data.expired);
  // The holder's name ends at its first hyphen: "PT Contoh-Jakarta" shows as "PT Contoh". The
  // renewal button is outlined while days remain and solid once they have run out.
  return (
    <View style={styles.facts}>
      <View style={styles.questions}>
        <QuestionsLink onPress={action.toggleModalQnA} />
      </View>
      <View>
        <VornaText variant="CaptionLargeRegular">Nama Pemegang Sertifikat Elektronik</VornaText>
        <View style={styles.holder}>
          <VornaText variant="BodySmallBold">
            {`${holderOf(data.subject_company_name)}\n${data.npwp ?? ''}`}
          </VornaText>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.end}>
          <VornaText variant="CaptionLargeRegular">Berlaku Hingga</VornaText>
          <View style={styles.day}>
            <VornaText variant="BodySmallBold">
              {formatDate(data.valid_to, 'DD/MM/Y') || '-'}
            </VornaText>
            {validity !== 'good' && (
              <VornaText
                variant="CaptionSmallBold"
                style={[styles.badge, validity === 'bad' && styles.over]}
              >
                {timeLeft(data.expired ?? 0)}
              </VornaText>
            )}
          </View>
        </View>
        <ButtonDropdown
          icon={<IconKebab />}
          label="Menu sertifikat"
          style={styles.menu}
          isLoading={isChecking}
          menu={action.getMenu(validity)}
        />
      </View>
      {validity !== 'good' && (
        <View style={styles.renewal}>
          <VornaButton
            size="md"
            variant={validity === 'bad' ? 'solid' : 'outline'}
            iconLeft={icon.StdExport}
            label="Perbarui Sertifikat"
            isLoading={isChecking}
            onPress={() => void action.getNpwpDetail('update')}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `over` sets only the background and has to follow `badge` in the style list, where the later
 * entry wins; the shape and the white text come from `badge`.
 */
const useStyles = makeStyles((c) => ({
  back: { padding: 16 },
  card: {
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: c.container,
    elevation: c.elevationLow,
    boxShadow: '0 1px 4px #00000033',
  },
  top: { ...row, gap: 8, minHeight: 48 },
  title: { flex: 1 },
  facts: { gap: 8, paddingBottom: 12 },
  questions: { alignItems: 'flex-end' },
  holder: { justifyContent: 'center', minHeight: 42 },
  row: { ...row, gap: 12, minHeight: 44 },
  end: { flex: 1 },
  day: { ...row, flexWrap: 'wrap', gap: 8, minHeight: 21 },
  badge: { ...tag, backgroundColor: colors.warning500, color: colors.white },
  over: { backgroundColor: colors.error500 },
  menu: { borderColor: c.border },
  renewal: { minHeight: 48 },
}));
