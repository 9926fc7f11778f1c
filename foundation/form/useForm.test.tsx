/*
 * Drives useForm through a mounted hook and reads back what a change leaves in value, error and
 * message. The handle from open looks up the hook's current result at each call, so that an
 * expectation after a change sees the new state. Changes go through act, which has to be awaited
 * before anything is read. The two tables at the end need no hook: they call the functions that
 * decide whether a form may be sent.
 */
import { renderHook, act } from '@testing-library/react-native';
import { settle } from '../../testing/time';
import { validateDisabledButton } from './disabledButton';
import { initialForm, isSubmitDisabled, type FormState } from './formState';
import { useForm } from './useForm';
import { firstFailing } from './validationResult';

const field = (more: object) => ({ ...initialForm, ...more });

/** A mounted form: what the seller's changes make of it. */
async function open(fields: FormState) {
  const { result, rerender } = await renderHook((initial: FormState) => useForm(initial), {
    initialProps: fields,
  });
  return {
    rerender,
    get form() {
      return result.current[0];
    },
    message: (key: string) => result.current[0][key]?.message,
    change: (key: string, value?: unknown) => act(async () => result.current[1](key, value)),
    setRequired: (key: string, on: boolean) => act(async () => result.current[2](key, on)),
    calls: () => result.current,
    leave: (key: string) =>
      act(async () => {
        result.current.bind(key).onBlur();
        // The blur handler of formInputs waits 200 ms before it has the field checked; 250
        // outlasts that timer.
        await settle(250);
      }),
    fillWith: (values: object) => act(async () => result.current.fill(values)),
    validate: () => act(async () => result.current.validate()),
  };
}

// 13 digits pass as nib and 14 don't; the leading 0 counts because the value stays text. 'kurang '
// is cut to 6 characters, short of 10. The optional email isn't judged, as a rule that belongs to
// a key holds for required fields only.
test.each([
  ['nib', { field: 'NIB' }, '123', 'NIB minimum 13 karakter'],
  ['nib', { field: 'NIB' }, `0${'1'.repeat(13)}`, 'NIB maksimum 13 karakter'],
  ['nib', { field: 'NIB' }, `0${'1'.repeat(12)}`, ''],
  ['luas_tanah', { label: 'Luas Tanah' }, '1'.repeat(17), 'Luas Tanah maksimum 16 digit'],
  ['reason', {}, '', 'Alasan wajib diisi'],
  ['reason', {}, 'kurang ', 'Alasan minimum 10 karakter'],
  ['courier', { label: 'Nama Kurir' }, '', 'Nama Kurir wajib diisi'],
  ['courier', { label: 'Nama Kurir', field: 'Nama kurir' }, null, 'Nama kurir wajib diisi'],
  ['phone', {}, '0812 34567', 'Nomor HP tidak sesuai'],
  ['file', { label: 'Berkas' }, { size: 2_000_001 }, 'Ukuran Berkas maksimum 2 MB'],
  ['email', { required: false }, 'no address', ''],
])('%s %j with %j says "%s"', async (key, more, value, message) => {
  const screen = await open({ [key]: field(more) });
  await screen.change(key, value);
  expect(screen.form[key]).toMatchObject({ message, error: message !== '' });
});

test('of two changes in one event both count, and other fields stay the same records', async () => {
  const screen = await open({ name: field({}), city: field({}), email: field({}) });
  const { email } = screen.form;
  // `change` is taken once, before either call, so the second must build on the first one's result
  // and not on the form of that render.
  await act(async () => {
    const [, change] = screen.calls();
    change('name', '  Ani');
    change('city', 'Bandung');
  });
  expect(screen.form.name?.value).toBe('Ani');
  expect(screen.form.city?.value).toBe('Bandung');
  // The identity matters, not just the content: the props of an input are memoized by its field
  // record.
  expect(screen.form.email).toBe(email);
});

test.each([
  ['Budi Santoso ', 'Budi Santoso'],
  [' Budi  Santoso', 'Budi Santoso'],
  ['Isi paket:\n  - 2 pcs ', 'Isi paket:\n  - 2 pcs'],
  ['   ', ''],
])('of "%s" the input shows each blank, and "%s" is checked and sent', async (typed, meant) => {
  // Fails for other texts than the tidied one, so an empty message shows which of them was
  // checked. '   ' becomes empty, and an optional empty field skips its check.
  const check = (text: string) => firstFailing([text !== meant, 'salah']);
  const screen = await open({
    name: field({ check, required: false }),
    password: field({ keepsBlanks: true }),
  });
  await screen.change('name', typed);
  expect(screen.form.name).toMatchObject({ value: meant, message: '' });
  expect(screen.calls().bind('name').value).toBe(typed);
  // The record comes again while he types on.
  await screen.fillWith({ name: meant });
  expect(screen.calls().bind('name').value).toBe(typed);
  await screen.change('password', typed);
  expect(screen.form.password?.value).toBe(typed);
});

