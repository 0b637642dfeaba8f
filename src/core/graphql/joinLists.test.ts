import { joinLists } from './joinLists';

const refetch = () => Promise.resolve();
const known = (...data: string[]) => ({ data, error: undefined, isLoading: false, hasError: false, refetch });
const loading = { ...known(), data: undefined, isLoading: true };
const failed = { ...loading, error: new Error('no answer'), isLoading: false, hasError: true };
const readAgain = { ...failed, isLoading: true, hasError: false };

test.each([
  ['all known', [known('a'), known('b')], ['a', 'b'], true, false],
  ['one on its way', [known('a'), loading], ['a'], false, true],
  ['one failed, another on its way', [failed, loading], [], false, true],
  ['one failed', [failed, known('b')], ['b'], true, true],
  ['one read again beside another', [readAgain, known('b')], ['b'], true, true],
  ['one read again beside nothing', [readAgain, known()], [], false, true],
])('lists show together, and none hides another: %s', (_, lists, items, isSettled, isIncomplete) => {
  expect(joinLists(...lists)).toMatchObject({ items, isSettled, isIncomplete });
});
