/*
 * Walks one `HeaderSearch` through a whole search: open it, type, submit, then leave it once by
 * the cross and once by the arrow. The steps build on each other, because the same rendered view
 * and the same mocks serve to the end.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { pressButton } from '../../testing/gestures';
import { openStore } from '../../testing/openStore';
import { openView } from '../../testing/openView';
import { HeaderSearch } from './HeaderSearch';

test('a search begins behind the magnifier and ends with the cross or the arrow, which leaves nothing else', async () => {
  const [goBack, onChangeText, searchProduct, onBlur, closeSearch] = [1, 2, 3, 4, 5].map(() =>
    jest.fn(),
  );
  const { store } = await openStore();
  await openView(
    store,
    <HeaderSearch
      nav={{ canGoBack: () => true, goBack: goBack ?? (() => {}) }}
      title="Pilih Produk"
      placeholder="Cari nama produk"
      value="ko"
      {...{ onChangeText, searchProduct, onBlur, closeSearch }}
    />,
  );
  await pressButton('Cari');
  expect(screen.queryByText('Pilih Produk')).toBeNull();
  const field = screen.getByDisplayValue('ko');
  await userEvent.type(field, 'p', { submitEditing: true });
  expect(onChangeText).toHaveBeenCalledWith('kop');
  await pressButton('Cari');
  // One call comes from the keyboard's submit and one from the magnifier in the field. The empty
  // argument lists show that no press or submit event is passed on.
  expect(searchProduct?.mock.calls).toEqual([[], []]);
  await fireEvent(field, 'blur');
  expect(onBlur).toHaveBeenCalled();

  await pressButton('Tutup pencarian');
  expect(screen.getByText('Pilih Produk')).toBeOnTheScreen();
  await pressButton('Cari');
  await pressButton('Kembali');
  expect(screen.getByText('Pilih Produk')).toBeOnTheScreen();
  expect(closeSearch?.mock.calls).toEqual([[], []]);
  expect(goBack).not.toHaveBeenCalled();
  // With the search closed, the same label belongs to the bar's own back button, which does leave
  // the screen.
  await pressButton('Kembali');
  expect(goBack).toHaveBeenCalledTimes(1);
});
