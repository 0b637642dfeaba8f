/*
 * Checks the names and the sorting out that `prepareRequestees` does after a search. The Apollo
 * query is mocked below `searchCustomer`, so that function runs for real.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { toTypedRequestee } from './ask/requestees';
import { prepareRequestees } from './prepareRequestees';

const phoneNumber = { countryCode: '+852', number: '55500103' };

function mockSearch(hasNewHolder: boolean) {
  const found = { identifier: { phoneNumber }, maskedName: 'LEE C*****', payeeKey: 'key', hasNewHolder };
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { searchCustomersByIdentifier: [found] } });
}

// A saved name holds only while the number has the same holder. An empty one gives way to the
// masked name in any case.
test.each([
  ['Ann', false, 'Ann'],
  ['Ann', true, 'LEE C*****'],
  ['', false, 'LEE C*****'],
])('a contact saved as "%s", whose number has passed on: %s, is asked as %s', async (name, hasNewHolder, expected) => {
  mockSearch(hasNewHolder);
  const { validRequestees } = await prepareRequestees([{ name, phoneNumber } as never]);
  expect(validRequestees).toMatchObject([{ name: expected }]);
});

test('whoever was chosen is taken off the list once their number is somebody else’s', async () => {
  mockSearch(true);
  const chosen = toTypedRequestee(phoneNumber);
  const [asBefore, passedOn] = [
    { ...chosen, payeeKey: 'key' },
    { ...chosen, payeeKey: 'other' },
  ];
  // The search finds "key" for both, so only the entry stored with "other" is invalid.
  // `hasNewHolder` is true for both and does not decide this; it affects names alone.
  expect((await prepareRequestees([asBefore, passedOn])).invalidRequestees).toEqual([passedOn]);
});
