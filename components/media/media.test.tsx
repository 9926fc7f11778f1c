/*
 * Tests InputImageMain by what a user sees and presses: picking, removing, viewing and zooming.
 * The picks come from openDevice, and Field plays the form around the input by handing each change
 * back as the next value. Most tests then compare the calls that the callbacks got.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import type { MediaAsset } from '../../platform/files/media';
import { fileOf, openDevice } from '../../testing/device';
import { InputImageMain, type InputImageMainProps } from './InputImageMain';

// The faked clock also stands behind Date.now, so two taps in a row have no time between them and
// count as a double tap.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const held = (...names: string[]): MediaAsset[] =>
  names.map((fileName) => ({ fileName, uri: `blob:${fileName}`, type: 'image/png' }));
const MANY = { isMultiple: true, selectionLimit: 3 };
const photos = (...names: string[]) => names.map((name) => fileOf(name, 'image/png'));

/**
 * Keeps the value in state, as the input itself is controlled. Without it a second removal would
 * start from the first list again.
 */
function Field({ value, ...props }: InputImageMainProps) {
  const [media, setMedia] = useState(value);
  return (
    <InputImageMain
      {...props}
      value={media}
      onImageChange={(changed) => {
        props.onImageChange?.(changed);
        setMedia(changed);
      }}
    />
  );
}

const press = async (text: string) => {
  await userEvent.press(screen.getByText(text));
  // An empty act lets waiting promises settle, such as the permission and the pick that follow a
  // press on a source, before the test goes on.
  await act(async () => {});
};

// Each row gives the props, the source, what the device offers and the names that must arrive.
// Without isMultiple two picks are cut to one; with a limit of 3 the five letters of 'abcde',
// spread into five files, end as a, b and c.
test.each([
  ['one replaces what was there', {}, 'Galeri', photos('a', 'b'), ['a']],
  ['an empty field takes as many as it holds', MANY, 'Galeri', photos(...'abcde'), ['a', 'b', 'c']],
  ['the camera gives one', MANY, 'Camera', photos('a'), ['a']],
] as const)('%s', async (_, props, source, picks, names) => {
  openDevice([...picks]);
  const onImageChange = jest.fn();
  await render(<Field {...props} value={null} onImageChange={onImageChange} />);
  await press(' Upload media');
  await press(source);
  // Reads the last call, as that is what the field holds in the end.
  const [changed] = onImageChange.mock.calls.at(-1) ?? [];
  expect(changed.map(({ fileName }: MediaAsset) => fileName)).toEqual(names);
  expect(screen.queryByText(' Upload media')).toBeNull();
});

test('a pick that the seller breaks off leaves the sheet open', async () => {
  openDevice([]);
  const onImageChange = jest.fn();
  await render(<Field onImageChange={onImageChange} />);
  await press(' Upload media');
  await press('Galeri');
  expect(onImageChange).not.toHaveBeenCalled();
  expect(screen.getByText('Galeri')).toBeOnTheScreen();
});

async function removeFirst() {
  // getAllByLabelText throws when nothing matches, so a missing mark fails the test and isn't
  // passed over.
  const [first] = screen.getAllByLabelText('Hapus media');
  if (first) await userEvent.press(first);
}

test('removing keeps the others in their order, and nothing left is null', async () => {
  const onImageChange = jest.fn();
  await render(<Field value={held('a', 'b')} selectionLimit={3} onImageChange={onImageChange} />);
  await removeFirst();
  await removeFirst();
  // The second removal works on the list that the first one left. An emptied field reports null,
  // not an empty list.
  expect(onImageChange.mock.calls).toEqual([[held('b')], [null]]);
});

test('the callback is called when the viewer opens and closes', async () => {
  const onImageViewing = jest.fn((isOpen: boolean) => isOpen);
  await render(<Field value={held('a')} onImageViewing={onImageViewing} />);
  await userEvent.press(screen.getByLabelText('Lihat media'));
  await userEvent.press(screen.getByLabelText('Tutup'));
  // Three calls for two presses: a false comes before the true of the opening and the false of the
  // closing.
  expect(onImageViewing.mock.calls).toEqual([[false], [true], [false]]);
});

/**
 * Finds the last element in the tree with a truthy value for that prop. An element that has the
 * prop as false isn't found, so it suits handlers and flags that are on.
 */
const lastWith = (name: string) =>
  screen.container?.queryAll(({ props }) => Boolean(props[name])).at(-1);

test('an enlarged photo has the finger for itself, until it has its own size again', async () => {
  await render(<Field value={held('a')} />);
  await userEvent.press(screen.getByLabelText('Lihat media'));
  // Press and release share this one place, so the distance is 0 and ZoomArea takes it for a tap.
  const touch = { nativeEvent: { pageX: 9, pageY: 9 } };
  const tap = () =>
    act(async () => {
      // Looked up anew at each tap: the handlers close over isZoomed, and old ones would still see
      // the size from before the last render.
      const photo = lastWith('onResponderMove')?.props;
      photo?.onStartShouldSetResponder(touch);
      photo?.onResponderRelease(touch);
    });
  const tapTwice = async () => {
    await tap();
    await tap();
  };
  await tapTwice();
  expect(lastWith('pagingEnabled')?.props.scrollEnabled).toBe(false);
  await tapTwice();
  expect(lastWith('pagingEnabled')?.props.scrollEnabled).toBe(true);
});
