/*
 * Checks the shares from `splitRequest` together with the verdict of `getSplitError`, with 1000 as
 * the limit, and that the order of choosing does not change who pays an odd cent.
 */
import { toTypedRequestee } from './requestees';
import { getSplitError, splitRequest } from './splitRequest';

/**
 * Null stands for an amount nobody has typed. A typed 0 is customized, so that person stays at 0
 * and is not reported as left out.
 */
const person = (typed: number | null, index: number) => ({
  ...toTypedRequestee({ countryCode: '+852', number: `5550010${index}` }),
  amount: typed ?? 0,
  amountCustomized: typed !== null,
});

// In the first row 10000 cents go to three heads at 3333, and the odd cent makes the customer's
// share 33.34. In the second, 10001 cents leave two odd cents, one each for the first two people
// by key.
test.each([
  [100, [null, null], true, [33.33, 33.33], 33.34, undefined],
  [100.01, [null, null, null], false, [33.34, 33.34, 33.33], 0, undefined],
  [100, [60.1, null], true, [60.1, 19.95], 19.95, undefined],
  [100, [0, null], false, [0, 100], 0, undefined],
  [100, [60, 30], false, [60, 30], 0, 'unbalanced'],
  [100, [100.01, null], true, [100.01, 0], 0, 'unbalanced'],
  [0.01, [null, null], false, [0.01, 0], 0, 'tooSmall'],
  [1000.01, [null], false, [1000.01], 0, 'aboveLimit'],
])('%d between %j, own share %s', (totalAmount, typed, includeMyShare, amounts, myShare, error) => {
  const split = splitRequest({ totalAmount, includeMyShare, requestees: typed.map(person) });
  expect([split.requestees.map(({ amount }) => amount), split.myShare, getSplitError(split, 1000)]).toEqual([
    amounts,
    myShare,
    error,
  ]);
});

test('people who are chosen in another order are asked for the same amounts', () => {
  const people = [null, null, null].map(person);
  const [before, again] = [people, people.toReversed()].map((requestees) =>
    Object.fromEntries(
      splitRequest({ totalAmount: 100, includeMyShare: false, requestees }).requestees.map(({ key, amount }) => [
        key,
        amount,
      ]),
    ),
  );
  expect(again).toEqual(before);
});
