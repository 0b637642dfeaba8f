/*
 * Joins two queries of payment rules into one list, tagged by origin, and splits it into transfers
 * and direct debits. Both lists stay undefined until each query has data, so a half-loaded list is
 * never shown as complete.
 */
import { PaymentRuleType } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import {
  type PaymentRuleFragment,
  useGetFpsPaymentRulesQuery,
  useGetPaymentRulesQuery,
} from './paymentRules.generated';

export type ListedPaymentRule = PaymentRuleFragment & { isFps: boolean; onItemPress: () => void };

export const isDirectDebit = ({ ruleType }: PaymentRuleFragment) => ruleType !== PaymentRuleType.NormalPayment;

const toListed =
  (isFps: boolean) =>
  (rule: PaymentRuleFragment): ListedPaymentRule => ({
    ...rule,
    isFps,
    onItemPress: () => NavigationService.navigateWithParams(Routes.EditPaymentScreen, { ruleId: rule.id }),
  });

/**
 * The start date stands in when no next transaction is given.
 */
export const nextDayOf = ({
  nextTransactionDate,
  startDate,
}: Pick<PaymentRuleFragment, 'nextTransactionDate' | 'startDate'>) => nextTransactionDate ?? startDate;

/** Planned transfers, the next one first, and merchants' direct debits. */
export function usePaymentRules(fetchPolicy: 'cache-first' | 'cache-and-network' = 'cache-and-network') {
  // After the first request the cache is read first, so a cache update does not set off another
  // fetch.
  const options = { fetchPolicy, nextFetchPolicy: 'cache-first' } as const;
  const own = useQueryState(useGetPaymentRulesQuery(options), ({ paymentRules }) => paymentRules);
  const fps = useQueryState(useGetFpsPaymentRulesQuery(options), ({ fpsPaymentRules }) => fpsPaymentRules);
  const rules = own.data && fps.data && [...own.data.map(toListed(false)), ...fps.data.map(toListed(true))];

  // `error` follows the spread so that it replaces the combined one. Sorting works on the array
  // made by `filter`, leaving `rules` untouched.
  return {
    ...combineQueries(own, fps),
    error: own.error ?? fps.error,
    transfers: rules?.filter((rule) => !isDirectDebit(rule)).sort((a, b) => nextDayOf(a).localeCompare(nextDayOf(b))),
    directDebits: rules?.filter(isDirectDebit),
  };
}
