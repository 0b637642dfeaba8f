/*
 * Shows a digital asset plan's detail screen and decides where its edit button leads. The buying
 * checks for the product settle that: a block or a failed check opens the asset's details page,
 * otherwise the buy screen opens with the rule's id, amount and days.
 */
import '#/domain/investments/orders/orderTexts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useChecks } from '../../common/permissions/useChecks';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';
import { useBuyingHints } from './useBuyingHints';

export function DigitalAssetInvestmentRuleContainer(props: RuleContainerProps) {
  const t = useTranslation();
  const { id, productCode, amount, daysOfMonth } = props.investmentRule;
  const hints = useBuyingHints();
  const checks = useChecks({ ric: productCode });

  function edit() {
    // Its page says what keeps the customer from buying, and leads on.
    if (checks.buyBlockedReason || checks.hasError)
      return NavigationService.navigateWithParams(Routes.InvestmentsVADetailsScreen, { ric: productCode });
    NavigationService.navigateWithParams(Routes.InvestmentsVABuyScreen, {
      symbol: productCode,
      recurringEditModeParams: { ruleId: id, amount, daysOfMonth },
    });
  }

  // Editing also waits for the checks, since `edit` reads their result and would otherwise choose
  // a page too early. Of the info items only the second is changed: from items A, B, C it retitles
  // B, keeps its value and leaves A and C alone.
  return (
    <InvestmentRuleScreenView
      {...props}
      {...hints}
      isEditUnready={hints.isEditUnready || checks.isLoading}
      onRequestEdit={edit}
      deriveInfoItems={(...items) =>
        items.map((item, index) =>
          index === 1 ? { ...item, keyTitle: t('investments.order.confirmation.fields.cryptoName') } : item,
        )
      }
    />
  );
}
