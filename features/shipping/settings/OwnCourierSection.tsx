/*
 * Lets the seller switch on the store's own courier and enter its fee, its days and its radius.
 * The values, messages and map radius live in `own`; the fields read them through `bind` and write
 * them back as text. The two switches go up to the screen instead, which ties them to the tours.
 * Each `TourStop` marks a part that a bubble can point at, so a part that isn't drawn can't be
 * explained.
 */
import { Text, View } from 'react-native';
import { ButtonMainLine } from '../../../components/buttons/ButtonMainLine';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { ToggleMain } from '../../../components/choices/ToggleMain';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { MapShipment } from '../../../components/shipping/MapShipment';
import { TourStop } from '../../../components/walkthrough/TourStop';
import { useNav } from '../../../core/navigation/navigation';
import { IconRefresh } from '../../../foundation/icons';
import { makeStyles, row, useColors } from '../../../foundation/theme';
import { Section } from './Section';
import { replaceFirstZero } from './ownCourierFields';
import type { OwnCourier } from './useOwnCourier';

/**
 * `own` is handed down whole, so that each field binds itself.
 */
type OwnCourierSectionProps = {
  own: OwnCourier;
  /** What is stored couldn't be loaded: it would take the place of what is entered. */
  isLocked: boolean;
  /**
   * Gets the wished state, not a bare toggle: the section passes `!isActive`.
   */
  onSwitch: (isOn: boolean) => void;
  /**
   * As with `onSwitch`, the argument is the state to go to.
   */
  onSwitchEverywhere: (isOn: boolean) => void;
};

/**
 * The fields exist only while the courier is on and its settings are loaded. A locked section
 * shows its title and a disabled switch, even if `isActive` is true.
 */
export function OwnCourierSection(props: OwnCourierSectionProps) {
  const { own, isLocked, onSwitch, onSwitchEverywhere } = props;
  const { isActive, bind } = own;
  const styles = useStyles();
  // Kept in a variable because its `onChangeText` is wrapped below: the currency field's amount
  // becomes text, and an empty one becomes '' rather than the word "undefined".
  const fee = bind('feeShip');
  return (
    <TourStop at="own">
      <Section
        title="Layanan Pengiriman Pribadi"
        text="Silakan aktifkan kurir pribadi jika kamu ingin menawarkan pengiriman secara mandiri. Kurir Pribadi Reguler Digunakan menghitung ongkos kirim produk tidak ber zonasi"
        isOn={isActive}
        onSwitch={() => onSwitch(!isActive)}
        isLocked={isLocked}
      >
        {isActive && !isLocked && (
          <>
            <TourStop at="fee">
              <FormMain
                {...fee}
                types="currency"
                label="Ongkos Kirim"
                hasSymbol
                description="Selama masih di dalam jangkauan radius, ongkos kirim tarifnya flat."
                placeholder="Masukkan Ongkos Kirim"
                rightUnit="per Kg"
                onChangeText={(amount) => fee.onChangeText(String(amount ?? ''))}
              />
            </TourStop>
            <TourStop at="estimate">
              <View style={styles.days}>
                <Days own={own} field="shippingMinimum" label="Pengiriman Minimum" />
                <Days own={own} field="shippingMaximum" label="Pengiriman Maksimum" />
              </View>
            </TourStop>
            <Radius own={own} onSwitchEverywhere={onSwitchEverywhere} />
          </>
        )}
      </Section>
    </TourStop>
  );
}

/**
 * Limited to the two day fields, which share one form and one rule for zeros.
 */
type DaysProps = { own: OwnCourier; field: 'shippingMinimum' | 'shippingMaximum'; label: string };

/**
 * The handler after the spread replaces the one from `bind`. One leading zero is dropped per
 * change: "07" becomes "7", "0" becomes an empty field, and "00" becomes "0", which the check then
 * refuses as less than 1.
 */
function Days({ own, field, label }: DaysProps) {
  return (
    <FormMain
      {...own.bind(field)}
      type="number-pad"
      label={label}
      hasSymbol
      placeholder={`Masukan ${label.toLowerCase()}`}
      rightUnit="Hari"
      onChangeText={(text) => own.change(field, replaceFirstZero(text))}
    />
  );
}

type RadiusProps = Pick<OwnCourierSectionProps, 'own' | 'onSwitchEverywhere'>;

/** How far the own courier goes from the store's point. */
function Radius({ own, onSwitchEverywhere }: RadiusProps) {
  // The hooks below must stay above the early return, since `hasPoint` can change between renders.
  const { isEverywhere, hasPoint } = own;
  const styles = useStyles();
  const nav = useNav();
  // Shared by both branches, so the field keeps its label and its tag with or without a point.
  const label = { label: 'Radius Pengiriman Maksimum', tags: ['Wajib'] } as const;
  // A radius needs a centre: without the store's point there is a way to the profile instead of a
  // switch and a map.
  if (!hasPoint) {
    return (
      <Field {...label}>
        <Text style={styles.text}>Pin geolokasi belum ditentukan</Text>
        <ButtonText title="Atur Pin Geolokasi" onPress={() => nav.navigate('companyProfile')} />
      </Field>
    );
  }
  // Serves as the switch's label and as the end of the sentence beside it.
  const where = 'Kurir Pribadi ke seluruh Area di Indonesia';
  return (
    <TourStop at="radius">
      <Field {...label}>
        <View style={styles.row}>
          <ToggleMain
            active={isEverywhere}
            label={where}
            onToggleChange={() => onSwitchEverywhere(!isEverywhere)}
          />
          <Text style={[styles.text, styles.fill]}>
            {`${isEverywhere ? 'Anda telah menerapkan' : 'Aktifkan'} ${where}`}
          </Text>
        </View>
        {!isEverywhere && <Area own={own} />}
      </Field>
    </TourStop>
  );
}

/**
 * The error and the ref go to the outer `Field`, around input and button together; the input gets
 * the rest. The map follows `mapRadius` and not the typed text, so typing alone passes nothing new
 * to it.
 */
function Area({ own }: { own: OwnCourier }) {
  const { secondary } = useColors();
  const styles = useStyles();
  const { message, ref, ...radius } = own.bind('shippingRadius');
  return (
    <View style={styles.area}>
      <Field ref={ref} error={message}>
        <View style={styles.row}>
          <View style={styles.fill}>
            <TourStop at="radiusInput">
              <FormMain
                {...radius}
                type="number-pad"
                placeholder="Masukkan radius maksimum"
                rightUnit="km"
                onChangeText={(text) => own.change('shippingRadius', replaceFirstZero(text))}
              />
            </TourStop>
          </View>
          <View style={styles.fill}>
            <TourStop at="update">
              <ButtonMainLine
                title="Update Peta"
                customLogo={<IconRefresh width={16} height={16} color={secondary} />}
                onPress={own.updateMap}
              />
            </TourStop>
          </View>
        </View>
      </Field>
      <MapShipment radius={own.mapRadius} />
    </View>
  );
}

/**
 * `fill` shares a row evenly between the input and the button, and lets the sentence beside the
 * switch wrap.
 */
const useStyles = makeStyles((_, text) => ({
  days: { gap: 12 },
  text: { ...text.regular12, lineHeight: 18 },
  row: { ...row, gap: 8 },
  fill: { flex: 1 },
  area: { gap: 12, marginTop: 4 },
}));
