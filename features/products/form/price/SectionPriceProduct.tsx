/*
 * Offers the types of price as radio buttons and renders the section that belongs to the chosen
 * one. The choice is held by the caller: a press calls `checkedTypePrice`, and the new
 * `checkedPrice` decides what shows below. With a value that is neither type, only the buttons
 * show.
 */
import { View } from 'react-native';
import { RadioButton } from '../../../../components/choices/RadioButton';
import { Field } from '../../../../components/fields/Field';
import { useWhitelistServices } from '../../../../core/flags/remoteFlags';
import { chooseTypePrice, PRICE_TYPE } from '../../pricing/priceTypes';
import { Section } from '../sections/Section';
import type { ProductFields } from '../useProductFields';
import { NormalPrice, type PriceProps } from './NormalPrice';
import { SectionDynamicPricing } from './SectionDynamicPricing';

type SectionPriceProps = PriceProps & Pick<ProductFields, 'checkedPrice' | 'checkedTypePrice'>;

/** How the product is priced, and what the seller gets of it. */
export function SectionPriceProduct(props: SectionPriceProps) {
  const { checkedPrice, checkedTypePrice, pricing } = props;
  // Not a list until it is known.
  const hidden = useWhitelistServices('is_whitelist_price_tempo');
  // An id in the list is left out; until there is a list, each type with `show` is offered. The
  // ids are compared as strings, so '3' in the list removes type 3.
  const offered = chooseTypePrice.filter(
    ({ id, show }) => show && !(Array.isArray(hidden) && hidden.includes(String(id))),
  );
  return (
    <Section title="Harga Produk">
      <Field label="Jenis Harga" tags={['Wajib']}>
        <View style={{ gap: 8 }}>
          {offered.map(({ id, label }) => (
            <RadioButton
              key={id}
              label={label}
              active={id === checkedPrice}
              onPress={() => checkedTypePrice(id)}
            />
          ))}
        </View>
      </Field>
      {checkedPrice === PRICE_TYPE.normal && <NormalPrice {...props} />}
      {checkedPrice === PRICE_TYPE.tempo && <SectionDynamicPricing pricing={pricing} />}
    </Section>
  );
}
