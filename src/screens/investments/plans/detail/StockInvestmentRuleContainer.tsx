import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';

export function StockInvestmentRuleContainer(props: RuleContainerProps) {
  const { id, productCode } = props.investmentRule;

  return (
    <InvestmentRuleScreenView
      {...props}
      onRequestEdit={() =>
        NavigationService.navigateWithParams(Routes.InvestmentsStockRecurringOrderScreen, {
          ric: productCode,
          ruleId: id,
        })
      }
    />
  );
}
