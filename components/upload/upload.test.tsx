/*
 * Renders the upload fields and picker sheets and checks what they show and what they hand to
 * their callbacks. Some tests pass ready-made data straight to a field; others queue files in a
 * fake device, whose answers the presses then use up in order. That device also records what it
 * was asked for and what it opened, so a test can look at both ends. Fake timers run throughout,
 * because notices and sheets depend on delays.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import type { PickedFile } from '../../platform/files/files';
import { fileOf, openDevice } from '../../testing/device';
import { settle } from '../../testing/time';
import { NoticeHost } from '../notices/NoticeHost';
import { FormUpload } from './FormUpload';
import { FormUploadFile } from './FormUploadFile';
import { ModalFile } from './ModalFile';
import { ModalFileTrx } from './ModalFileTrx';

// The fixed date in the invoice test needs these too: jest.setSystemTime works on the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The size is also part of the uri, so photos of different sizes get different addresses.
 */
const photo = (fileSize: number) => ({ uri: `blob:${fileSize}`, fileSize, type: 'image/png' });
const pdf = (name: string, size = 10): PickedFile => ({
  uri: `blob:${name}`,
  name,
  size,
  type: 'application/pdf',
});

// The mixed lists show that neither the sum nor the largest photo counts: 6,000,000 then 1,000,000
// bytes shows no line, while the reverse order does. Exactly 5,000,000 still fits.
test.each([
  [[5_000_000], false],
  [[6_000_000], true],
  [[6_000_000, 1_000_000], false],
  [[1_000_000, 6_000_000], true],
])('photos of %j bytes: the last one decides the size line', async (sizes, isShown) => {
  await render(<FormUpload multiple data={{ didCancel: false, assets: sizes.map(photo) }} />);
  expect(screen.queryAllByText('Ukuran File melebihi 5MB')).toHaveLength(isShown ? 1 : 0);
});

// A cancelled pick counts as no file, so the first press reaches onPress. The second press, on the
// disabled field, must add nothing, which is why the count is still 1 at the end.
test('a field without a file opens the picker, unless it waits for a number', async () => {
  const onPress = jest.fn();
  await render(<FormUpload title="Foto KTP" data={{ didCancel: true }} onPress={onPress} />);
  await userEvent.press(screen.getByText('Klik untuk upload gambar'));
  await screen.rerender(<FormUpload title="Foto KTP" disabled onPress={onPress} />);
  await userEvent.press(screen.getByText('Klik untuk upload gambar'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/Silahkan input nomor KTP terlebih dahulu/)).toBeOnTheScreen();
});

/**
 * Stands in for a screen that owns the list. Each press takes the next entry off `picks`, changing
 * the caller's array, and an exhausted array gives null. A refusal reported through checkFailure
 * turns the second field's data from null into an empty list, so the flag outlives the removal of
 * the file itself.
 */
function Certificate({ picks }: { picks: (PickedFile[] | null)[] }) {
  const [data, setData] = useState<PickedFile[] | null>(null);
  const [isRefused, setRefused] = useState(false);
  return (
    <>
      <FormUploadFile
        isTKDN
        maxFile={5}
        // A new list at every render, as some screens hand it over.
        data={data && [...data]}
        onPress={() => setData(picks.shift() ?? null)}
        deleteFile={() => setData(null)}
        checkFailure={setRefused}
      />
      <FormUploadFile data={isRefused ? [] : null} />
    </>
  );
}

/**
 * Both fields of Certificate can show the same prompt, and getByText throws on two matches. The
 * first match is the field that has an onPress. getAllByText throws when it finds nothing, so the
 * check never skips a press silently.
 */
async function pressFirst(text: string) {
  const [button] = screen.getAllByText(text);
  if (button) await userEvent.press(button);
}

// The two sizes sit on either side of the limit: 5,000,001 bytes is refused and 5,000,000 is kept.
// After the refusal the list is null again, yet the line must still be there; only the second pick
// clears it.
test('a certificate that is too large is taken out, and its line stays until a good one', async () => {
  const picks = [[pdf('besar.pdf', 5_000_001)], [pdf('pas.pdf', 5_000_000)]];
  await render(<Certificate picks={picks} />);
  await pressFirst('Klik untuk upload dokumen');
  expect(screen.queryByText('besar.pdf')).toBeNull();
  expect(screen.getByText('File melebihi 5 MB')).toBeOnTheScreen();
  await pressFirst('Klik untuk upload dokumen');
  expect(screen.getByText('pas.pdf')).toBeOnTheScreen();
  expect(screen.queryByText('File melebihi 5 MB')).toBeNull();
});

// One PDF anywhere in the list is enough to keep the line away, even behind a file of another
// type.
test.each([
  ['a spreadsheet', [{ uri: 'a', name: 'a.xls', type: 'application/vnd.ms-excel' }], true],
  ['a PDF among others', [{ uri: 'a', name: 'a.xls', type: 'x' }, pdf('b.pdf')], false],
])('%s: the format line', async (_, data, isShown) => {
  await render(<FormUploadFile data={data} />);
  expect(screen.queryAllByText('Format lampiran tidak sesuai')).toHaveLength(isShown ? 1 : 0);
});