test('a field asks for its text until it may stay empty', async () => {
  const screen = await open({ receipt_number: field({ label: 'No. Resi' }) });
  expect(isSubmitDisabled(screen.form)).toBe(true);
  await screen.change('@revalidate');
  expect(screen.message('receipt_number')).toBe('No. Resi wajib diisi');
  await screen.setRequired('receipt_number', false);
  expect(screen.form.receipt_number).toMatchObject({ required: false, error: false, message: '' });
});

test('a banner that is too large leaves the one that is there', async () => {
  const banner = [{ fileSize: 1 }];
  const screen = await open({ banner_image: field({ label: 'Banner', value: banner }) });
  // Over the 10_000_000 that FILE_LIMITS sets for this key. The error speaks of the new file while
  // `value` keeps the old one.
  await screen.change('banner_image', [{ fileSize: 10_485_761 }]);
  expect(screen.form.banner_image).toMatchObject({
    value: banner,
    message: 'Ukuran Banner maksimum 10 MB',
  });
});

test('the confirmation is held against the password typed before', async () => {
  const screen = await open({ password: field({}), confirm_password: field({}) });
  await act(async () => {
    // The rule for confirm_password reads the password out of the form, so this change must
    // already be in it when the next one is checked.
    screen.calls()[1]('password', 'Rahasia123');
    screen.calls()[1]('confirm_password', 'Rahasia12');
  });
  expect(screen.message('confirm_password')).toMatch(/harus sama$/);
});

test('a form can be replaced, and go back to the fields that the screen gives now', async () => {
  const screen = await open({ name: field({ value: 'first' }) });
  const other = { name: field({ value: '1', error: true, message: 'salah' }) };
  await screen.change('@override', other);
  // The very record that was given: an override checks nothing, so its error and message come
  // along as they are.
  expect(screen.form).toBe(other);
  await screen.rerender({ name: field({ value: 'second' }) });
  // The hook has been given 'second' by now, and a reset takes that, not the fields it was mounted
  // with.
  await screen.change('@reset');
  expect(screen.form.name?.value).toBe('second');
});

/**
 * The order of the pairs matters: 'dua' is neither a number nor four characters long, and the
 * first failing pair gives the message. `name` is empty for a field without names, hence the
 * messages that begin with a blank.
 */
const isYear = (text: string, name: string) =>
  firstFailing([!/^\d+$/.test(text), `${name} harus angka`], [text.length !== 4, 'Tahun salah']);

// An optional field's own check runs once it is filled: '20' is judged, '' is not. '  2020'
// reaches the check as '2020', whereas keepsBlanks leaves the blank in, which the test for digits
// refuses.
test.each([
  [{ label: 'Tahun' }, '', 'Tahun wajib diisi'],
  [{ label: 'Tahun', field: 'Tahun pajak' }, 'dua', 'Tahun pajak harus angka'],
  [{ required: false }, '20', 'Tahun salah'],
  [{ required: false }, '', ''],
  [{}, '  2020', ''],
  [{ keepsBlanks: true }, ' 2020', ' harus angka'],
])('a field with a check of its own and %j says of "%s" "%s"', async (more, value, message) => {
  // The key has a rule, too, which the field's own check replaces.
  const screen = await open({ email: field({ ...more, check: isYear }) });
  await screen.change('email', value);
  expect(screen.form.email).toMatchObject({ message, error: message !== '' });
});

const isLater = (until: string, _: string, { from }: FormState) =>
  firstFailing([until < String(from?.value), 'Akhir sebelum awal']);

test('a check sees the other fields', async () => {
  const screen = await open({ from: field({}), until: field({ check: isLater }) });
  await screen.change('from', '2025');
  await screen.change('until', '2024');
  expect(screen.message('until')).toBe('Akhir sebelum awal');
});

test('an empty field speaks as it is left, where that is asked for', async () => {
  const screen = await open({
    name: field({ label: 'Nama', checksOnBlur: true }),
    city: field({ label: 'Kota' }),
  });
  await screen.leave('name');
  await screen.leave('city');
  expect([screen.message('name'), screen.message('city')]).toEqual(['Nama wajib diisi', '']);

  // What the server has said of the text stays until the text changes.
  await screen.change('name', 'Ani');
  await act(async () => screen.calls().amend('name', { error: true, message: 'Terpakai' }));
  // Leaving a field whose error is set checks nothing; a new check would accept 'Ani' and wipe the
  // message.
  await screen.leave('name');
  expect(screen.message('name')).toBe('Terpakai');
  await screen.change('name', 'Anis');
  expect(screen.message('name')).toBe('');
});

