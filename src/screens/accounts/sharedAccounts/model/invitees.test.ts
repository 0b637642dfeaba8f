import { SharedAccountErrorCodes } from '../SharedAccountErrors';
import { findInviteeRefusal, mergeInviteesAndResponse, searchPhoneBook } from './invitees';

const entry = (name: string, number: string, countryCode = '+852') => ({
  key: name,
  name,
  phoneNumber: { countryCode, number },
});
const [ann, bo, cy, di] = [
  entry('Ann Lo', '55501001'),
  entry('Bo', '55501002'),
  entry('Cy', '55501003'),
  entry('Di', '55501004'),
];

test.each([
  [[ann, bo, cy, di], ann, SharedAccountErrorCodes.maxCountExceeded],
  [[ann], entry('Annie', '55501001', '852'), SharedAccountErrorCodes.duplicatePhoneNumber],
  [[ann], di, SharedAccountErrorCodes.ownNumber],
  [[ann, bo], cy, undefined],
])('refuses a fifth, a repeated and the own number (%#)', (invitees, added, refusal) => {
  expect(findInviteeRefusal(invitees, added, di.phoneNumber)).toBe(refusal);
});

test.each([
  [' - ', ['Ann Lo', 'Bo']],
  ['NNL', ['Ann Lo']],
  ['852 5550-1002', ['Bo']],
])('searches the phone book for "%s"', (text, names) => {
  expect(searchPhoneBook([ann, bo], [], text).map(({ name }) => name)).toEqual(names);
});

test('puts customers last, however their number is written, and lets no stray answer join', () => {
  const customer = { phoneNumber: { countryCode: '852', number: '55501001' }, customerId: 'ann' };
  const contacts = mergeInviteesAndResponse([ann, bo, cy], [customer, { ...di, customerId: 'di' }]);
  expect(contacts.map(({ customerId, phoneBookName }) => customerId ?? phoneBookName)).toEqual(['Bo', 'Cy', 'ann']);
});
