/*
 * Tests the rules of the transfer flow: which share quantities are accepted, how a choice is cut
 * down after a sale, and how the broker's details are checked. The quantity rules run as a hook
 * inside the app and are compared by their English texts, while the field checks are compared by
 * text key.
 */
import { InvestmentExchangeCountryCode as Country } from '#/core/graphql/schema.generated';
import { createTestStore } from '#testing/createTestStore';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { defaultTransferOutBrokerDetailsState } from '../state/transferOutState';
import { findFieldError, validateAllFields, validateField } from './broker/validateField';
import { correctChoice } from './stocks/stocksToTransfer';
import { useShareInputError } from './stocks/useShareInputError';

// With lots of 500, 2500 is whole lots but above the 2000 held, so the first rule answers. A lot
// of 0 lets 751 pass, and in the US the lot isn't looked at, so 750.25 passes too.
test.each([
  [Country.Hk, 1000, 500, undefined],
  [Country.Hk, 750, 500, 'Enter whole board lots.'],
  [Country.Hk, 0, 500, undefined],
  [Country.Hk, 2500, 500, 'That’s more than you can transfer.'],
  [Country.Hk, 751, 0, undefined],
  [Country.Us, 750.25, 500, undefined],
])('of 2,000 shares in %s, %d with lots of %d: %j', async (exchangeCountryCode, edited, lotSize, error) => {
  const { result } = await renderHookWithApp(() =>
    useShareInputError({ exchangeCountryCode, editedTransferSharesQuantity: edited, sharesQuantity: 2000, lotSize }),
  );
  expect(result.current).toBe(error);
});

test('after a sale, a transfer takes no more than is left, and nothing that was to stay', () => {
  const stock = (ric: string, sharesQuantity: number) => ({
    __typename: 'TransferableStock' as const,
    ric,
    title: ric,
    exchangeCountryCode: Country.Hk,
    sharesQuantity,
    lotSize: 500,
    supportFractionalTrading: false,
  });
  const chosen = [
    { ...stock('1', 2000), totalTransferSharesQuantity: 2000 },
    { ...stock('2', 2000), totalTransferSharesQuantity: 500 },
    { ...stock('3', 1000), totalTransferSharesQuantity: 0 },
    { ...stock('4', 1000), totalTransferSharesQuantity: 1000 },
  ];
  // Stock 1 has 1200 left, which is 1000 in whole lots, so the 2000 chosen drop to 1000. Stock 2
  // keeps its 500 though more could go, and 3 stays at 0. Stock 4 is sold out and drops off the
  // list.
  const left = [stock('1', 1200), stock('2', 2000), stock('3', 1000)];
  expect(correctChoice(chosen, left).map((one) => [one.ric, one.totalTransferSharesQuantity])).toEqual([
    ['1', 1000],
    ['2', 500],
    ['3', 0],
  ]);
});

const key = (name: string) => `investments.stockTransferFlow.brokerInputDetails.validation.${name}`;

// The 257 dots break both the length and the character rule, and expect the length error, so
// length has to be checked first.
test.each([
  ['contactPersonEmail', '', undefined],
  ['contactPersonEmail', 'may@broker', key('invalidEmail')],
  ['contactPersonPhone', '+852-5550#1*', undefined],
  ['contactPersonPhone', '5550 0101', key('invalidPhoneNumber')],
  ['accountName', 'Ada Chan 陳雅妍', undefined],
  ['accountName', 'O’Neil', key('invalidCharacters')],
  ['accountNumber', 'a'.repeat(256), undefined],
  ['accountNumber', '.'.repeat(257), key('invalidLength')],
] as const)('%s %j: %j', (field, value, error) => expect(findFieldError(field, value)).toBe(error));

test('typing checks only the field that was typed in last, and going on checks them all', async () => {
  jest.useFakeTimers();
  const store = createTestStore();
  // Counts a field as soon as it has a key in the map, even if its error is undefined.
  const errors = () => Object.keys(store.getState().investments.transferOut.brokerDetailsInputErrorMap);

  // Both values are wrong, but the second call comes before the first check has run and replaces
  // it, so just accountNumber ends up with an error.
  validateField('accountName', 'O’Neil', store.dispatch);
  validateField('accountNumber', '12.3', store.dispatch);
  await passTime(250);
  expect(errors()).toEqual(['accountNumber']);

  // The account number is now right, so checking all fields has to clear its earlier error as well
  // as find the one in the name.
  const details = { ...defaultTransferOutBrokerDetailsState, accountName: 'O’Neil', accountNumber: '123' };
  expect(validateAllFields(details, store.dispatch)).toBe(false);
  expect(store.getState().investments.transferOut.brokerDetailsInputErrorMap).toMatchObject({
    accountName: key('invalidCharacters'),
    accountNumber: undefined,
  });
  expect(validateAllFields({ ...details, accountName: 'ONeil' }, store.dispatch)).toBe(true);
});
