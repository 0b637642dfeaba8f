/*
 * Shows a fund plan's detail screen, adding the share class and ISIN to its info items. Editing
 * goes through the fund trade actions, which start from the ISIN alone and report back through a
 * loading flag and an alert. Both are rendered beside the screen.
 */
import '../../funds/orders/texts';
import { Journey } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import { useFundGlobalTradeActions } from '../../funds/common/gates/useFundGlobalTradeActions';
import { useInvestmentRoute } from '../../funds/common/gates/useInvestmentRoute';
import { useFundTooltips } from '../../funds/common/tooltips/useFundTooltips';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';

/**
 * Gives the value twice the flex of its key, as an ISIN is twelve characters without a space to
 * break at.
 */
const ISIN_FLEX = { key: 1, value: 2 };

export function FundInvestmentRuleContainer(props: RuleContainerProps) {
  const t = useTranslation();
  const { productCode: isin, shareClass, currency } = props.investmentRule;
  const translateShareClass = useShareClassTranslation(Journey.RECURRING_INVESTMENT_RULE);
  const originRoute = useInvestmentRoute();
  // The tooltips and the disabled edit button come from one source, so the screen's hints and its
  // button follow the same state.
  const { tooltips, isBuyDisabled, isLoading: areHintsLoading } = useFundTooltips({ isin, originRoute });
  const { errorAlert, isBuyLoading, onPressCreateInvestmentRule } = useFundGlobalTradeActions();

  // The two rows go in after the second item: A, B, C becomes A, B, share class, ISIN, C. With two
  // items or fewer they simply come last.
  return (
    <>
      <InvestmentRuleScreenView
        {...props}
        tooltips={tooltips}
        areHintsLoading={areHintsLoading}
        isEditButtonDisabled={isBuyDisabled}
        onRequestEdit={() => onPressCreateInvestmentRule(isin)}
        deriveInfoItems={(...items) => [
          ...items.slice(0, 2),
          {
            keyTitle: t('mutualFunds.order.confirmation.shareClass'),
            value: translateShareClass(shareClass, currency),
          },
          { keyTitle: t('mutualFunds.order.confirmation.isin'), value: isin, dynamicFlex: ISIN_FLEX },
          ...items.slice(2),
        ]}
      />
      {errorAlert}
      <FullScreenLoadingOverlay isVisible={isBuyLoading} />
    </>
  );
}
