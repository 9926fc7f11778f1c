/*
 * Checks the form's way from entry to sending: what blocks the main button, what the body holds,
 * what server documents and register entries turn into, and whether a draft gives back what was
 * put in. Most form cases start from `WHOLE`, which passes both pages, and change a few values
 * through `changeField`, so that the field checks run as they do for typed input.
 */
import { changeField } from '../../../foundation/form/fieldRule';
import type { LegalityDocument } from '../../../services/types/document';
import type { CompletionForm, CompletionValues } from '../types';
import { completionBody } from './completionBody';
import { enteredIn, toDraft, withEntered } from './draft';
import { FIELDS } from './fields';
import { firstMissing } from './firstMissing';
import { fromDocuments, fromRegister } from './sources';

const photo = (type = 'image/jpeg') => ({ uri: 'blob:1', name: 'foto.jpg', type, size: 10 });
/**
 * One postal code is enough to make `needsZipcode` ask for it; the case without postal codes
 * empties this list.
 */
const area = { district_id: 'd', city_id: 'c', province_id: 'p', zipcodes: ['40132'] };

/** What both pages accept, without a licence. */
const WHOLE: CompletionValues = {
  hasNib: false,
  companyName: 'Toko Maju Jaya',
  ktpInfo: '3175070101900001',
  npwpInfo: '101234567890000',
  nibInfo: '1234567890123',
  ktpImage: photo(),
  npwpImage: photo(),
  organizationType: 'cv',
  companyType: 'big',
  companyStatus: 'pkp',
  selOrgActivity: { value: 'activity', label: 'Batik' },
  address: 'Jl. Melati 1',
  phoneCompany: '81234567',
  selArea: { label: 'Jawa Barat, Kota Bandung, Coblong', value: area },
  selZipcode: { value: '40132', label: '40132' },
};

/** The form of a seller who enters all that, and these instead. */
const entered = (changes: CompletionValues = {}) =>
  Object.entries({ ...WHOLE, ...changes }).reduce<CompletionForm>(
    (form, [name, value]) => changeField(form, name, value),
    FIELDS,
  );

// Each row gives the changes to `WHOLE` and the name that `firstMissing` should report, undefined
// when nothing is in the way. The short numbers are one digit under the valid ones: 15 instead of
// 16 for the KTP, 14 instead of 15 for the NPWP. In the row with an unchecked licence the last day
// is the first gap, but the documents are still hidden, so the licence number is named instead.
// The landline passes because the phone number isn't among the checked names.
test.each<[string, CompletionValues, string | undefined]>([
  ['everything without a licence', {}, undefined],
  ['a short identity number', { ktpInfo: '317507010190000' }, 'KTP'],
  ['no tax number', { npwpInfo: '' }, 'NPWP'],
  ['a short tax number', { npwpInfo: '10123456789000' }, 'NPWP'],
  ['a short name', { companyName: 'Toko' }, 'Nama Perusahaan'],
  ['no identity photo', { ktpImage: null }, 'Foto KTP'],
  ['a licence that nobody has checked', { hasNib: true }, 'Nomor Induk Berusaha (NIB)'],
  [
    'a licence without its photo',
    { hasNib: true, accepted: true, isNIBLifetime: true },
    'Dokumen Nomor Induk Berusaha (NIB)',
  ],
  [
    'a licence without its last day',
    { hasNib: true, accepted: true, nibImage: photo() },
    'Berlaku Sampai',
  ],
  ['a licence for ever', { hasNib: true, nibImage: photo(), isNIBLifetime: true }, undefined],
  ['a whole profile', { steps: true }, undefined],
  ['a profile without address', { steps: true, address: '' }, 'Alamat'],
  ['a landline', { steps: true, phoneCompany: '2172345678' }, undefined],
  ['a profile without postal code', { steps: true, selZipcode: null }, 'Kode Pos'],
  [
    'an area without postal codes',
    {
      steps: true,
      selZipcode: null,
      selArea: { label: 'Papua', value: { ...area, zipcodes: [] } },
    },
    undefined,
  ],
])('with %s the main button waits for %s', (_, changes, missing) => {
  expect(firstMissing(entered(changes))?.name).toBe(missing);
});

