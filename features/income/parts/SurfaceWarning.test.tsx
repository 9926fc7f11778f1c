/*
 * Renders SurfaceWarning with active and inactive notices and checks which ones can be pressed, in
 * which order, and how many dots there are.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SurfaceWarning } from './SurfaceWarning';

test.each([
  [[false], [], 0],
  [[true], ['Info 0'], 0],
  [[true, false, true], ['Info 0', 'Info 2'], 2],
  [[true, true, true, true, true], ['Info 0', 'Info 1', 'Info 2'], 5],
])('of notices that are active or not, %j, %j show, with %d dots', async (all, notes, dots) => {
  const pressed: string[] = [];
  const data = all.map((isActive, index) => ({ isActive, note: `Info ${index}` }));
  await render(<SurfaceWarning data={data} onPressSurface={(note) => pressed.push(note)} />);
  // Pressed one after the other, so that the array also proves the order of the pages.
  for (const box of screen.queryAllByRole('button')) await userEvent.press(box);
  expect(pressed).toEqual(notes);
  expect(screen.queryAllByTestId('dot')).toHaveLength(dots);
});
