/*
 * Lets the seller pick how the number list is sorted. A press hands the choice's place to
 * setFilter, and the list is sorted when the second button applies it; that button stays disabled
 * until a choice is active.
 */
import { View } from 'react-native';
import { RadioButton } from '../../../components/choices/RadioButton';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import type { TaxInvoice } from '../screen/useTaxInvoice';

export function SortSheet({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalFilter }) => modalFilter);
  // The order matters, since a place here is also the place in SORTS: "Angka Terkecil" is third in
  // both.
  const choices = useAppSelector(({ tax }) => tax.filterList);
  return (
    <ModalTaxInvoice
      visible={isOpen}
      title="Urutkan Berdasarkan"
      onClose={action.handleCloseModalFilter}
      secondButton={{
        title: 'Terapkan',
        disabled: !choices.some(({ active }) => active),
        onPress: action.handleApplyFilter,
      }}
    >
      <View role="radiogroup">
        {choices.map(({ title, active }, at) => (
          <RadioButton
            key={title}
            label={title}
            active={active}
            customStyles={{ borderWidth: 0, paddingHorizontal: 0 }}
            onPress={() => action.setFilter(at)}
          />
        ))}
      </View>
    </ModalTaxInvoice>
  );
}
