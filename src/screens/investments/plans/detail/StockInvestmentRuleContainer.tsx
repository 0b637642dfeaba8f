import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';
import { useBuyingHints } from './useBuyingHints';

export function StockInvestmentRuleContainer(props: RuleContainerProps) {
  const { id, productCode } = props.investmentRule;
  const hints = useBuyingHints();

  return (
    <InvestmentRuleScreenView
      {...props}
      {...hints}
      onRequestEdit={() =>
        NavigationService.navigateWithParams(Routes.InvestmentsStockRecurringOrderScreen, {
          ric: productCode,
          ruleId: id,
        })
      }
    />
  );
}
