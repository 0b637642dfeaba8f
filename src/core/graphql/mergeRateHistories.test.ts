import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { createClient } from './createClient';

type Day = { __typename: string; rate: number; timestamp: string };
type Answer = { historicalRatesV2: { __typename: string; rates: { __typename: string; eodRates: Day[] }[] } };

const query: TypedDocumentNode<Answer, Record<string, never>> = gql`
  query Rates { historicalRatesV2 { rates { eodRates { rate timestamp } } } }
`;

const day = (rate: number, timestamp: string): Day => ({ __typename: 'FxEodRate', rate, timestamp });

test('a new history of rates replaces the old one, and only its changed days are read anew', () => {
  const client = createClient(ApolloLink.empty());
  function receive(eodRates: Day[]) {
    const rates = [{ __typename: 'HistoricalFxRate', eodRates }];
    client.writeQuery({ query, data: { historicalRatesV2: { __typename: 'HistoricalFxRates', rates } } });
    return client.readQuery({ query })?.historicalRatesV2.rates[0]?.eodRates;
  }

  const before = receive([day(7.7, '12-01'), day(7.8, '12-02'), day(7.9, '12-03'), day(8, '12-05')]);
  const days = [day(7.7, '12-01'), day(7.81, '12-02'), day(7.9, '12-04')];
  const after = receive(days);

  expect(after).toEqual(days);
  expect(after?.[0]).toBe(before?.[0]);
});
