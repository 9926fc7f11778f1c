/*
 * Checks that page number and total in the carousel's badge both leave videos out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { CarouselImageProduct } from './CarouselImageProduct';

test('the badge counts pictures, not the videos between them', async () => {
  // One video and two images must give two pages.
  const media = ['video', 'image', 'image'].map((type) => ({ type, asset_ref: 'a' }));
  await render(<CarouselImageProduct data={media} />);
  expect(screen.getByText('1/2')).toBeOnTheScreen();
  const { width } = Dimensions.get('window');
  const strip = screen.container?.queryAll(({ type }) => type === 'RCTScrollView')[0];
  // Scrolling by one window width is an offset of exactly one page, which moves the badge from 1/2
  // to 2/2.
  if (strip) await fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: width } } });
  expect(screen.getByText('2/2')).toBeOnTheScreen();
});
