/*
 * Offers a fixed menu whose four entries lead to the bank, balance sheet, tax return and capital
 * routes. It loads nothing and keeps no state; the page's padding is taken away so that the menu
 * can fill its width.
 */
import { MenuList } from '../../components/list/MenuList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { IconBalance, IconCapital, IconFinace, IconTaxReturn } from '../../foundation/icons';

/** The way to the company's bank account and yearly figures. */
export function Finance() {
  const nav = useNav();
  return (
    <Page title="Keuangan" contentStyle={{ padding: 0 }}>
      <MenuList
        entries={[
          {
            title: 'Bank',
            description: 'Atur informasi bank.',
            Icon: IconFinace,
            onPress: () => nav.navigate('bank'),
          },
          {
            title: 'Neraca',
            description: 'Atur neraca perusahaan.',
            Icon: IconBalance,
            // The balance form names this same route as its `list` when saving, so a rename
            // concerns both.
            onPress: () => nav.navigate('neraca'),
          },
          {
            title: 'SPT Pajak Tahunan',
            description: 'Atur SPT Pajak Tahunan perusahaan.',
            Icon: IconTaxReturn,
            // Likewise shared with the tax return form.
            onPress: () => nav.navigate('spt'),
          },
          {
            title: 'Modal',
            description: 'Atur Modal perusahaan.',
            Icon: IconCapital,
            onPress: () => nav.navigate('modal'),
          },
        ]}
      />
    </Page>
  );
}
