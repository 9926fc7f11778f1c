/*
 * Checks what a press on a status row reports, depending on the status that is chosen already.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { DEFAULT_STATUS } from '../../foundation/constants/orders';
import { StatusList } from './StatusList';

/**
 * Stands among the children of both tabs, to show that it gets no row in either.
 */
const FILTER = { status_id: 0, name: 'filter' };
const TABS = [
  { type_id: '' as const, name: 'Semua' },
  { type_id: 1, name: 'Pesanan', children: [FILTER, { status_id: 3, name: 'Baru' }] },
  { type_id: 6, name: 'Selesai', children: [FILTER] },
];

// In the second case status 3 of type 1 is pressed while chosen, so the default comes back.
test.each([
  ['Baru', DEFAULT_STATUS, { status_id: 3, name: 'Baru', type_id: 1 }],
  ['Baru', { status_id: 3, type_id: 1 }, DEFAULT_STATUS],
  ['Selesai', DEFAULT_STATUS, { status_id: null, type_id: 6, name: 'Selesai' }],
  ['Semua Status', { status_id: 3, type_id: 1 }, DEFAULT_STATUS],
])('pressing "%s" while %p is chosen chooses %p', async (name, value, chosen) => {
  const onChoose = jest.fn();
  await render(<StatusList tabs={TABS} value={value} onChoose={onChoose} />);
  expect(screen.queryByText('filter')).toBeNull();
  await userEvent.press(screen.getByText(name));
  // Comparing the whole list of calls also proves that one press reports once.
  expect(onChoose.mock.calls).toEqual([[chosen]]);
});