/**
 * The empty act lets promises that the press started resolve, and their state updates land, before
 * the next step looks at the screen.
 */
const press = async (label: string) => {
  await userEvent.press(screen.getByText(label));
  await act(async () => {});
};

// Four presses meet four answers, but onSelect is called only twice: the empty gallery answer is a
// cancel, and the first document is one byte over 5 × 1,000,000.
test('the picker hands on photos and documents, but no cancel and no document over its limit', async () => {
  // The order matters: camera, gallery, then the two document picks. A file made without a size
  // has 10 bytes, as the expected photo below shows.
  const device = openDevice(
    [fileOf('a.png', 'image/png')],
    [],
    [fileOf('b.pdf', 'application/pdf', 5_000_001)],
    [fileOf('c.pdf', 'application/pdf', 5_000_000)],
  );
  const onSelect = jest.fn();
  await render(
    <>
      <ModalFile open justImage onSelectDocument={onSelect} />
      <NoticeHost renderToastType={{}} />
    </>,
  );
  await press('Kamera');
  await press('Galeri');
  await press('Dokumen');
  // The notice appears 100 ms after the refusal, so it has to be waited for. NoticeHost is
  // rendered beside the sheet because it is what draws it.
  expect(await screen.findByText('File terlalu besar, maksimum 5 MB.')).toBeOnTheScreen();
  await press('Dokumen');
  expect(onSelect.mock.calls).toEqual([
    [[expect.objectContaining({ fileName: 'a.png', fileSize: 10 })]],
    [[expect.objectContaining({ name: 'c.pdf', size: 5_000_000 })]],
  ]);
  // With justImage even the document choice asks for images. The fake device hands over its queued
  // PDF regardless of that filter.
  expect(device.asked.at(-1)?.accept).toBe('image/*');
});

// A blob address reaches the device; one that holds code opens nothing at all.
test.each([
  ['blob:faktur', ['blob:faktur']],
  ['javascript:alert(1)', []],
])('“Lihat file” for a file at %s', async (uri, opened) => {
  const device = openDevice();
  // The uri must come after the spread, or the one that pdf() builds from the name would replace
  // the case's own.
  await render(<FormUpload data={[{ ...pdf('faktur.pdf'), uri, name: 'faktur.pdf', size: 10 }]} />);
  await userEvent.press(screen.getByLabelText('Lihat file'));
  await act(async () => {});
  expect(device.opened).toEqual(opened);
});

// One mounted sheet goes from loading to failure to success, as it would while a request runs and
// is tried again. The count at the end covers both closing presses, so just one of them may
// refresh.
test('sending a document opens one dialog for each outcome', async () => {
  const onRefresh = jest.fn();
  const sheet = (data: object) => <ModalFileTrx data={data} onRefresh={onRefresh} />;
  await render(sheet({ isLoading: true }));
  await screen.rerender(sheet({ isError: true, message: 'Server penuh' }));
  expect(screen.getByText('Gagal Kirim Dokumen')).toBeOnTheScreen();
  expect(screen.getByText('Server penuh')).toBeOnTheScreen();
  await press('Mengerti');
  await screen.rerender(sheet({ isSuccess: true }));
  await press('Selesai');
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

// The file has 7,000,000 bytes, so the 5 MB limit of the picker test doesn't hold here. The number
// is required but not handed on: onSelect gets the list of files and the date alone.
test('a tax invoice needs a PDF, a date and 16 digits, and gives the first two', async () => {
  // Months count from 0, so this is 5 January 2027. The day chosen below, 04, therefore becomes
  // 2027-01-04. Noon keeps a shift of a few hours from changing the day.
  jest.setSystemTime(new Date(2027, 0, 5, 12));
  openDevice([fileOf('faktur.pdf', 'application/pdf', 7_000_000)]);
  const onSelect = jest.fn();
  const sheet = <ModalFileTrx open isModalPajak data={{}} onSelectDocument={onSelect} />;
  await render(sheet);
  await press('Dokumen');
  await settle(1000);
  await press('Pilih Dokumen');
  await press('Pilih tanggal faktur pajak');
  await userEvent.press(screen.getByRole('radio', { name: '04' }));
  await userEvent.press(screen.getByRole('button', { name: 'Pilih Tanggal' }));
  const number = screen.getByPlaceholderText('Nomor Faktur Pajak');
  // Fifteen digits, one short, so the first Simpan must do nothing. Typing 6 later appends to them
  // and makes sixteen.
  await userEvent.type(number, '123456789012345');
  await press('Simpan');
  expect(onSelect).not.toHaveBeenCalled();
  await userEvent.type(number, '6');
  await press('Simpan');
  expect(onSelect.mock.calls).toEqual([
    [[expect.objectContaining({ name: 'faktur.pdf' })], '2027-01-04'],
  ]);
});
