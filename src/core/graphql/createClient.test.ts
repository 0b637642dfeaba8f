/*
 * Pins down how a client from createClient caches answers and reports failures. The tests of
 * stored data use an empty link and write straight into the cache, so what they read back depends
 * on its rules alone. The others answer from a link made on the spot, to count the writes of a
 * shared answer and to see which error a failed payment rejects with.
 */
import { ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { delay, filter, firstValueFrom, of } from 'rxjs';
import { createClient } from './createClient';

/**
 * Each call builds new objects, so getting the same object back can only come from the cache.
 */
const fees = () => [{ __typename: 'InvestmentIpoFee', name: 'Brokerage' }];

test.each([
  [
    'offerings',
    gql`{ list { ipo { id } fees { name } } }`,
    () => ({ __typename: 'InvestmentIpoItem', ipo: { __typename: 'InvestmentIpo', id: 'ipo-1' }, fees: fees() }),
  ],
  [
    'sectors',
    gql`{ list { industrySector fees { name } } }`,
    () => ({ __typename: 'StockSectorHoldings', industrySector: null, fees: fees() }),
  ],
  ['shares', gql`{ list { ric fees { name } } }`, () => ({ __typename: 'StockHolding', ric: '0005.HK', fees: fees() })],
  [
    'funds',
    gql`{ list { isin fees { name } } }`,
    () => ({ __typename: 'MutualFundHolding', isin: 'LU0000000001', fees: fees() }),
  ],
])('%s that are dropped and come again unchanged are not read anew', (_, query, answer) => {
  const { cache } = createClient(ApolloLink.empty());
  function receive() {
    cache.writeQuery({ query, data: { list: [answer()] } });
    return cache.readQuery<{ list: unknown[] }>({ query })?.list[0];
  }

  const before = receive();
  // Only the root field goes; the item stays stored under the key that its type policy names.
  // Writing equal data back changes nothing there, so the earlier result object is handed out
  // again.
  cache.evict({ fieldName: 'list' });

  expect(before).toEqual(answer());
  expect(receive()).toBe(before);
});

test('a notice keeps its text in each language', () => {
  const { cache } = createClient(ApolloLink.empty());
  const query = gql`query ($locale: String) { dashboardNotices(locale: $locale) { id title } }`;
  const answer = (title: string) => ({ dashboardNotices: [{ __typename: 'Notice', id: 'maintenance', title }] });
  cache.writeQuery({ query, variables: { locale: 'en-US' }, data: answer('Maintenance') });
  // With the id as key, this write would replace the title in one record shared by both languages.
  cache.writeQuery({ query, variables: { locale: 'zh-Hant' }, data: answer('系統維護') });

  expect(cache.readQuery({ query, variables: { locale: 'en-US' } })).toEqual(answer('Maintenance'));
});

const balance = gql`query ($currency: String) { balance(currency: $currency) }`;

test('an answer that several wait for is written once', async () => {
  const write = jest.spyOn(InMemoryCache.prototype, 'write');
  // The delay lets all three watchers subscribe before the answer comes, so they share one
  // request.
  const client = createClient(new ApolloLink(() => of({ data: { balance: 12 } }).pipe(delay(1))));
  const answers = Array.from({ length: 3 }, () =>
    firstValueFrom(client.watchQuery({ query: balance }).pipe(filter(({ data }) => data !== undefined))),
  );

  expect((await Promise.all(answers)).map(({ data }) => data)).toEqual(Array(3).fill({ balance: 12 }));
  expect(write).toHaveBeenCalledTimes(1);
});

test('the same data is written again for another question, and after it has gone', () => {
  const { cache } = createClient(ApolloLink.empty());
  const data = { balance: 12 };
  const read = (currency: string) => cache.readQuery({ query: balance, variables: { currency } });
  // Both writes pass the very same object, so comparing the data alone would wrongly skip the
  // second.
  for (const currency of ['HKD', 'USD']) cache.writeQuery({ query: balance, variables: { currency }, data });
  expect([read('HKD'), read('USD')]).toEqual([data, data]);

  cache.evict({ fieldName: 'balance' });
  cache.writeQuery({ query: balance, variables: { currency: 'USD' }, data });
  expect([read('HKD'), read('USD')]).toEqual([null, data]);
});

test.each([
  ['what its answer lacks is no refusal', { pay: { balance: null } }, ['pay', 'balance'], 'UNKNOWN_ERROR'],
  ['nor is what leaves nothing of it', null, ['pay', 'balance'], 'UNKNOWN_ERROR'],
  ['its own error is one', null, ['pay'], 'ERR_PAY_106'],
])('of a payment, %s', async (_, data, path, errorCode) => {
  // The code is the same in each row, so the path decides: two steps end as UNKNOWN_ERROR, one
  // step keeps ERR_PAY_106.
  const errors = [{ message: '', path, extensions: { errorCode: 'ERR_PAY_106' } }];
  const client = createClient(new ApolloLink(() => of({ data, errors })));

  await expect(client.mutate({ mutation: gql`mutation { pay { balance } }` })).rejects.toMatchObject({ errorCode });
});
