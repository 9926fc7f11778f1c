import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { nav } from '../core/navigation/navigation';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import type { PlanName } from '../sandbox/seed/plans';
import { openApp } from './openApp';
import { settle } from './time';

/** Shown with the first "Kirim Pesanan". */
const ABOUT_COURIERS = 'ss_modal_info';

/** The Transaksi tab of a seller who has seen its notices, but never sent an order. */
export async function openOrders() {
  const seen = ORDER_NOTICES.filter((notice) => notice !== ABOUT_COURIERS);
  const app = await openApp('help', { signedIn: true, seen });
  await act(async () => nav.openTab('Transaksi'));
  await app.waitFor(/^VSO/);
  const numberOf = (plan: PlanName) => app.market.order(plan).invoice_number;
  return {
    ...app,
    /** Finds the order's card and presses a button there, known by its text or label. */
    async pressOn(plan: PlanName, button: string) {
      const { sales_order_number } = app.market.order(plan);
      await app.type('Cari pesanan (pembeli,..)', sales_order_number);
      await settle(600);
      const list = within(screen.getByTestId('orders-'));
      await waitFor(() => expect(list.getByText(/^VSO/)).toHaveTextContent(sales_order_number));
      await userEvent.press(list.queryByLabelText(button) ?? (await list.findByText(button)));
      await settle(600);
    },
    openDetail: async (plan: PlanName) => {
      await act(async () => nav.navigate('detailTransaction', { transaction_id: numberOf(plan) }));
      await settle(600);
    },
    /** What was changed at the marketplace about an order. */
    changes: (plan: PlanName) =>
      app.market.control
        .requests()
        .filter(({ method, path }) => method !== 'GET' && path.includes(numberOf(plan)))
        .map(({ path, body }) => [path.split('/').at(-1), body]),
  };
}
