import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';
import { useBuyingHints } from './useBuyingHints';

export function StockInvestmentRuleContainer(props: RuleContainerProps) {
  const { id, productCode } = props.investmentRule;
  const activation = useUsTradeActivation(InvestmentExchangeCountryCode.Us);
  const hints = useBuyingHints(activation);

  return (
    <InvestmentRuleScreenView
      {...props}
      {...hints}
      onRequestEdit={() =>
        activation.isNeeded
          ? activation.onPress()
          : NavigationService.navigateWithParams(Routes.InvestmentsStockRecurringOrderScreen, {
              ric: productCode,
              ruleId: id,
            })
      }
    />
  );
}