/**
 * A Map keeps the last pair of a repeated name, which does no harm here, as these cases look at
 * names that occur once.
 */
const sent = (changes: CompletionValues) => new Map(completionBody(entered(changes)));

describe('the body', () => {
  test('without a licence', () => {
    // Two organizations, with 'b' first, show that each gets its own pair and that the order of
    // choosing stays.
    const selOrg = [{ value: 'b' }, { value: 'a' }];
    const body = completionBody(entered({ selOrg, selBumn: [{ value: 'c' }] }));
    // The names are compared on the list itself, since a Map would merge the two organizations and
    // hide the repetition.
    expect(body.map(([name]) => name).join(' ')).toBe(
      'organizations organizations support_companies company_name nik npwp_no nib business_entity_type company_category pkp_status business_activity business_fields address province city district zipcode identity_file npwp_file company_phone_number',
    );
    // Of the organizations 'b' and 'a' the Map keeps 'a'. The choices 'cv' and 'big' arrive as 2
    // and 6, the phone number 81234567 gets 62 in front, and the photo's size isn't part of the
    // file. `nib` is empty although `WHOLE` has a number, because `hasNib` is false.
    expect(new Map(body)).toEqual(
      new Map<string, unknown>([
        ['organizations', 'a'],
        ['support_companies', 'c'],
        ['company_name', 'Toko Maju Jaya'],
        ['nik', '3175070101900001'],
        ['npwp_no', '101234567890000'],
        ['nib', ''],
        ['business_entity_type', 2],
        ['company_category', 6],
        ['pkp_status', true],
        ['business_activity', 'activity'],
        ['business_fields', ''],
        ['address', 'Jl. Melati 1'],
        ['province', 'p'],
        ['city', 'c'],
        ['district', 'd'],
        ['zipcode', '40132'],
        ['identity_file', { uri: 'blob:1', name: 'foto.jpg', type: 'image/jpeg' }],
        ['npwp_file', { uri: 'blob:1', name: 'foto.jpg', type: 'image/jpeg' }],
        ['company_phone_number', '6281234567'],
      ]),
    );
  });

  test('with a licence, until a day or for ever', () => {
    const licence = { hasNib: true, nibImage: photo() };
    // Month 4 is May, and the time is half past midnight local time. In a zone ahead of UTC the
    // ISO text falls on 8 May, so the expected 2031-05-09 holds the formatting to the local day.
    const selDate = new Date(2031, 4, 9, 0, 30).toISOString();
    expect(sent(licence).get('nib')).toBe('1234567890123');
    expect(sent({ ...licence, selDate }).get('nib_valid_until')).toBe('2031-05-09');
    // The date is still filled in here, so its absence from the body comes from `isNIBLifetime`
    // alone; the photo is sent all the same.
    const forever = sent({ ...licence, selDate, isNIBLifetime: true });
    expect(forever.has('nib_valid_until')).toBe(false);
    expect(forever.has('nib_file')).toBe(true);
  });

  test('nobody is taxable without a tax number', () => {
    // `WHOLE` has the status 'pkp', so the false comes from the empty number.
    expect(sent({ npwpInfo: '' }).get('pkp_status')).toBe(false);
  });
});

const doc = (type: string, data: LegalityDocument['data']): LegalityDocument => ({ type, data });
const picture = (ending: string) => ({ name: `Document.${ending}`, type: `image/${ending}` });
/**
 * The dot and the dash in the number must go: the rows expect '1012345'.
 */
const stored = (doc_ref: string) => ({ doc_number: '10.1234-5', doc_ref, forever: true });

