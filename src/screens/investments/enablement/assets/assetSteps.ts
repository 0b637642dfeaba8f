/*
 * Defines the steps of the asset enablement flow and the rules that depend on the selection. One
 * set of predicates, hasCrypto and hasDerivatives, decides both the step list and the
 * acknowledgement section, so the section that is sent matches the disclosures that were shown.
 */
import { InvestmentProductType, InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import type { AssetsSelected } from '../../profile/hub/productSelection';
import { getAcknowledgementPermissionSectionId, getPermissionsRequiredType } from '../purchase/purchaseSteps';

export const loggerContext = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_PRODUCT_ENABLEMENT };

/**
 * Each value equals its key, and the type below shares the name. The steps can thus be used as
 * constants and as a union of strings.
 */
export const InvestmentsAssetEnablementSteps = {
  Liquidity: 'Liquidity',
  CryptoEducation: 'CryptoEducation',
  CryptoRiskDisclosure: 'CryptoRiskDisclosure',
  DerivativesEducation: 'DerivativesEducation',
  DerivativesRiskDisclosure: 'DerivativesRiskDisclosure',
  Acknowledgement: 'Acknowledgement',
  Submitted: 'Submitted',
} as const;
export type InvestmentsAssetEnablementSteps =
  (typeof InvestmentsAssetEnablementSteps)[keyof typeof InvestmentsAssetEnablementSteps];
type Step = InvestmentsAssetEnablementSteps;
const Steps = InvestmentsAssetEnablementSteps;

export const STEPS_WITHOUT_HEADER: readonly Step[] = [Steps.Submitted];
export const STEPS_WITHOUT_PROGRESS: readonly Step[] = [Steps.Submitted];

/** Without these answers nobody can say whether single funds suit the customer. */
export const SINGLE_FUNDS_ELIGIBILITY_QUESTIONS = [
  Q.InvestmentObjective,
  Q.Liquidity,
  Q.MfKnowledgeAndExperience,
] as const;

/**
 * Either crypto product brings in the same education, disclosure and permission.
 */
const hasCrypto = (assets: AssetsSelected) => Boolean(assets.CRYPTO_ETF || assets.CRYPTO);
const hasDerivatives = (assets: AssetsSelected) => Boolean(assets.DERIVATIVES);

type Inputs = { assetsSelected: AssetsSelected; requireSufficientLiquidityQuestion: boolean };

/**
 * DERIVATIVES with the liquidity question gives Liquidity, DerivativesEducation,
 * DerivativesRiskDisclosure, Acknowledgement and Submitted. The screen sends its request at index
 * 3, the last but one, so Submitted has to stay the single closing step.
 */
export function getSteps({ assetsSelected, requireSufficientLiquidityQuestion }: Inputs): readonly [Step, ...Step[]] {
  const list = (isNeeded: boolean, ...steps: Step[]) => (isNeeded ? steps : []);
  const steps = [
    ...list(requireSufficientLiquidityQuestion, Steps.Liquidity),
    ...list(hasCrypto(assetsSelected), Steps.CryptoEducation, Steps.CryptoRiskDisclosure),
    ...list(hasDerivatives(assetsSelected), Steps.DerivativesEducation, Steps.DerivativesRiskDisclosure),
    ...list(hasCrypto(assetsSelected) || hasDerivatives(assetsSelected), Steps.Acknowledgement),
  ];
  // Taking the first step apart proves to the compiler that the list is not empty. A selection
  // that needs no steps, such as funds alone, gets just Submitted.
  const [first, ...others] = steps;
  return first ? [first, ...others, Steps.Submitted] : [Steps.Submitted];
}

/**
 * Undefined means that there is nothing to acknowledge, and the screen then sends no request.
 */
export function getCryptoDerivativesAcknowledgementSectionId(assets: AssetsSelected) {
  if (!hasCrypto(assets) && !hasDerivatives(assets)) return undefined;
  return getAcknowledgementPermissionSectionId(
    getPermissionsRequiredType({
      requireCryptoEtfPermission: hasCrypto(assets),
      requireDerivativesEtfPermission: hasDerivatives(assets),
    }),
  );
}

/** Funds rest on the customer's answers alone, so a failure with the permissions does not touch them. */
export const getHasAssetError = (
  product: InvestmentProductType,
  { hasInvestmentPermissionsError }: { hasInvestmentPermissionsError: boolean },
): boolean =>
  hasInvestmentPermissionsError &&
  product !== InvestmentProductType.SingleFunds &&
  product !== InvestmentProductType.Yef;
