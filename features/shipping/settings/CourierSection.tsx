import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { IconWarning } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import type { StoreCourier } from '../types';
import { CourierCard } from './CourierCard';
import { Section } from './Section';
import type { CourierEdit } from './courierChoice';

/** Also the notice's text, which greets the seller once. */
export const COURIERS_DOWN =
  'Beberapa kurir tidak bisa digunakan sementara waktu, silakan aktifkan kurir yang tersedia agar pembeli tetap bisa berbelanja.';

type CourierSectionProps = {
  couriers: readonly StoreCourier[];
  /** Only the first company can be used for now. */
  areDown: boolean;
  onChange: (index: number, edit: CourierEdit) => void;
};

export function CourierSection({ couriers, areDown, onChange }: CourierSectionProps) {
  const styles = useStyles();
  return (
    <Section
      title="Layanan Kurir Pihak ke-3"
      text="Silakan pilih jasa kirim yang ingin diaktifkan di toko Anda"
    >
      {areDown && (
        <NoticeBox icon={<IconWarning width={20} height={20} />} style={styles.warning}>
          <Text style={styles.text}>{COURIERS_DOWN}</Text>
        </NoticeBox>
      )}
      {couriers.map((courier, index) => (
        <CourierCard
          key={courier.courier_code ?? index}
          courier={courier}
          isLocked={areDown && index > 0}
          onChange={(edit) => onChange(index, edit)}
        />
      ))}
    </Section>
  );
}

const useStyles = makeStyles((c, text) => ({
  warning: { gap: 8, backgroundColor: c.errorAccent },
  text: { ...text.regular12, lineHeight: 18 },
}));
