import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { createClient } from './createClient';

type Day = { __typename: string; rate: number; timestamp: string };
type Answer = { historicalRatesV2: { __typename: string; rates: { __typename: string; eodRates: Day[] }[] } };

const query: TypedDocumentNode<Answer, Record<string, never>> = gql`
  query Rates { historicalRatesV2 { rates { eodRates { rate timestamp } } } }
`;

const day = (rate: number, timestamp: string): Day => ({ __typename: 'FxEodRate', rate, timestamp });

const client = createClient(ApolloLink.empty());

function receive(eodRates: Day[]) {
  const rates = [{ __typename: 'HistoricalFxRate', eodRates }];
  client.writeQuery({ query, data: { historicalRatesV2: { __typename: 'HistoricalFxRates', rates } } });
  return client.readQuery({ query })?.historicalRatesV2.rates[0]?.eodRates;
}

test('a new history of rates replaces the old one, and only its changed days are read anew', () => {
  const before = receive([day(7.7, '12-01'), day(7.8, '12-02'), day(7.9, '12-03'), day(8, '12-05')]);
  const days = [day(7.7, '12-01'), day(7.81, '12-02'), day(7.9, '12-04')];
  const after = receive(days);

  expect(after).toEqual(days);
  expect(after?.[0]).toBe(before?.[0]);
});

test('a rate that has not moved is not read anew within the minute', () => {
  const before = receive([day(7.7, '2026-12-01T10:00:05Z')]);
  expect(receive([day(7.7, '2026-12-01T10:00:16Z')])).toBe(before);
  expect(receive([day(7.7, '2026-12-01T10:01:05Z')])).toEqual([day(7.7, '2026-12-01T10:01:05Z')]);
});
