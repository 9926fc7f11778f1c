import * as areas from './index';

const CASES = Object.values(areas).flat();

test.each(CASES)('when $name and no answer comes, the screen tells the truth', async (lost) => {
  const { write, open, press, truth } = lost;
  const app = await open();
  const { control } = app.market;
  const sent = () => control.requests(write.path).filter(({ method }) => method === write.method);
  const before = sent().length;
  control.route({ ...write, drop: 'after', times: 1 });
  await press(app);
  await truth(app);
  // Nothing was changed twice, and nothing says that it failed.
  expect(sent()).toHaveLength(before + 1);
  expect(app.sees(/Koneksi Anda terputus|Gagal|gagal/)).toBe(false);
});
