/*
 * Draws the couriers as cards, each with a checkbox for the company, a header that folds, and a
 * checkbox per service. It keeps no choice of its own: a press hands up an edit, which is a
 * function from the old courier to the new one, and the changed list comes back through
 * `couriers`. Only a logo that failed to load is remembered here.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Collapse } from '../../../components/accordion/Collapse';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { FileImage } from '../../../components/base/FileImage';
import { Press } from '../../../components/base/Press';
import { Checkbox } from '../../../components/choices/Checkbox';
import { Bone } from '../../../components/list/Bone';
import { IconChevronDown, IconChevronUp, IconWarning } from '../../../foundation/icons';
import { lineAbove, makeStyles, row } from '../../../foundation/theme';
import type { StoreCourier } from '../types';
import { Section } from './Section';
import { fold, toggleCompany, toggleService, type CourierEdit } from './courierChoice';

/** Also the notice's text, which greets the seller once. */
export const COURIERS_DOWN =
  'Beberapa kurir tidak bisa digunakan sementara waktu, silakan aktifkan kurir yang tersedia agar pembeli tetap bisa berbelanja.';

/**
 * The list and both flags come from the screen, and the edits go back to it.
 */
type CourierSectionProps = {
  couriers: readonly StoreCourier[];
  /** They keep their room meanwhile. */
  areComing: boolean;
  /** Only the first company can be used for now. */
  areDown: boolean;
  /**
   * `index` is the place in `couriers` as given, so the list must not be sorted or filtered
   * between here and the owner of the state.
   */
  onChange: (index: number, edit: CourierEdit) => void;
};

/**
 * While `areDown`, position decides and not the code: of three couriers, index 0 stays usable and
 * 1 and 2 are locked. The grey bones show only while the list is still empty, so loading again
 * doesn't hide couriers that are already there.
 */
export function CourierSection({ couriers, areComing, areDown, onChange }: CourierSectionProps) {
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
      {areComing && couriers.length === 0 && [0, 1, 2].map((place) => <CourierBones key={place} />)}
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

/**
 * Uses the card's own styles and the logo's size, so that little moves when the real cards take
 * its place.
 */
function CourierBones() {
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.header, styles.texts]}>
      <Bone style={styles.logo} />
      <Bone style={styles.boneName} />
      <Bone style={styles.boneCount} />
    </View>
  );
}

type CourierCardProps = {
  courier: StoreCourier;
  /** Nothing of it can be changed or looked into. */
  isLocked: boolean;
  /**
   * The card knows nothing of its index; the section adds it.
   */
  onChange: (edit: CourierEdit) => void;
};

/** A courier company with the services that the store offers of it. */
function CourierCard({ courier, isLocked, onChange }: CourierCardProps) {
  // Without `services` the card counts 0 and lists none. `value` has no such default: it must be a
  // list of service codes, or the count below throws. With three services and two codes in `value`
  // the header reads "3 layanan tersedia" and "2 layanan terpilih".
  const { courier_name = '', logo, services = [], value, isColapsed } = courier;
  const styles = useStyles();
  // Set by a failed image and not reset, so the name stands alone until the card mounts anew.
  const [lacksLogo, setLacksLogo] = useState(false);
  // A courier without `isColapsed` counts as open; the caret, `aria-expanded` and the `Collapse`
  // all read it the same way.
  const Caret = isColapsed ? IconChevronDown : IconChevronUp;
  return (
    <View style={[styles.card, isLocked && styles.locked]}>
      <View style={styles.header}>
        <Checkbox
          value={courier.is_active === true}
          disabled={isLocked}
          name={courier_name}
          onChangeValue={() => onChange(toggleCompany)}
          label={
            <Press
              style={styles.company}
              disabled={isLocked}
              aria-expanded={!isColapsed}
              aria-label={`Layanan ${courier_name}`}
              onPress={() => onChange(fold)}
            >
              <View style={styles.texts}>
                {Boolean(logo) && !lacksLogo && (
                  <FileImage
                    source={{ uri: logo }}
                    style={styles.logo}
                    resizeMode="contain"
                    onError={() => setLacksLogo(true)}
                  />
                )}
                <Text style={styles.name}>{courier_name}</Text>
                <Text style={styles.count}>
                  {`${services.length} layanan tersedia  •  ${value.length} layanan terpilih`}
                </Text>
              </View>
              <Caret width={20} height={20} />
            </Press>
          }
        />
      </View>
      <Collapse isOpen={!isColapsed}>
        <View style={styles.services}>
          {services.map(({ courier_service_code = '', courier_service_name }) => (
            <Checkbox
              key={courier_service_code}
              value={value.includes(courier_service_code)}
              label={courier_service_name || courier_service_code}
              onChangeValue={() => onChange(toggleService(courier_service_code))}
            />
          ))}
        </View>
      </Collapse>
    </View>
  );
}

/**
 * `card` comes ready from the theme; `header` and `texts` serve both the real card and its bones.
 */
const useStyles = makeStyles((c, text, card) => ({
  warning: { gap: 8, backgroundColor: c.errorAccent },
  text: { ...text.regular12, lineHeight: 18 },
  card,
  locked: { backgroundColor: c.containerInactive, opacity: 0.6 },
  header: { padding: 16 },
  company: { ...row, gap: 8 },
  texts: { flex: 1, gap: 4 },
  logo: { width: 60, height: 30 },
  name: text.bold14,
  boneName: { width: '40%', height: 20 },
  boneCount: { width: '70%', height: 16 },
  count: { ...text.regular12, color: c.textAshen },
  services: { ...lineAbove(c), gap: 24, padding: 16 },
}));
