/*
 * Words trading fees and their minimums for the tables and cards of the fee tiers, with 0 in place
 * of what is missing.
 */
import './texts';
import { formatDecimal, toDecimal } from '#/components/numbers/decimalText';
import { floatToPercent } from '#/components/numbers/percentages';
import { InvestmentTierTradingFeeScheme } from '#/core/graphql/schema.generated';
import type { useTranslation } from '#/core/texts/useTranslation';

type Translate = ReturnType<typeof useTranslation>;
type Money = { amount?: number | null; currency?: string | null };

/** For an amount that comes without one. */
export const DEFAULT_CURRENCY = 'HKD';

/**
 * The currency counts only together with an amount, so an absent amount reads as 0 HKD whatever
 * currency came with it.
 */
export const formatMinimumAmountBenefitText = (t: Translate, money: Money | null | undefined): string =>
  t('investments.fee.tier.page.minimumAmount', {
    currency: (toDecimal(money?.amount) && money?.currency) || DEFAULT_CURRENCY,
    value: (toDecimal(money?.amount)?.toDecimalPlaces(2) ?? 0).toString(),
  });

/**
 * A fee per share keeps three decimals, 0.0049 giving 0.005. Any other scheme is read as a
 * fraction, 0.0008 giving 0.08%.
 */
export const formatValuePerScheme = (
  t: Translate,
  fee: number | null | undefined,
  scheme: InvestmentTierTradingFeeScheme,
): string =>
  scheme === InvestmentTierTradingFeeScheme.PerShare
    ? t('investments.fee.tier.page.USDperShare.format', { value: formatDecimal(fee ?? 0, 3) })
    : floatToPercent(fee ?? 0);
