/*
 * Checks which sections of a two-part accordion are open after presses and after a new active
 * list.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AccordionComponent } from './AccordionComponent';

const view = (active?: readonly number[] | null) => (
  <AccordionComponent
    data={['A', 'B']}
    active={active}
    renderHeader={(name) => <Text>{`${name}?`}</Text>}
    renderContent={(name) => <Text>{`${name}!`}</Text>}
  />
);
/**
 * Headers end in '?' and contents in '!', so this finds contents only. A closing section goes
 * after its animation, hence the waits.
 */
const open = () => screen.queryAllByText(/!/).map(({ props }) => props.children);

test('a press opens one section and closes the other; a new list starts over', async () => {
  await render(view());
  expect(open()).toEqual(['A!']);
  await userEvent.press(screen.getByText('B?'));
  await waitFor(() => expect(open()).toEqual(['B!']));
  await userEvent.press(screen.getByText('B?'));
  await waitFor(() => expect(open()).toEqual([]));
  // A given list may open several sections, though a press leaves at most one open.
  await screen.rerender(view([0, 1]));
  expect(open()).toEqual(['A!', 'B!']);
  await screen.rerender(view(null));
  await waitFor(() => expect(open()).toEqual([]));
});