// The PDF sits on a host named jpg and the PNG in a folder named pdf, so only the ending of the
// address may decide. 'PNG' in capitals gives the type image/png while the address keeps its
// capitals. The licence that ran out in 2020 still counts as a licence, but its day is dropped; an
// entry with empty data counts as no licence.
test.each<[string, LegalityDocument[], CompletionValues]>([
  [
    'a photo',
    [doc('identity_file', stored('files.example/a.jpg'))],
    {
      ktpInfo: '1012345',
      ktpImage: { ...picture('jpg'), uri: 'https://files.example/a.jpg' },
    },
  ],
  ['a PDF', [doc('identity_file', stored('jpg.example/a.PDF'))], { ktpImage: undefined }],
  [
    'a deleted one',
    [doc('identity_file', { ...stored('f/a.png'), changes: { action: 'delete' } })],
    { ktpImage: null },
  ],
  [
    'a licence as PNG',
    [doc('nib_file', stored('files.example/pdf/a.PNG'))],
    {
      nibImage: { ...picture('png'), uri: 'https://files.example/pdf/a.PNG' },
      accepted: true,
      hasNib: true,
      nib: '1012345',
      isNIBLifetime: true,
    },
  ],
  [
    'a licence that has run out',
    [doc('nib_file', { doc_number: '1012345', valid_until: '2020-01-31 00:00:00' })],
    { hasNib: true, isNIBLifetime: false, selDate: undefined },
  ],
  ['no licence', [doc('nib_file', {})], { hasNib: false }],
  ['no list', [], {}],
])('the documents of the server: %s', (_, documents, expected) => {
  // The user is empty, so `fromProfile` adds nothing and the result comes from the documents.
  // `toMatchObject` compares the listed members and ignores others.
  expect(fromDocuments(documents, {})).toMatchObject(expected);
});

test('a server that sends null or a number where a text belongs does no harm', () => {
  // `as never` gets values past the types that the server isn't supposed to send. The members are
  // there though they are null, so the licence still counts as given.
  const data = { doc_number: null, doc_ref: null, valid_until: null } as never;
  const documents = [doc('identity_file', data), doc('npwp_file', data), doc('nib_file', data)];
  // The phone number is a number with the country code: 6281234567 must become the text
  // '81234567'.
  const user = { seller: { name: null, address: 7, phone_number: 6281234567 } } as never;
  expect(fromDocuments(documents, user)).toMatchObject({
    companyName: undefined,
    address: '7',
    phoneCompany: '81234567',
    ktpInfo: undefined,
    hasNib: true,
  });
  // The entry with a null value and the null entry must vanish, the number 912 must become text,
  // and the name must lose its extra spaces.
  const entries = [
    { field: 'id_number', value: null },
    { field: 'nib_number', value: 912 },
    { field: 'npwp_number', value: '10.123.456.7-890.000' },
    { field: 'company_name', value: 'CV  12 ' },
    null,
  ];
  expect(fromRegister(entries)).toEqual([
    ['nibInfo', '912'],
    ['npwpInfo', '101234567890000'],
    ['companyName', 'CV 12'],
  ]);
  // Anything but a list counts as an empty one.
  expect(fromRegister({})).toEqual([]);
});

test('a draft gives back what was entered, with what was said of it, and nothing else', () => {
  // 'Toko' is too short, so this form carries an error and a message that must survive the round
  // trip.
  const form = entered({ companyName: 'Toko', hasNib: true, isNIBLifetime: true, steps: true });
  expect(enteredIn(toDraft(form))).toEqual(form);
  const { companyName, nibImage, selOrg } = FIELDS;
  // `nibImage` is null in FIELDS, yet it must come back: naming a field makes it held, even when
  // it is empty.
  const draft = withEntered({}, FIELDS, ['companyName', 'nibImage']);
  expect(enteredIn(draft)).toEqual({ companyName, nibImage });
  // Adding `selOrg` must leave the two earlier fields in the draft.
  expect(enteredIn(withEntered(draft, FIELDS, ['selOrg']))).toEqual({
    companyName,
    nibImage,
    selOrg,
  });
  expect(enteredIn({})).toEqual({});
});
