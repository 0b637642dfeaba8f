/*
 * Checks which field of the record each kind of account fills, and which redirect addresses are
 * rewritten for the app.
 */
import { toOpenableAddress, toPermittedAccounts } from './authoriseConsent';

// `toStrictEqual` also fails on keys that are present but undefined, so unselected kinds must be
// absent from the record.
test('the record holds only what was selected, goals in the order of choosing', () => {
  expect(toPermittedAccounts('c', [{ id: 'cash', name: '', kind: 'investmentCash' }])).toStrictEqual({
    consentId: 'c',
    permittedInvestmentCashAccountId: 'cash',
  });
  expect(
    toPermittedAccounts('c', [
      { id: 'z', name: '', kind: 'sub' },
      { id: 'main', name: '', kind: 'main' },
      { id: 'a', name: '', kind: 'sub' },
    ]),
  ).toStrictEqual({ consentId: 'c', permittedDepositMainAccountId: 'main', permittedDepositSubAccountIds: ['z', 'a'] });
});

// The second host merely starts with the bank's, and the third address has it in path and query; a
// substring check would swap both.
test.each([
  ['https://www.kivbank.example/iads?code=1', 'kivbank://iads?code=1'],
  ['https://www.kivbank.example.client.example/?code=1', undefined],
  ['https://client.example/www.kivbank.example?from=www.kivbank.example', undefined],
])('only the bank’s own host is swapped: %s', (address, swapped) => {
  expect(toOpenableAddress(address)).toBe(swapped ?? address);
});
