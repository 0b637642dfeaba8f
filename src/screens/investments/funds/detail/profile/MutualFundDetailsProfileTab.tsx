/*
 * Stacks the modules of a fund's profile tab: fees, order schedule, other useful information and
 * the profile itself. The tab fetches nothing on its own; product details and order schedule
 * arrive as props. The fee sentence is put together here from two rates and handed to the fee
 * module as finished text. That module offers the way to the tier pricing page only if the
 * customer's flag is on.
 */
import './texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import type { PartialOrderSchedule } from '#/domain/funds/orderSchedule';
import { screenStyles } from '../screenStyles';
import { FundOrderScheduleModule } from './FundOrderSchedule';
import { FundOtherUsefulInfoModule } from './FundOtherUsefulInfoModule';
import { FundProfileModuleV2, type FundProfileProps } from './FundProfileModuleV2';

/**
 * Declaration merging adds the flag's name to the shared interface. This is for the type checker
 * only and does not switch the flag on.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_investment_tier_pricing: true;
  }
}

type Props = FundProfileProps & {
  orderSchedule: PartialOrderSchedule | null | undefined;
  hasOrderScheduleError: boolean;
  isLoadingOrderSchedule: boolean;
  refetchOrderSchedule: () => unknown;
};

/**
 * The percent sign belongs to the texts, so this must give the bare number.
 */
const rateText = (rate: number) => formatDecimal(floatToPercentNumber(rate));

export function MutualFundDetailsProfileTab(props: Props) {
  const { isin, productDetails, isLoadingProductDetails } = props;
  const t = useTranslation();
  // Empty while there are no product details; the fee module then shows its title alone.
  const fees =
    productDetails &&
    t('mutualFunds.product.details.fees.description', {
      once: rateText(productDetails.subscriptionFeeRate),
      plan: rateText(productDetails.planFeeRate),
    });
  return (
    <>
      <TierPricingProductDetailsEntryModule description={fees} />
      <FundOrderScheduleModule {...props} />
      <FundOtherUsefulInfoModule isLoading={isLoadingProductDetails} />
      <FundProfileModuleV2
        isin={isin}
        productDetails={productDetails}
        isLoadingProductDetails={isLoadingProductDetails}
      />
    </>
  );
}

export function TierPricingProductDetailsEntryModule({ description }: { description?: string }) {
  const t = useTranslation();
  // Without the flag the header gets undefined, not a function that does nothing.
  const hasTiers = useIsCustomerFeatureFlagEnabled('invest_investment_tier_pricing');
  return (
    <Module
      headerTitle={t('investments.fee.tier.productDetailsEntry.title')}
      onHeaderButtonPress={
        hasTiers ? () => NavigationService.navigateWithParams(Routes.InvestmentsTierPricing, {}) : undefined
      }
      moduleContainerStyle={screenStyles.module}
    >
      {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
    </Module>
  );
}
