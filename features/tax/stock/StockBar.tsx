/*
 * Draws a sort button and an add button, whose presses call the toggles in `action`. The tax state
 * in the store decides whether the first shows that it is loading and whether the second can be
 * pressed.
 */
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppSelector } from '../../../core/state/appState';
import { IconFilter, IconPlus } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { validityOf } from '../screen/validity';
import { Step } from './Step';

/** Sorts the serial numbers and adds new ones. */
export function StockBar({ action, view }: TaxInvoice) {
  const { textSecondary } = useColors();
  // Without counts there are no lists, and so none that would report the sorting as done.
  const isSorting = useAppSelector(({ tax }) => tax.filterNsfp.isLoading && !tax.status.isError);
  // A certificate whose `expired` value rates as 'bad' blocks only the adding: the button is
  // disabled and loses its plus icon, while sorting stays possible.
  const isOver = useAppSelector(({ tax }) => validityOf(tax.sertel.data.expired) === 'bad');
  // The log is not awaited, so the modal toggles without waiting for it.
  const add = () => {
    void analyticsLog('tambah_nsfp_menu');
    action.toggleModalAdd();
  };
  return (
    <>
      <ButtonIcon
        icon={<IconFilter width={20} height={20} />}
        label="Urutkan"
        loadSize={16}
        isLoading={isSorting}
        look="framed"
        onPress={action.toggleModalFilter}
      />
      <Step action={action} view={view} at={[1]} parentWrapperStyle={{ flex: 1 }}>
        <ButtonMain
          title="Tambah NSFP"
          iconLeft={!isOver && <IconPlus width={20} height={20} color={textSecondary} />}
          disabled={isOver}
          onPress={add}
        />
      </Step>
    </>
  );
}
