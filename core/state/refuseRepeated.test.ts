import { refuseRepeated } from './refuseRepeated';

const ROWS = [
  { _id: 'a', name: 'Rina', experience: 12, resume: 'files.example/1.pdf' },
  { _id: 'b' },
];
const file = { uri: 'file:///cv.pdf', name: 'cv.pdf', type: 'application/pdf' };

test.each([
  [{ name: 'Rina', experience: 12 }, true],
  [
    [
      ['name', 'Rina '],
      ['experience', '12'],
      ['resume', file],
    ],
    true,
  ],
  [
    [
      ['name', 'Rina'],
      ['experience', '13'],
      ['resume', file],
    ],
    false,
  ],
  [{ name: 'Agus', experience: 12 }, false],
])('%j is listed: %s', (record, isThere) => {
  const look = () => refuseRepeated(ROWS, record);
  if (isThere) expect(look).toThrow(/^Data yang sama sudah ada/);
  else expect(look).not.toThrow();
});
