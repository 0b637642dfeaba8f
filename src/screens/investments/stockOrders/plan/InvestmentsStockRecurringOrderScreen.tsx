/*
 * Loads a stock and, when a rule id is given, the plan to change, then hands both to the plan
 * form. Until both are there it shows a loading wheel or an error with a retry.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useInvestmentRuleQuery } from '../../common/rules/investmentRules.generated';
import { useInvestmentOrderData } from '../quotes/useInvestmentOrderData';
import { StockPlanForm } from './StockPlanForm';

/** A change opens only once its plan is there: without it, a second plan would be made. */
export function InvestmentsStockRecurringOrderScreen({ route }: ScreenProps<'InvestmentsStockRecurringOrderScreen'>) {
  const { ric, ruleId } = route.params;
  const stock = useInvestmentOrderData({ ric });
  // Skipped for a new plan. For a change the plan is fetched from the network, so the form does
  // not start from a cached amount.
  const rule = useInvestmentRuleQuery({
    variables: { id: ruleId ?? '' },
    fetchPolicy: 'network-only',
    skip: !ruleId,
  });
  const editedRule = rule.data?.investmentRule ?? undefined;
  // A query that ends without a plan counts as a failure too, or the wheel would never stop.
  const hasFailed = stock.infoError || Boolean(rule.error) || (ruleId && !rule.loading && !editedRule);

  // Failures matter only while something is missing; once the form is open, a later error does not
  // replace it.
  if (!stock.info || (ruleId && !editedRule)) {
    return hasFailed ? (
      <FullscreenError
        withNavbar
        refetch={() => Promise.all([stock.infoRefetch(), ruleId ? rule.refetch() : undefined])}
      />
    ) : (
      <FullscreenLoadingWheel withNavbar />
    );
  }
  return (
    <StockPlanForm
      info={stock.info}
      quotes={stock.quotes}
      onRefresh={() => void stock.quotesRefetch()}
      editedRule={editedRule}
    />
  );
}
