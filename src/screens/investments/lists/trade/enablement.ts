import {
  InvestmentAccountOnboardingAnswer,
  type InvestmentExchangeCountryCode,
  InvestmentPermission,
  InvestmentPermissionBlockReason,
} from '#/core/graphql/schema.generated';
import type { ProductPermission } from './useProductPermissionsLazy';

/** What the customer has to switch on or to answer before a purchase. */
export type EnablementRequirements = {
  requireCryptoEtfPermission: boolean;
  requireDerivativesEtfPermission: boolean;
  requireSufficientLiquidityQuestion: boolean;
  requireTradingExperienceQuestion: boolean;
};

export type RecordedEnablement = EnablementRequirements & {
  ric?: string;
  exchangeCountryCode?: InvestmentExchangeCountryCode;
};

const ENABLABLE: readonly InvestmentPermission[] = [
  InvestmentPermission.BuyCryptoEtf,
  InvestmentPermission.BuyDerivativesEtf,
];

/**
 * How a purchase may go on: at once, after the customer has enabled something, or not at all. A permission that could
 * not be read is none.
 */
export function judgePurchase(
  permission: ProductPermission | null | undefined,
  /** The stored answer. Whoever has answered "no" has to answer anew, or the bank enables nothing. */
  liquidity: unknown,
): 'allowed' | 'blocked' | EnablementRequirements {
  if (!permission) return 'blocked';
  const { blocks, needsTradingExperience } = permission;
  const isEnablable = blocks.every(
    ({ permissionName, reasonCode }) =>
      reasonCode === InvestmentPermissionBlockReason.NoActivePermission && ENABLABLE.includes(permissionName),
  );
  if (!isEnablable) return 'blocked';
  if (!blocks.length && !needsTradingExperience) return 'allowed';

  const lacks = (name: InvestmentPermission) => blocks.some(({ permissionName }) => permissionName === name);
  return {
    requireCryptoEtfPermission: lacks(InvestmentPermission.BuyCryptoEtf),
    requireDerivativesEtfPermission: lacks(InvestmentPermission.BuyDerivativesEtf),
    requireSufficientLiquidityQuestion: blocks.length > 0 && liquidity !== InvestmentAccountOnboardingAnswer.Yes,
    requireTradingExperienceQuestion: needsTradingExperience,
  };
}
