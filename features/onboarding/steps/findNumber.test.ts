/*
 * Pins down how numbers are found in the text blocks of a photo. The name must come before the
 * number, and a later naming wins over an earlier one.
 */
import { findKtp, findNib, findNpwp } from './findNumber';

const NIB = '9120304056781';
const OTHER = '8120011223344';

// Each row gives the case, the finder, the blocks in reading order and the expected result. Too
// few digits give undefined, yet one digit too many is returned whole.
test.each([
  ['in the paragraph after the name', findNib, ['NOMOR INDUK BERUSAHA', NIB], NIB],
  ['before a date', findNib, [`Nomor Induk Berusaha: ${NIB} 12/08/2019`], NIB],
  ['after a shorter number', findNib, [`Nomor Induk 12 ${NIB}`], undefined],
  ['named twice', findNib, ['nomor induk', NIB, 'Induk Berusaha', OTHER], OTHER],
  ['too short', findNib, ['Nomor Induk Berusaha 123', '912030405678'], undefined],
  ['one digit too long', findNib, ['Nomor Induk Berusaha', `${NIB}0`], `${NIB}0`],
  ['without its name', findNib, ['PEMERINTAH', NIB], undefined],
  ['of an identity card', findKtp, ['NIK : 3175070101900001'], '3175070101900001'],
  ['of an identity card, too short', findKtp, ['NIK : 317507010190000'], undefined],
  ['of a tax card', findNpwp, ['NPWP: 10.123.456.7-890.000'], '10.123.456.7-890.000'],
  ['of a tax card without colon', findNpwp, ['NPWP 10.123', 'x'], 'NPWP 10.123'],
  ['on an empty photo', findNpwp, [], undefined],
])('a number %s', (_, find, texts, found) => {
  expect(find(texts.map((text) => ({ text })))).toBe(found);
});
