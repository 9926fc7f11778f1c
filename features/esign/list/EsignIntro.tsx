/*
 * Draws the introduction to signing: a link to the instructions, the account that signs, a notice
 * about the buyers taking part and a tip on minimum sums. The data comes in through props, and the
 * account is reduced to plain strings before it is drawn. Whether the notice shows is up to the
 * parent, while the sheet of buyers and the tip each keep their own open state.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { TextLink } from '../../../components/base/TextLink';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { ListNumber } from '../../../components/list/ListNumber';
import { Sheet } from '../../../components/sheets/Sheet';
import { TooltipWalkthrough } from '../../../components/walkthrough/TooltipWalkthrough';
import {
  IconCloseX,
  IconInfo,
  IconSigner,
  IconUser,
  IconWarningBlue,
} from '../../../foundation/icons';
import { infoEsign } from '../../../foundation/outsideLinks';
import { edged, makeStyles, row } from '../../../foundation/theme';
import type { EsignBuyer, PrivyAccount } from '../../../services/types/esign';

type EsignIntroProps = {
  /** The seller's account at the provider; from a push message it may be anything. */
  dataPrivyId: unknown;
  /**
   * Numbered from 1 in the order given, with no sorting here.
   */
  listBumn: EsignBuyer[];
  /**
   * True hides the notice; it is drawn while this is false.
   */
  visibleInfoWhitelist: boolean;
  /**
   * Both sums are texts that go into the sentence unchanged, so they must come formatted. An empty
   * one gives the general wording of `from`.
   */
  minimumFeaturEsign: string;
  minimumFeaturEmeterai: string;
  /**
   * The notice has no closed state of its own, so it goes away only when the parent sets
   * `visibleInfoWhitelist` to true.
   */
  onPressClose: () => void;
};

/**
 * Whatever isn't a string becomes empty, so an object or a number never gets into the drawn text.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * Null and undefined are replaced by an empty object, since taking fields out of them would throw.
 * `{ nama: 'Toko', privy_id: 'ab12' }` gives "Toko" and "AB12"; a bare number gives two empty
 * strings.
 */
function accountIn(given: unknown) {
  // The cast vouches for the field names only. Their values stay `unknown`, so they have to pass
  // `textOf` before `toUpperCase` can be called.
  const { nama, privy_id } = (given ?? {}) as { [Field in keyof PrivyAccount]: unknown };
  return { name: textOf(nama), id: textOf(privy_id).toUpperCase() };
}

/** Who signs, for which buyers, and from which sum on. */
export function EsignIntro(props: EsignIntroProps) {
  const styles = useStyles();
  // With an empty `id` the bracketed part after the name is left out.
  const { name, id } = accountIn(props.dataPrivyId);
  return (
    <View style={styles.intro}>
      <View style={styles.row}>
        <IconSigner />
        <ButtonText
          title="Petunjuk Penggunaan"
          iconRight={<IconInfo color={styles.info.color} />}
          onPress={infoEsign}
        />
      </View>
      <View style={styles.account}>
        <IconUser />
        <Text style={styles.name}>
          {name}
          {id !== '' && <Text style={styles.id}>{` (${id})`}</Text>}
        </Text>
      </View>
      {!props.visibleInfoWhitelist && (
        <InfoBUMN listBumn={props.listBumn} onPressClose={props.onPressClose} />
      )}
      <View style={styles.tipped}>
        <Minimums {...props} />
      </View>
    </View>
  );
}

type MinimumsProps = Pick<EsignIntroProps, 'minimumFeaturEsign' | 'minimumFeaturEmeterai'>;

/**
 * Both results begin with a space and end the sentence. JSX drops the line break before the nested
 * text, so without that space the words would run together: "transaksi" and "Rp1.000" give
 * "transaksi minimal Rp1.000."
 */
const from = (amount: string) => (amount ? ` minimal ${amount}.` : ' dengan nilai tertentu.');

/** Why an order may be missing. */
function Minimums({ minimumFeaturEsign, minimumFeaturEmeterai }: MinimumsProps) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  // Serves the button and the tooltip's `onClose` alike, so a second press on the button closes
  // the tip.
  const toggle = () => setOpen(!isOpen);
  return (
    <TooltipWalkthrough
      visible={isOpen}
      placement="bottom"
      withoutButton
      onClose={toggle}
      titleCustom={
        <Text style={styles.tip}>
          Saat ini, fitur E-Sign hanya dapat digunakan untuk transaksi
          <Text style={styles.strong}>{from(minimumFeaturEsign)}</Text>
          {' Fitur E-Meterai hanya dapat digunakan untuk transaksi'}
          <Text style={styles.strong}>{from(minimumFeaturEmeterai)}</Text>
        </Text>
      }
    >
      <ButtonText
        title="Tidak melihat transaksimu disini?"
        iconRight={<IconInfo />}
        style={isOpen ? styles.open : styles.closed}
        onPress={toggle}
      />
    </TooltipWalkthrough>
  );
}

/**
 * `onPressClose` belongs to the notice as a whole; the sheet of buyers closes through its own
 * state.
 */
type InfoBUMNProps = { listBumn: EsignBuyer[]; onPressClose: () => void };

/** For whose orders documents can be signed. */
function InfoBUMN({ listBumn, onPressClose }: InfoBUMNProps) {
  const styles = useStyles();
  // Lives and dies with the notice: once the parent hides that, the sheet goes too and starts
  // closed the next time.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.box}>
      <IconWarningBlue />
      <Text style={styles.text}>
        {'Fitur ini baru tersedia untuk transaksi dari '}
        <TextLink style={styles.link} onPress={() => setOpen(true)}>
          daftar BUMN berikut.
        </TextLink>
      </Text>
      <ButtonIcon icon={<IconCloseX />} onPress={onPressClose} label="Tutup info" />
      <Sheet visible={isOpen} title="BUMN yang berpartisipasi" onClose={() => setOpen(false)}>
        <View style={styles.buyers}>
          {listBumn.map(({ bumn_desc }, index) => (
            <ListNumber key={index} number={index + 1} value={bumn_desc} />
          ))}
        </View>
      </Sheet>
    </View>
  );
}

/**
 * `info` is never applied as a style; only its colour is read, for the icon beside the
 * instructions. In `box`, the width and radius come after `edged` so that they override what it
 * sets.
 */
const useStyles = makeStyles((c, text) => ({
  intro: { gap: 12, marginBottom: 4 },
  row: { ...row, justifyContent: 'space-between' },
  info: { color: c.information },
  account: { ...row, gap: 12, padding: 12, borderRadius: 8, backgroundColor: c.container },
  name: { ...text.bold14, flex: 1 },
  id: text.regular14,
  tipped: { alignSelf: 'flex-start' },
  tip: { ...text.regular12, lineHeight: 18 },
  strong: text.bold12,
  open: { color: c.text },
  closed: { color: c.textAshen },
  box: { ...edged(c.secondary, c.containerMilky), borderWidth: 0, borderRadius: 4 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
  buyers: { gap: 8 },
}));
