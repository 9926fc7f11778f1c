/*
 * Checks how a look-up compares what was sent with the rows of a list, and which rows count as
 * gone. One record, `RINA`, serves both as the stored row and as the one from before.
 */
import { findAdded, isRemoved } from './listedChange';

const RINA = { _id: 'a', name: 'Rina', experience: 12, resume: 'files.example/1.pdf' };
const file = { uri: 'file:///cv.pdf', name: 'cv.pdf', type: 'application/pdf' };
/**
 * The form has texts where the record has numbers, so '12' must equal 12 and 'Rina ' be trimmed.
 * The file is an object and isn't compared.
 */
const form = (name: string, experience: string) => [
  ['name', name],
  ['experience', experience],
  ['resume', file],
];

test.each([
  ['the record that was sent', { name: 'Rina', experience: 12 }, [], true],
  ['the form that was sent', form('Rina ', '12'), [], true],
  ['another one', form('Rina', '13'), [], false],
  ['an equal one from before', form('Rina', '12'), [RINA], false],
])('%s is added: %s', (_, sent, before, isThere) => {
  expect(findAdded([RINA], sent, before)).toBe(isThere ? RINA : undefined);
});

const waits = { ...RINA, changes: { action: 'update', new_data: { name: 'Rina K' } } };

test('a record that waits for its deletion counts as gone', () => {
  // Only a waits for nothing, b for an update, c for its deletion, and d isn't in the list.
  const rows = [RINA, { ...waits, _id: 'b' }, { _id: 'c', changes: { action: 'delete' } }];
  expect(['a', 'b', 'c', 'd'].map((id) => isRemoved(rows, id))).toEqual([false, false, true, true]);
});
