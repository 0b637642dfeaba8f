import { useRefetchAtMidnight } from '#/components/dates/useRefetchAtMidnight';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import {
  GetTransactionLimitsDocument,
  type GetTransactionLimitsQuery,
  useGetTransactionLimitsQuery,
} from './limits.generated';

/** In Hong Kong dollars, for today. */
export type LimitRecord = { dailyLimit: number; spent: number; maxLimit: number };

/** The figures at the top are those of local transfers. */
export type TransactionLimits = LimitRecord & {
  nonRegisteredPayeeLimits: LimitRecord & { upperBound: number };
  overseasTransferLimits: LimitRecord;
  hkdRates: readonly { currency: PaymentCurrency; rate: number }[];
};

function toTransactionLimits({ transactionLimits }: GetTransactionLimitsQuery): TransactionLimits {
  const { maxLimits, setLimits, spentLimits, nonRegisteredPayeeLimits, hkdRates } = transactionLimits;
  const recordOf = (kind: 'localTransfer' | 'overseasTransfer') => ({
    dailyLimit: setLimits[kind],
    spent: spentLimits[kind],
    maxLimit: maxLimits[kind],
  });
  return {
    ...recordOf('localTransfer'),
    nonRegisteredPayeeLimits,
    overseasTransferLimits: recordOf('overseasTransfer'),
    hkdRates,
  };
}

/** Read afresh by each screen, since a payment is decided on them. */
export function useTransactionLimits() {
  const query = useGetTransactionLimitsQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  const { data, ...status } = useQueryState(query, toTransactionLimits);
  // A failure leaves the screens what they have.
  useRefetchAtMidnight(() => fetchTransactionLimits().catch(() => undefined));
  return { transactionLimits: data, ...status };
}

export async function fetchTransactionLimits(): Promise<TransactionLimits | undefined> {
  const { data } = await apolloClient.query({ query: GetTransactionLimitsDocument, fetchPolicy: 'network-only' });
  return data && toTransactionLimits(data);
}
