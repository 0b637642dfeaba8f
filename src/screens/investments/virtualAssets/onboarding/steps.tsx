/*
 * Draws the pages of the onboarding, with one component for the four document steps and one for
 * each other step here. Answers live in useOnboardChecks and not in the pages, so they outlast the
 * page that took them and later pages can compute with them; the parent passes in only
 * onPressNext. Net worth, share in crypto and accepted loss together feed the exposure limit
 * preview, which is why those pages read each other's answers. Several pages hold back their main
 * button until the answer is there and acceptable. The bare import loads the texts behind the keys
 * used below.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { NumericInput } from '#/designKit/numericInput/NumericInput';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { Acknowledgement, EducationRiskDisclosure } from '../../enablement/steps/documentSteps';
import { InvestmentProfileQuestionInputView } from '../../profile/inputs/InvestmentProfileQuestionInputView';
import { VATradingExperienceInputView } from '../../profile/inputs/VATradingExperienceInputView';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import { useExposureLimitPreview } from '../limit/useExposureLimitPreview';
import { ACKNOWLEDGEMENT_SECTION } from './acknowledgementSection';
import { useOnboardChecks } from './InvestmentsVAOnboardChecksContext';
import { MonthlyIncomeQuestionView } from './MonthlyIncomeQuestionView';
import { RiskTolerance } from './RiskTolerance';
import { INCOME_CURRENCY, Step } from './Step';

/** Told when the customer presses the step's main button. */
export type StepProps = { onPressNext: () => void };

/** In Hong Kong dollars. */
const MIN_LIQUID_ASSETS = 50_000;

/**
 * With no current result the comparison is with undefined, so the buttons show no loading.
 */
const useIsStepLoading = () => useOnboardChecks().currentResult?.type === 'LOADING';

export function AgeStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  // Three states count here: only true opens the button, only false shows the refusal, and before
  // an answer neither happens.
  const { hasVATradingExperience, setHasVATradingExperience } = useOnboardChecks();
  return (
    <UserInputTemplate
      title={t('investments.va.onboard.age.title')}
      description={t('investments.va.onboard.age.description')}
      primaryBtn={{ label: t('common.cta.continue'), isDisabled: !hasVATradingExperience, onPress: onPressNext }}
    >
      <VATradingExperienceInputView
        aria-label={t('investments.va.onboard.age.title')}
        value={hasVATradingExperience}
        onChange={setHasVATradingExperience}
      />
      <InsightsBox isVisible={hasVATradingExperience === false} description={t('investments.va.onboard.age.refused')} />
    </UserInputTemplate>
  );
}

/** Just above the buttons. */
function Footer() {
  const t = useTranslation();
  return (
    <GradientView
      colors={Gradients.Main.S3PinkOrange}
      {...getGradientPoints('topLeftToBottomRight')}
      style={styles.banner}
    >
      <Text type="Label1BoldWhite" role="alert">
        {t('investments.va.onboard.totalLiquidAsset.error.tooLow')}
      </Text>
    </GradientView>
  );
}

export function LiquidityStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  const { totalLiquidAsset, setTotalLiquidAsset } = useOnboardChecks();
  // 0 is an answer, and one that is too low; only undefined counts as not yet given, which keeps
  // the banner away from an empty field.
  const isAnswered = totalLiquidAsset !== undefined;
  // The minimum itself passes: 50,000 goes on, while 49,999 shows the banner and disables the
  // button.
  const isTooLow = isAnswered && totalLiquidAsset < MIN_LIQUID_ASSETS;
  return (
    <UserInputTemplate
      title={t('investments.va.onboard.totalLiquidAsset.title')}
      description={t('investments.va.onboard.totalLiquidAsset.description')}
      topContent={isTooLow && <Footer />}
      primaryBtn={{ label: t('common.cta.continue'), isDisabled: !isAnswered || isTooLow, onPress: onPressNext }}
    >
      <View style={styles.field}>
        <NumericInput
          placeholder={t('investments.va.onboard.totalLiquidAsset.label')}
          value={totalLiquidAsset}
          onChangeValue={setTotalLiquidAsset}
          decimalPlace={0}
        />
      </View>
    </UserInputTemplate>
  );
}

