import { apolloClient } from '#/core/graphql/apolloClient';
import { prepareRequestees } from './prepareRequestees';

const phoneNumber = { countryCode: '+852', number: '55500103' };

test.each([
  ['Ann', false, 'Ann'],
  ['Ann', true, 'LEE C*****'],
  ['', false, 'LEE C*****'],
])('a contact saved as "%s", whose number has passed on: %s, is asked as %s', async (name, hasNewHolder, expected) => {
  const found = { identifier: { phoneNumber }, maskedName: 'LEE C*****', payeeKey: 'key', hasNewHolder };
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { searchCustomersByIdentifier: [found] } });
  const { validRequestees } = await prepareRequestees([{ name, phoneNumber } as never]);
  expect(validRequestees).toMatchObject([{ name: expected }]);
});
