/*
 * Lays out one tier of payment as three fields: a caption that can't be edited, the price, and the
 * income from it. The values live in the form that the caller passes down. Typing and switching go
 * back up through `onChange` and `onToggle`, which get the tier's key.
 */
import { Text, View } from 'react-native';
import { ToggleMain } from '../../../../components/choices/ToggleMain';
import { FormMain } from '../../../../components/fields/FormMain';
import { lineBelow, makeStyles, row } from '../../../../foundation/theme';
import type { Tier } from '../../pricing/pricing';
import type { ProductFields } from '../useProductFields';

type Pricing = ProductFields['pricing'];
/**
 * The caption, the price and the income all have the shape of one form field, so one type serves
 * for the three.
 */
type PriceField = Pricing['form']['unit_price_normal'];

type FormCardProps = {
  tier: Tier;
  /** Its name is in its placeholder. */
  caption: PriceField;
  price: PriceField;
  income: PriceField;
  /** It doesn't follow the direct price. */
  isOwn: boolean;
  onToggle: Pricing['func']['handleToggle'];
  onChange: Pricing['func']['onChangeFormEstimated'];
};

/** How an amount is entered. */
export const RUPIAH = { types: 'currency', leftUnit: 'Rp', prefix: '' } as const;

/** The price for one time of payment, and what the seller gets of it. */
export function FormCard(props: FormCardProps) {
  // The tier makes the key for both callbacks: 'tempo30' gives 'unit_price_tempo30', under which
  // the form keeps the price and `toggles` keeps its switch.
  const { tier, caption, price, income, isOwn, onToggle, onChange } = props;
  const styles = useStyles();
  // Only the other tiers get a switch, since the direct price has no other price to follow.
  const isDirect = tier === 'normal';
  const isEditable = isDirect || isOwn;
  // The field is spread first so that the props after it win over its own of the same name.
  return (
    <View style={styles.card}>
      <FormMain label={caption.label} placeholder={caption.placeholder} value="" editable={false} />
      <FormMain
        {...price}
        {...RUPIAH}
        disabled={isEditable}
        onChangeText={(typed: number | null) => onChange(typed, `unit_price_${tier}`)}
        labelEnd={
          !isDirect && (
            <View style={styles.switch}>
              <ToggleMain
                label={`Ubah ${caption.placeholder}`}
                active={isOwn}
                onToggleChange={() => onToggle(`unit_price_${tier}`)}
              />
              <Text style={styles.text}>Ubah Harga</Text>
            </View>
          )
        }
      />
      <FormMain {...income} {...RUPIAH} disabled={false} onChangeText={undefined} />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: { ...lineBelow(c), gap: 12, paddingBottom: 16 },
  switch: { ...row, gap: 4 },
  text: text.regular12,
}));