test('a form knows whether it differs from what it was filled with', async () => {
  const photo = [{ uri: 'a' }];
  const screen = await open({ name: field({ check: isYear }), photo: field({ value: null }) });
  await screen.fillWith({ name: 'tua', photo });
  // Filling doesn't check, so 'tua' gets no message although isYear refuses it.
  expect(screen.form.name).toMatchObject({ value: 'tua', message: '' });
  expect(screen.calls().isChanged).toBe(false);
  await screen.change('name', '2020');
  expect(screen.calls().isChanged).toBe(true);
  await screen.change('name', 'tua');
  // A new array with the same content: values are compared by their JSON, so this is no change.
  await screen.change('photo', [{ uri: 'a' }]);
  expect(screen.calls().isChanged).toBe(false);
  await screen.change('photo', [{ uri: 'b' }]);
  const { hasChanged } = screen.calls();
  expect([hasChanged('name'), hasChanged('photo')]).toEqual([false, true]);
});

const isUpTo = (max: string, _: string, { min }: FormState) =>
  firstFailing([max.length > 2, 'terlalu besar'], [max < String(min?.value), 'di bawah minimum']);

test('a stored value that stays as it is is not judged, a new one is', async () => {
  const screen = await open({
    name: field({ check: isYear }),
    city: field({ label: 'Kota' }),
    min: field({ value: '1' }),
    max: field({ value: '5', check: isUpTo }),
  });
  await screen.fillWith({ name: 'Toko  tua ', city: '' });
  await screen.leave('name');
  // Only a filled stored value is excused from its rule, so validate fails for the empty city and
  // not for the name.
  expect([await screen.validate(), screen.message('name')]).toEqual([false, '']);
  expect(screen.message('city')).toBe('Kota wajib diisi');
  await screen.change('city', 'Solo');
  expect(await screen.validate()).toBe(true);

  await screen.change('name', 'Toko tu');
  expect(screen.message('name')).toBe(' harus angka');
  // Typed away and back.
  await screen.change('name', 'Toko  tua ');
  // An entry equal to the stored text isn't tidied, so its blanks return and the name is excused
  // again.
  expect(await screen.validate()).toBe(true);
  expect(screen.form.name?.value).toBe('Toko  tua ');

  // What he has changed beside it can make it wrong.
  await screen.change('min', '7');
  // The stored max '5' was right beside the stored min '1', so nothing excuses it now that min is
  // '7'. Changing min checked min alone; max gets its message from validate.
  expect(await screen.validate()).toBe(false);
  expect(screen.message('max')).toBe('di bawah minimum');
});

// A Date counts as filled in the ordinary mode, but with 'either' it is an object without members
// and not acceptable. A form without fields has nothing that blocks and nothing acceptable either,
// hence false and true.
test.each([
  [{ a: field({ value: false }) }, false, false],
  [{ a: field({ value: 0 }) }, true, false],
  [{ a: field({ value: [], required: false }) }, true, true],
  [{ a: field({ value: { id: 1 } }) }, false, false],
  [{ a: field({ value: new Date() }) }, false, true],
  [{ a: field({ value: 'x', error: true }), b: field({ value: 'y' }) }, true, false],
  [{}, false, true],
])('%j is blocked: %s, with one of its fields enough: %s', (form, ordinary, either) => {
  expect(isSubmitDisabled(form)).toBe(ordinary);
  expect(isSubmitDisabled(form, 'either')).toBe(either);
});

// `optional` is looked at before `present`: where 'a' is in both, its error makes the form
// incomplete although the entry is there. For `present` alone, b passes with an empty value.
test.each([
  [{ a: { value: '' } }, [], [], true],
  [{ a: { value: 'x', error: true } }, [], [], true],
  [{ a: { checked: false } }, [], [], true],
  [{ a: { label: 'only' }, b: { value: 1 } }, [], [], false],
  [{ a: { value: '' } }, ['a'], [], false],
  [{ a: { value: 'x', error: true } }, ['a'], ['a'], true],
  [{ a: null, b: { value: '' } }, [], ['b'], false],
  [{ a: null }, [], ['a'], true],
  [undefined, [], [], false],
])('%j (optional %j, present %j) is incomplete: %s', (form, optional, present, wanted) => {
  expect(validateDisabledButton(form, optional, present)).toBe(wanted);
});
