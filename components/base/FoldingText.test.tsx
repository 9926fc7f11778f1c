/*
 * Feeds FoldingText made-up layout heights, since no real layout runs in the tests, and checks
 * when its button appears and what it does to the line limit.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { FoldingText } from './FoldingText';

const TEXT = 'Beras pulen dari sawah sendiri.';

const layout = (height: number) => ({ nativeEvent: { layout: { height, width: 300 } } });

async function open(whole: number) {
  await render(
    <FoldingText more="Selengkapnya" less="Lebih sedikit">
      {TEXT}
    </FoldingText>,
  );
  // Both copies hold the same words, so they are told apart by render order: the visible one comes
  // first.
  const [shown, unseen] = screen.getAllByText(TEXT, { includeHiddenElements: true });
  if (!shown || !unseen) throw new Error('The text is missing');
  // Four lines of 21 points make 84; a whole height of 210 would be ten lines.
  await fireEvent(shown, 'layout', layout(84));
  await fireEvent(unseen, 'layout', layout(whole));
  return () => screen.getByText(TEXT).props.numberOfLines;
}

test('a long text folds after four lines, opens and folds again', async () => {
  const lines = await open(210);
  expect(lines()).toBe(4);
  await userEvent.press(screen.getByText('Selengkapnya'));
  expect(lines()).toBeUndefined();
  await userEvent.press(screen.getByText('Lebih sedikit'));
  expect(lines()).toBe(4);
});

test('a text of four lines has nothing to unfold', async () => {
  await open(84);
  expect(screen.queryByRole('button')).toBeNull();
});
