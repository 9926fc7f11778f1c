/*
 * Draws the steps of the practice run from the state that the sheet passes down. The first step
 * adds the next one to the history; the other two show form fields bound to that state, so the
 * steps keep none themselves. The explained parts are wrapped in `Tip`, whose `at` has to equal
 * the `at` of an entry in `TOURS` for its bubble to show there. Choosing a courier also starts a
 * tour, since no change of step would do it.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconLikeShape } from '../../../foundation/icons';
import { lineBelow, makeStyles } from '../../../foundation/theme';
import { ButtonMain } from '../../buttons/ButtonMain';
import { ButtonMainLine } from '../../buttons/ButtonMainLine';
import { ButtonText } from '../../buttons/ButtonText';
import { FormMain } from '../../fields/FormMain';
import { TourStop } from '../../walkthrough/TourStop';
import { ButtonSquareSmall } from '../ButtonSquareSmall';
import { InputImageReceipt } from '../InputImageReceipt';
import type { TourName } from './tours';
import { courierList, OTHER, type SelfShipmentState } from './useModalSelfShipment';

/**
 * Each step gets the whole state and takes what it needs from it.
 */
type StepProps = SelfShipmentState & { startTour: (tour: TourName) => void };

/** The sheet is at rest already. */
export const Tip = (props: { at: string; children: ReactNode }) => (
  <TourStop pause={0} {...props} />
);

/**
 * The tips are nested: the outer one explains the whole question, the inner ones its two answers.
 * `jumpTo` keeps this step in the history, which is what lets the back button return to it.
 */
export function SentMethod({ jumpTo }: StepProps) {
  const styles = useStyles();
  return (
    <Tip at="method">
      <View style={styles.step}>
        <Text style={styles.title}>Kirim dengan armada sendiri?</Text>
        <Tip at="self">
          <ButtonMainLine
            title="Iya, saya antar barang sendiri"
            styleContainer={styles.option}
            onPress={() => jumpTo('self-shipment')}
          />
        </Tip>
        <Tip at="thirdParty">
          <ButtonMainLine
            title="Tidak, saya menggunakan pihak ketiga"
            styleContainer={styles.option}
            onPress={() => jumpTo('third-party')}
          />
        </Tip>
      </View>
    </Tip>
  );
}

/**
 * Joined with line breaks into a single text, so each entry starts on a line of its own.
 */
const ADDRESS = [
  'Rina Wulandari',
  '6281234567890',
  'Rumah',
  'Jl. Rungkut Asri No. 7, Kota Surabaya, Jawa Timur, 60293',
];

/**
 * Its receipt number belongs to `formSelf`. What is typed here doesn't appear in the third-party
 * step, although both fields look the same.
 */
export function SelfShipment({ formSelf }: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <Text style={styles.title}>Kirim Pesanan</Text>
      <View style={styles.example}>
        <Text style={styles.tag}>Nomor Sales Order</Text>
        <View style={styles.row}>
          <Text style={styles.text}>ABWGEH5264383214</Text>
          <ButtonText title="Salin" />
        </View>
        <Text style={styles.tag}>Alamat Pengiriman</Text>
        <Text style={styles.text}>{ADDRESS.join('\n')}</Text>
      </View>
      <Tip at="ownNumber">
        <FormMain {...formSelf.bind('receipt_number')} />
      </Tip>
    </View>
  );
}

/**
 * Each text also serves as its React key, so no two may be equal.
 */
const BENEFITS = [
  '1. Pesanan dapat diterima lebih cepat dengan adanya fitur ketentuan penerimaan pesanan otomatis 2 hari setelah pesanan terkirim sesuai data lacak pesanan yang Vorna peroleh dari Kurir Ekspedisi.',
  '2. Vorna menyediakan fitur lacak pesanan untuk Penjual & Pembeli jika nomor resi yang diinputkan valid.',
  '3. Apabila terdapat kendala dengan kurir lainnya, maka komplain tidak dapat dilakukan kepada CS Vorna. Anda dapat menghubungi CS kurir terkait.',
];

