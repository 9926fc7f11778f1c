import { View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { useViewStore } from '../../../core/state/viewStore';
import { IconCertificate, IconChevronDown, IconChevronUp } from '../../../foundation/icons';
import { ImageTaxInvoice } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import { VornaText } from '../../../kit';
import { Backdrop } from '../screen/Backdrop';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { CertificateFacts } from './CertificateFacts';

/** The certificate that signs the tax invoices; it folds away for the lists below it. */
export function CertificateCard({ action, view }: TaxInvoice) {
  const styles = useStyles();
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

const useStyles = makeStyles((c) => ({
  back: { padding: 16 },
  card: {
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: c.container,
    elevation: c.elevationLow,
    boxShadow: '0 1px 4px #00000033',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  title: { flex: 1 },
}));
