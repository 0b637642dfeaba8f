/*
 * Decides which steps the purchase enablement flow has, in which order, and which document and
 * title belong to each. Two permission flags are folded into one permission type, getSteps turns
 * that type and the two question flags into a list, and the lookups below it map a step or type to
 * its content. Everything here is a pure function or a constant, so the rules can be tested
 * without rendering.
 */
import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import './texts';

/**
 * The constant and the type below share one name, so a single import serves as both value and
 * type.
 */
export const InvestmentsCryptoDerivativesPermissionsRequired = {
  None: 'None',
  Crypto: 'Crypto',
  Derivatives: 'Derivatives',
  CryptoAndDerivatives: 'CryptoAndDerivatives',
} as const;
export type InvestmentsCryptoDerivativesPermissionsRequired =
  (typeof InvestmentsCryptoDerivativesPermissionsRequired)[keyof typeof InvestmentsCryptoDerivativesPermissionsRequired];
const { None, Crypto, Derivatives, CryptoAndDerivatives } = InvestmentsCryptoDerivativesPermissionsRequired;

export const InvestmentsCryptoDerivativesEnablementSteps = {
  Start: 'Start',
  Liquidity: 'Liquidity',
  CryptoEducation: 'CryptoEducation',
  CryptoRiskDisclosure: 'CryptoRiskDisclosure',
  DerivativesEducation: 'DerivativesEducation',
  DerivativesRiskDisclosure: 'DerivativesRiskDisclosure',
  Acknowledgement: 'Acknowledgement',
  Submitted: 'Submitted',
  TradingExperience: 'TradingExperience',
} as const;
export type InvestmentsCryptoDerivativesEnablementSteps =
  (typeof InvestmentsCryptoDerivativesEnablementSteps)[keyof typeof InvestmentsCryptoDerivativesEnablementSteps];
type Step = InvestmentsCryptoDerivativesEnablementSteps;
const Steps = InvestmentsCryptoDerivativesEnablementSteps;

/**
 * These two steps also get no title from getTitleAndSubtitle. A step added here has to leave room
 * for the status bar itself, as TradingExperienceStep does.
 */
export const STEPS_WITHOUT_HEADER: readonly Step[] = [Steps.Submitted, Steps.TradingExperience];
/**
 * Start is here but not in the list above: it has a bar with a title, just no progress.
 */
export const STEPS_WITHOUT_PROGRESS: readonly Step[] = [Steps.Start, Steps.Submitted, Steps.TradingExperience];

type PermissionFlags = { requireCryptoEtfPermission: boolean; requireDerivativesEtfPermission: boolean };

/**
 * Folds the two flags into one value. Crypto true and derivatives false gives Crypto; both true
 * gives CryptoAndDerivatives; both false gives None.
 */
export function getPermissionsRequiredType({
  requireCryptoEtfPermission,
  requireDerivativesEtfPermission,
}: PermissionFlags): InvestmentsCryptoDerivativesPermissionsRequired {
  if (requireCryptoEtfPermission) return requireDerivativesEtfPermission ? CryptoAndDerivatives : Crypto;
  return requireDerivativesEtfPermission ? Derivatives : None;
}

/**
 * The inverse of getPermissionsRequiredType. The combined type has to appear in both comparisons,
 * or one product would be lost on the way back.
 */
export const getPermissionsRequiredFromType = (
  type: InvestmentsCryptoDerivativesPermissionsRequired,
): PermissionFlags => ({
  requireCryptoEtfPermission: type === Crypto || type === CryptoAndDerivatives,
  requireDerivativesEtfPermission: type === Derivatives || type === CryptoAndDerivatives,
});

type StepInputs = {
  permissionsRequired: InvestmentsCryptoDerivativesPermissionsRequired;
  requireTradingExperienceQuestion: boolean;
  requireSufficientLiquidityQuestion: boolean;
};

/**
 * Builds the list in the order the customer walks through it. The return type promises at least
 * one step, which the walk through the steps relies on for a first page.
 */
export function getSteps({
  permissionsRequired,
  requireTradingExperienceQuestion,
  requireSufficientLiquidityQuestion,
}: StepInputs): readonly [Step, ...Step[]] {
  // Has to come before the list is built: None differs from both Derivatives and Crypto, so the
  // conditions below would add the documents of both products for a customer who just has a
  // question to answer.
  if (permissionsRequired === None && requireTradingExperienceQuestion) return [Steps.TradingExperience];
  // Gives the steps or an empty array, so that spreading a step that is not needed adds nothing.
  const list = (isNeeded: boolean, ...steps: Step[]) => (isNeeded ? steps : []);
  // The conditions exclude the other product and do not ask for their own, so the combined type
  // and None get both sets. Crypto with the liquidity question gives Start, Liquidity,
  // CryptoEducation, CryptoRiskDisclosure, Acknowledgement, Submitted.
  return [
    Steps.Start,
    ...list(requireSufficientLiquidityQuestion, Steps.Liquidity),
    ...list(permissionsRequired !== Derivatives, Steps.CryptoEducation, Steps.CryptoRiskDisclosure),
    ...list(permissionsRequired !== Crypto, Steps.DerivativesEducation, Steps.DerivativesRiskDisclosure),
    Steps.Acknowledgement,
    Steps.Submitted,
    ...list(requireTradingExperienceQuestion, Steps.TradingExperience),
  ];
}

const Ids = InvestmentsContenfulSectionIds;

/**
 * The keys must be spelled exactly like the step names, because hasDocument looks a step up by its
 * name.
 */
const DOCUMENTS = {
  CryptoEducation: Ids.cryptoEnablementEducation,
  CryptoRiskDisclosure: Ids.cryptoEnablementRiskDisclosure,
  DerivativesEducation: Ids.derivativesEnablementEducation,
  DerivativesRiskDisclosure: Ids.derivativesEnablementRiskDisclosure,
} as const;

/**
 * Checks own keys, so a string such as toString, which objects inherit, does not count as a
 * document. It also narrows the type, which makes the lookup below valid.
 */
const hasDocument = (step: string): step is keyof typeof DOCUMENTS => Object.hasOwn(DOCUMENTS, step);

/**
 * Takes any string, so flows with other step names can use it; a step without a document gives
 * undefined.
 */
export const getEducationRiskDisclosureSectionId = (step: string) => (hasDocument(step) ? DOCUMENTS[step] : undefined);

/**
 * None falls through to the combined declaration, in line with getSteps, which shows the documents
 * of both products for it.
 */
export function getAcknowledgementPermissionSectionId(type: InvestmentsCryptoDerivativesPermissionsRequired) {
  if (type === Crypto) return Ids.cryptoEnablementAcknowledgement;
  return type === Derivatives
    ? Ids.derivativesEnablementAcknowledgement
    : Ids.cryptoDerivativesEnablementAcknowledgement;
}

/** The documents bring their own titles. */
export function getTitleAndSubtitle(t: TranslationFunction, step: Step) {
  if (step === Steps.Start) return { title: t('investments.cryptoDerivativesEnablement.title') };
  if (step === Steps.Liquidity) return { title: t('investments.cryptoDerivativesEnablement.liquidity.title') };
  if (step === Steps.Acknowledgement) return { title: t('investments.cryptoDerivativesEnablement.declaration.title') };
  if (hasDocument(step)) return { title: t('investments.cryptoDerivativesEnablement.documents.title') };
  return undefined;
}
