import { ApolloLink, gql } from '@apollo/client';
import { createClient } from './createClient';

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
  cache.evict({ fieldName: 'list' });

  expect(before).toEqual(answer());
  expect(receive()).toBe(before);
});

test('a notice keeps its text in each language', () => {
  const { cache } = createClient(ApolloLink.empty());
  const query = gql`query ($locale: String) { dashboardNotices(locale: $locale) { id title } }`;
  const answer = (title: string) => ({ dashboardNotices: [{ __typename: 'Notice', id: 'maintenance', title }] });
  cache.writeQuery({ query, variables: { locale: 'en-US' }, data: answer('Maintenance') });
  cache.writeQuery({ query, variables: { locale: 'zh-Hant' }, data: answer('系統維護') });

  expect(cache.readQuery({ query, variables: { locale: 'en-US' } })).toEqual(answer('Maintenance'));
});
