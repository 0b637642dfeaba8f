import '#/domain/investments/orders/orderTexts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';
import { useBuyingHints } from './useBuyingHints';

export function DigitalAssetInvestmentRuleContainer(props: RuleContainerProps) {
  const t = useTranslation();
  const { id, productCode, amount, daysOfMonth } = props.investmentRule;
  const hints = useBuyingHints();

  return (
    <InvestmentRuleScreenView
      {...props}
      {...hints}
      onRequestEdit={() =>
        NavigationService.navigateWithParams(Routes.InvestmentsVABuyScreen, {
          symbol: productCode,
          recurringEditModeParams: { ruleId: id, amount, daysOfMonth },
        })
      }
      deriveInfoItems={(...items) =>
        items.map((item, index) =>
          index === 1 ? { ...item, keyTitle: t('investments.order.confirmation.fields.cryptoName') } : item,
        )
      }
    />
  );
}
