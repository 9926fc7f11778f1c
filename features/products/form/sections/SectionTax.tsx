/*
 * Renders the choice of the withheld income tax as a dropdown over options that the parent
 * supplies. The parent also holds the selection; only whether the list is open is kept here. The
 * button beside the label navigates to the page that explains the tax.
 */
import { useState } from 'react';
import { BadgeRequirement } from '../../../../components/badges/BadgeRequirement';
import { ButtonIcon } from '../../../../components/buttons/ButtonIcon';
import { FormDropdown } from '../../../../components/choices/FormDropdown';
import { Field } from '../../../../components/fields/Field';
import { useNav } from '../../../../core/navigation/navigation';
import { IconInfo } from '../../../../foundation/icons';
import type { TaxOption } from '../../taxOptions';
import { Section } from './Section';

type TaxProps = {
  category: TaxOption[];
  /**
   * Null as long as no tax is chosen.
   */
  selected: TaxOption | null;
  setSelect: (option: TaxOption) => void;
  /**
   * While false, the section title carries the requirement badge. The "Wajib" tag on the field
   * shows either way.
   */
  jasaActive: boolean;
};

/** The income tax that buyers withhold. */
export function SectionTax({ category, selected, setSelect, jasaActive }: TaxProps) {
  const nav = useNav();
  const [isOpen, setOpen] = useState(false);
  return (
    <Section title="Opsi Pajak" tag={!jasaActive && <BadgeRequirement />}>
      <Field
        label="Pajak Penghasilan PPh"
        tags={['Wajib']}
        labelEnd={
          <ButtonIcon
            icon={<IconInfo />}
            label="Informasi opsi pajak"
            onPress={() => nav.navigate('taxTerms')}
          />
        }
      >
        <FormDropdown
          titleModal="Pajak Penghasilan Pph"
          customFieldName="Pilih opsi pajak"
          semiBold
          data={category}
          selItem={selected}
          setSelItem={setSelect}
          withoutSearch
          open={isOpen}
          setOpen={setOpen}
        />
      </Field>
    </Section>
  );
}