export function IncomeStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  const { monthlyIncome, setMonthlyIncome } = useOnboardChecks();
  // The amount is asked for in the currency that useSteps names when it sends the income, so both
  // must use the same constant. An income of 0 passes; only undefined disables the button.
  return (
    <MonthlyIncomeQuestionView
      monthlyIncome={monthlyIncome}
      currency={INCOME_CURRENCY}
      onValueChange={setMonthlyIncome}
      primaryBtnProps={{
        label: t('common.cta.continue'),
        isDisabled: monthlyIncome === undefined,
        onPress: onPressNext,
      }}
    />
  );
}

export function TotalNetWorthStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  // The share belongs to a later page and the income page can be left out, so either value may
  // still be undefined here.
  const { totalNetWorth, setTotalNetWorth, percentageInCrypto, monthlyIncome } = useOnboardChecks();
  const isLoading = useIsStepLoading();
  return (
    <InvestmentProfileQuestionInputView
      question={Q.TotalNetWorth}
      version={null}
      isFullScreen
      value={totalNetWorth}
      onValueChange={setTotalNetWorth}
      percentageInCrypto={percentageInCrypto}
      monthlyIncome={monthlyIncome}
      ctaButtonProps={{ label: t('common.cta.continue'), isLoading, onPress: onPressNext }}
    />
  );
}

export function PercentageInCryptoStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  const { percentageInCrypto, setPercentageInCrypto, totalNetWorth } = useOnboardChecks();
  // Before the loss is chosen, the highest possible one shows what the share leaves.
  const { data, isLoading } = useExposureLimitPreview({
    totalNetWorth,
    percentageInDigitalAssets: percentageInCrypto,
    maximumLossPerYear: 1,
  });
  // Only a previewed percentage of exactly 0 marks the share as too high. Until there is data the
  // comparison is with undefined and comes out false, so no warning shows beforehand.
  const isInputTooHigh = data?.percentage === 0;
  return (
    <InvestmentProfileQuestionInputView
      question={Q.InvestmentPercentageInDigitalAssets}
      version={null}
      isFullScreen
      value={percentageInCrypto}
      onValueChange={setPercentageInCrypto}
      exposureLimit={{
        isInputTooHigh,
        isLoading,
        exposureLimitPreview: data?.exposureLimitUsd,
        remainingDigitalAssetPercentage: data?.percentage,
      }}
      ctaButtonProps={{ label: t('common.cta.continue'), isDisabled: isInputTooHigh, onPress: onPressNext }}
    />
  );
}

/**
 * Links each document step to the legal section it shows. A further document step needs an entry
 * here besides its place in useSteps, or its page comes out empty.
 */
const DOCUMENTS: Partial<Record<Step, keyof typeof InvestmentsContenfulSectionIds>> = {
  [Step.CRYPTO_ETF_EDUCATION]: InvestmentsContenfulSectionIds.cryptoEnablementEducation,
  [Step.CRYPTO_ETF_DISCLOSURE]: InvestmentsContenfulSectionIds.cryptoEnablementRiskDisclosure,
  [Step.DERIVATIVES_EDUCATION]: InvestmentsContenfulSectionIds.derivativesEnablementEducation,
  [Step.DERIVATIVES_DISCLOSURE]: InvestmentsContenfulSectionIds.derivativesEnablementRiskDisclosure,
};

export function EducationRiskDisclosureStep({ onPressNext }: StepProps) {
  const { currentStep } = useOnboardChecks();
  const isLoading = useIsStepLoading();
  const sectionId = DOCUMENTS[currentStep];
  return sectionId ? (
    <EducationRiskDisclosure sectionId={sectionId} isLoading={isLoading} onPressNext={onPressNext} />
  ) : null;
}