/**
 * Covers two stages without a change of step. While no courier is chosen, just the list shows,
 * with 1/2; a choice turns that into 2/2 and reveals the fields. "Lainnya" asks for a name and a
 * photo, while a listed courier gets the "Cek" button instead.
 */
export function ThridParty({ formThirdParty, startTour }: StepProps) {
  const styles = useStyles();
  const { form, bind, change } = formThirdParty;
  // The form is the one place that holds the choice. An empty string means that no courier is
  // chosen.
  const chosen = form.courier_name.value;
  // A press on the chosen courier clears it. With TIKI chosen, pressing TIKI stores '' and starts
  // no tour; pressing "Lainnya" stores that name and starts the tour of four tips.
  const choose = (name: string) => {
    change('courier_name', name === chosen ? '' : name);
    // `chosen` was read when this was rendered, so it still holds the courier from before the
    // change. Calling this for every new courier is fine, as `start` ignores a tour that is
    // flagged or has already begun.
    if (name !== chosen) startTour(name === OTHER ? 'thirdPartyOther' : 'thirdParty');
  };
  // This tip surrounds the fields as well, so it stays mounted when a choice reveals them.
  return (
    <Tip at="couriers">
      <View style={styles.step}>
        <Text style={styles.count}>{chosen ? '2/2' : '1/2'}</Text>
        <Text style={styles.title}>Pilih Nama Kurir</Text>
        <View style={styles.couriers}>
          {courierList.map((name) => (
            <ButtonSquareSmall
              key={name}
              title={name}
              active={name === chosen}
              onPress={() => choose(name)}
            />
          ))}
        </View>
        {chosen !== '' && (
          <>
            {chosen === OTHER && (
              <Tip at="name">
                <FormMain {...bind('courier_name_other')} />
              </Tip>
            )}
            <View style={styles.number}>
              <View style={styles.wide}>
                <Tip at="number">
                  <FormMain {...bind('receipt_number')} />
                </Tip>
              </View>
              {chosen !== OTHER && (
                <View style={[styles.check, form.receipt_number.error && styles.lifted]}>
                  <Tip at="check">
                    <ButtonMain title="Cek" />
                  </Tip>
                </View>
              )}
            </View>
            {chosen === OTHER && (
              <Tip at="photo">
                <InputImageReceipt {...form.receipt_image} />
              </Tip>
            )}
            <View style={styles.benefits}>
              <View style={styles.row}>
                <IconLikeShape width={24} height={24} />
                <Text style={styles.title}>Keuntungan menggunakan Kurir Ekspedisi</Text>
              </View>
              {BENEFITS.map((text) => (
                <Text key={text} style={styles.text}>
                  {text}
                </Text>
              ))}
            </View>
          </>
        )}
      </View>
    </Tip>
  );
}

/**
 * The number field and "Cek" share their row 4 to 1: of 308, the gap takes 8, leaving 240 and 60.
 * Without the button the field fills the row. The row aligns its parts at the bottom, and `lifted`
 * raises the button by 20 while the number has an error.
 */
const useStyles = makeStyles((c, text) => ({
  step: { gap: 12, paddingBottom: 16, backgroundColor: c.container },
  title: { ...text.bold14, flexShrink: 1, lineHeight: 21 },
  option: { justifyContent: 'flex-start' },
  example: { ...lineBelow(c), gap: 8, paddingBottom: 16 },
  tag: {
    ...text.medium14,
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: c.containerMilky,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...text.regular14, lineHeight: 21 },
  count: { ...text.regular12, color: c.textInactive },
  couriers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  number: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  wide: { flex: 4 },
  check: { flex: 1 },
  lifted: { marginBottom: 20 },
  benefits: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.containerInfo },
}));
