import type { LegalityDocument } from '../../../services/types/document';
import type { CompletionForm } from '../types';
import { canGoOn } from './canGoOn';
import { choose, setAddressForm, setDocForm, toggle } from './changes';
import { completionBody } from './completionBody';
import { emptyForm } from './emptyForm';
import { keepEdits } from './keepEdits';
import { fromDocuments, fromRegister } from './sources';

const photo = (type = 'image/jpeg') => ({ uri: 'blob:1', name: 'foto.jpg', type, size: 10 });

/** A form that both pages accept, answered with "Tidak". */
function wholeForm(changes: Partial<CompletionForm> = {}): CompletionForm {
  let form = emptyForm();
  form = setDocForm(form, 'companyName', 'Toko Maju Jaya');
  form = setDocForm(form, 'ktpInfo', '3175070101900001');
  form = setDocForm(form, 'npwpInfo', '101234567890000');
  form = setDocForm(form, 'nibInfo', '1234567890123');
  form = setAddressForm(form, 'phoneCompany', '81234567');
  const value = { district_id: 'd', city_id: 'c', province_id: 'p', zipcodes: ['40132'] };
  return {
    ...form,
    hasNib: { nohave: true, have: false },
    ktpImage: photo(),
    npwpImage: photo(),
    organizationType: choose(form.organizationType, 'cv'),
    companyType: choose(form.companyType, 'big'),
    companyStatus: choose(form.companyStatus, 'pkp'),
    selOrgActivity: { value: 'activity', label: 'Batik' },
    selArea: { label: 'Jawa Barat, Kota Bandung, Coblong', value },
    selZipcode: { value: '40132', label: '40132' },
    ...changes,
  };
}

const YES = { nohave: false, have: true };

describe('the main button', () => {
  const without = (name: 'companyName' | 'ktpInfo' | 'npwpInfo', text = '') =>
    setDocForm(wholeForm(), name, text);
  test.each<[string, CompletionForm, boolean]>([
    ['everything without a licence', wholeForm(), true],
    ['a short identity number', without('ktpInfo', '317507010190000'), true],
    ['no tax number', without('npwpInfo'), false],
    ['a short tax number', without('npwpInfo', '10123456789000'), false],
    ['a short name', without('companyName', 'Toko'), false],
    ['no identity photo', wholeForm({ ktpImage: null }), false],
    ['a licence without its photo', wholeForm({ hasNib: YES }), false],
    ['a licence with its photo', wholeForm({ hasNib: YES, nibImage: photo() }), true],
    ['a whole profile without address', wholeForm({ steps: true }), true],
    ['a profile without postal code', wholeForm({ steps: true, selZipcode: null }), false],
  ])('with %s', (_, form, isEnabled) => {
    expect(canGoOn(form)).toBe(isEnabled);
  });
});

const sent = (form: CompletionForm) => new Map(completionBody(form));

describe('the body', () => {
  test('without a licence', () => {
    const selOrg = [{ value: 'b' }, { value: 'a' }];
    const body = completionBody(wholeForm({ selOrg, selBumn: [{ value: 'c' }] }));
    expect(body.map(([name]) => name).join(' ')).toBe(
      'organizations organizations support_companies company_name nik npwp_no nib business_entity_type company_category pkp_status business_activity business_fields address province city district zipcode identity_file npwp_file company_phone_number',
    );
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
        ['address', ''],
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
    const form = wholeForm({
      hasNib: YES,
      nibImage: photo(),
      selDate: new Date(2031, 4, 9, 0, 30).toISOString(),
    });
    expect(sent(form).get('nib')).toBe('1234567890123');
    expect(sent(form).get('nib_valid_until')).toBe('2031-05-09');
    expect(sent({ ...form, isNIBLifetime: true }).has('nib_valid_until')).toBe(false);
    expect(sent({ ...form, isNIBLifetime: true }).has('nib_file')).toBe(true);
  });

  test('nobody is taxable without a tax number', () => {
    expect(sent(setDocForm(wholeForm(), 'npwpInfo', '')).get('pkp_status')).toBe(false);
  });
});

const doc = (type: string, data: LegalityDocument['data']): LegalityDocument => ({ type, data });
const stored = (doc_ref: string) => ({ doc_number: '10.1234-5', doc_ref, forever: true });

describe('the documents of the server', () => {
  test.each<[string, LegalityDocument[], Partial<CompletionForm>]>([
    [
      'a photo',
      [doc('identity_file', stored('files.example/a.jpg'))],
      {
        ktpImage: {
          name: 'Document.jpg',
          type: 'image/jpg',
          uri: 'https://files.example/a.jpg',
        },
      },
    ],
    ['a PDF', [doc('identity_file', stored('files.example/a.pdf'))], { ktpImage: null }],
    [
      'a deleted one',
      [doc('identity_file', { ...stored('f/a.png'), changes: { action: 'delete' } })],
      { ktpImage: null },
    ],
    [
      'a licence as PNG',
      [doc('nib_file', stored('files.example/a.png'))],
      { nibImage: null, accepted: true, hasNib: YES, isNIBLifetime: true },
    ],
    ['no licence', [doc('nib_file', {})], { hasNib: { nohave: true, have: false } }],
    ['no list', [], { hasNib: { nohave: false, have: false } }],
  ])('%s', (_, documents, expected) => {
    expect(fromDocuments(emptyForm(), documents, {})).toMatchObject(expected);
  });

  test('numbers are taken over as digits, and nothing that the seller typed meanwhile is lost', () => {
    const opened = emptyForm();
    const now = setDocForm(opened, 'companyName', 'Toko Maju');
    const documents = [doc('npwp_file', stored('f/a.jpg')), doc('nib_file', stored('f/a.jpg'))];
    const told = fromDocuments(now, documents, { seller: { name: 'Nama Lama', address: 'Jl. A' } });
    const { formDoc, formNib, formAddress } = keepEdits(opened, now, told);
    expect(formDoc.companyName.value).toBe('Toko Maju');
    expect(formDoc.npwpInfo.value).toBe('1012345');
    expect(formNib.npwp.value).toBe('1012345');
    expect(formAddress.address.value).toBe('Jl. A');
  });
});

test('the register fills the documents, a missing address empties the address', () => {
  const before = setAddressForm(emptyForm(), 'address', 'Jl. Lama');
  const entries = [{ field: 'id_number', value: '317' }, { field: 'company_address' }, {}];
  const { formDoc, formAddress } = fromRegister(before, entries);
  expect(formDoc.ktpInfo).toMatchObject({ value: '317', message: 'KTP minimum 16 digit' });
  expect(formAddress.address.value).toBe('');
});

test('a second press takes a choice back', () => {
  const [a, b] = [{ value: 'a' }, { value: 'b' }];
  expect(toggle([a, b], { value: 'a' })).toEqual([b]);
  expect(toggle([b], a)).toEqual([b, a]);
});