export function RiskToleranceStep({ onPressNext }: StepProps) {
  // The rest object keeps the context's own riskTolerance and setters apart from the local
  // riskTolerance below, which may come from the saved profile instead.
  const { totalNetWorth, percentageInCrypto, isRiskToleranceConfirmationOnly, ...checks } = useOnboardChecks();
  const { questionAnswerMap } = useInvestmentProfileQuestionAnswers();
  // What was chosen during the onboarding wins over the saved profile answer, and `??` lets a
  // chosen 0 stand. With no choice and a saved '0.2', the page starts at 0.2.
  const answer = checks.riskTolerance ?? questionAnswerMap[Q.MaximumLossPerYear]?.answer;
  // A saved answer is text and has to become a number. Undefined is kept apart, since
  // Number(undefined) is NaN and would no longer read as unanswered.
  const riskTolerance = answer === undefined ? undefined : Number(answer);
  const { data, isLoading } = useExposureLimitPreview({
    totalNetWorth,
    percentageInDigitalAssets: percentageInCrypto,
    maximumLossPerYear: riskTolerance,
  });
  return (
    <RiskTolerance
      value={riskTolerance}
      onChange={checks.setRiskTolerance}
      exposureLimitPreview={data?.exposureLimitUsd}
      exposureLimitPercentage={data?.percentage}
      isPreviewLoading={isLoading}
      questionAnswerMap={questionAnswerMap}
      isConfirmationOnly={isRiskToleranceConfirmationOnly}
      setIsConfirmationOnly={checks.setIsRiskToleranceConfirmationOnly}
      onPressNext={() => {
        // A saved answer that was left untouched is only displayed so far. Writing it to the
        // context makes it one of the answers that useSteps can send; as undefined it would be
        // skipped there.
        checks.setRiskTolerance(riskTolerance);
        checks.setEstimatedExposureLimit(data?.exposureLimitUsd ?? 0);
        checks.setEstimatedExposureLimitPercentage(data?.percentage ?? 0);
        // Comes last, so the answer and the estimates are handed over before the step changes.
        onPressNext();
      }}
    />
  );
}

export function AcknowledgementStep({ onPressNext }: StepProps) {
  const { hasAcknowledged, setHasAcknowledged } = useOnboardChecks();
  // This page is the last one when objective and horizon already have up-to-date answers, and its
  // button then starts the submission.
  const isLoading = useIsStepLoading();
  // The section shown is the same constant that useSteps reports as acknowledged, so the customer
  // declares the very text that was on the page.
  return (
    <Acknowledgement
      sectionId={ACKNOWLEDGEMENT_SECTION}
      hasAcknowledged={hasAcknowledged}
      setHasAcknowledged={setHasAcknowledged}
      isLoading={isLoading}
      onPressNext={onPressNext}
    />
  );
}

export function InvestmentObjectiveStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  const { investmentObjective, setInvestmentObjective } = useOnboardChecks();
  const isLoading = useIsStepLoading();
  // The view hands over the chosen option, but only its key is stored, and that key goes to the
  // profile as the answer.
  return (
    <InvestmentProfileQuestionInputView
      question={Q.InvestmentObjective}
      version={null}
      isFullScreen
      value={investmentObjective}
      onChange={({ key }) => setInvestmentObjective(key)}
      fullScreenTemplateProps={{
        primaryBtn: {
          label: t('common.cta.continue'),
          isDisabled: investmentObjective === undefined,
          isLoading,
          onPress: onPressNext,
        },
      }}
    />
  );
}

export function InvestmentHorizonStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  const { investmentHorizon, setInvestmentHorizon } = useOnboardChecks();
  // Whenever this page is asked it is the last, so its loading state covers the submission.
  const isLoading = useIsStepLoading();
  return (
    <InvestmentProfileQuestionInputView
      question={Q.InvestmentHorizon}
      version={null}
      isFullScreen
      value={investmentHorizon}
      onChange={({ key }) => setInvestmentHorizon(key)}
      fullScreenTemplateProps={{
        primaryBtn: {
          label: t('common.cta.continue'),
          isDisabled: investmentHorizon === undefined,
          isLoading,
          onPress: onPressNext,
        },
      }}
    />
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: Spacings.L },
  banner: { paddingVertical: Spacings.SM, paddingHorizontal: Spacings.L },
});
