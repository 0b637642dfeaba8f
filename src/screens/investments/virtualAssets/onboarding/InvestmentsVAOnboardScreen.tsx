/*
 * Leads through the onboarding: an introduction, one step at a time, then the closing list of
 * products. `useSteps` works from the answers and the stored profile and says which step is
 * current; the screen finds its component in `STEPS` and shares the answers, the step and the
 * alert functions through the context. Permissions and profile have to be read first, with a
 * loading wheel or a retry page until they are. When `steps.next()` resolves to 'done',
 * `OnboardedProducts` takes the place of everything else.
 */
import './texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { readPermissionBlocks } from '../../enablement/enableProducts';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import { HeroBanner } from './HeroBanner';
import { InvestmentsVAOnboardChecksContext, useOnboardAnswers } from './InvestmentsVAOnboardChecksContext';
import { OnboardedProducts } from './OnboardedProducts';
import { Step } from './Step';
import {
  AcknowledgementStep,
  AgeStep,
  EducationRiskDisclosureStep,
  IncomeStep,
  InvestmentHorizonStep,
  InvestmentObjectiveStep,
  LiquidityStep,
  PercentageInCryptoStep,
  RiskToleranceStep,
  type StepProps,
  TotalNetWorthStep,
} from './steps';
import { useMoreMenu } from './useMoreMenu';
import { useOnboardPermissions } from './useOnboardPermissions';
import { useSteps } from './useSteps';

/**
 * The `Record` over `Step` makes the compiler demand a component for each step. Four steps share
 * `EducationRiskDisclosureStep`; the `currentStep` in the context is what differs between them.
 */
const STEPS: Record<Step, (props: StepProps) => React.ReactNode> = {
  [Step.AGE]: AgeStep,
  [Step.LIQUIDITY]: LiquidityStep,
  [Step.INCOME]: IncomeStep,
  [Step.TOTAL_NET_WORTH]: TotalNetWorthStep,
  [Step.PERCENTAGE_IN_CRYPTO]: PercentageInCryptoStep,
  [Step.DERIVATIVES_EDUCATION]: EducationRiskDisclosureStep,
  [Step.DERIVATIVES_DISCLOSURE]: EducationRiskDisclosureStep,
  [Step.CRYPTO_ETF_EDUCATION]: EducationRiskDisclosureStep,
  [Step.CRYPTO_ETF_DISCLOSURE]: EducationRiskDisclosureStep,
  [Step.RISK_TOLERANCE]: RiskToleranceStep,
  [Step.ACKNOWLEDGEMENT]: AcknowledgementStep,
  [Step.INVESTMENT_OBJECTIVE]: InvestmentObjectiveStep,
  [Step.INVESTMENT_HORIZON]: InvestmentHorizonStep,
};

export function InvestmentsVAOnboardScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert, dismissErrorAlert } = useErrorAlert();
  const menu = useMoreMenu();
  const answers = useOnboardAnswers();
  const profile = useInvestmentProfileQuestionAnswers();
  const steps = useSteps(answers, profile.questionAnswerMap);
  const blocks = useTypedSelector(({ investments }) => investments.permissionBlocks);
  const stepView = useStepFocus(steps.currentStep ?? 'introduction');
  const [isDone, setIsDone] = useState(false);
  const [hasReadError, setHasReadError] = useState(false);

  // Unknown permissions would leave out the documents that the customer has to read.
  async function readPermissions() {
    // Clearing the flag first takes the error page away while a retry runs, unless the profile has
    // failed too. The catch turns a rejected read into the flag, so `Promise.all` in the retry
    // doesn't fail because of it.
    setHasReadError(false);
    await dispatch(readPermissionBlocks()).catch(() => setHasReadError(true));
  }
  // As an effect event it needs no place in the dependency list, so the permissions are read on
  // mounting and not again after each render.
  const readOnOpening = useEffectEvent(() => void readPermissions());
  useEffect(() => readOnOpening(), []);

  // A truthy result of `steps.back()` means that the steps have dealt with it. Otherwise the whole
  // screen is left.
  const goBack = () => steps.back() || NavigationService.goBack();
  // The handler is off on the introduction, where no step has begun, and on the closing page,
  // where going back must not reopen a finished step.
  useBackHandler({ backHandler: goBack, isDisabled: isDone || steps.currentStep === undefined });

  const { currentStep } = steps;
  // The answers decide what is asked. Later readings don't interrupt the steps.
  const isUnknown = !blocks || (profile.loading && !currentStep);
  // The order of these returns matters. Being done comes first, so a later failed reading can't
  // take the closing page away. The error comes before the wheel, because a failed first read can
  // leave `blocks` empty, and the wheel would then hide the retry.
  if (isDone) return <OnboardedProducts />;
  if (hasReadError || profile.error) {
    return <FullscreenError withNavbar refetch={() => Promise.all([readPermissions(), profile.refetch()])} />;
  }
  if (isUnknown) return <FullscreenLoadingWheel withNavbar />;

  // Without a current step there is only the introduction. Its `hasReserves` needs a stored 'YES'
  // for liquidity, so a missing answer counts as no reserves.
  if (!currentStep) {
    return (
      <>
        <TopNavBar
          leftComponent={BackButtonProps}
          rightComponent={{ icon: 'moreHz', label: t('investments.va.onboard.menu'), onPress: menu.onMoreMenuPress }}
        />
        <Introduction
          hasReserves={profile.questionAnswerMap?.[Q.Liquidity]?.answer === 'YES'}
          isLoading={steps.isLoading}
          onStart={() => void steps.start()}
        />
        <MoreMenuModal isVisible={menu.moreMenuIsVisible} onClose={menu.closeMoreMenu} menuItems={menu.menuItems} />
      </>
    );
  }

  async function onPressNext() {
    try {
      // Only 'done' needs handling here, since the step on screen follows `steps.currentStep` at
      // the next render.
      if ((await steps.next()) === 'done') setIsDone(true);
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  // The key remounts the component at each change of step. Without it, going from
  // DERIVATIVES_EDUCATION to DERIVATIVES_DISCLOSURE would keep the same instance and its local
  // state, because both use one component. The shield's key changes along with it, so each step
  // gets a new shield.
  const CurrentStep = STEPS[currentStep];
  return (
    <InvestmentsVAOnboardChecksContext
      value={{
        ...answers,
        currentStep,
        currentResult: { type: steps.isLoading ? 'LOADING' : 'INFO_NEEDED', step: currentStep },
        openErrorAlert,
        dismissErrorAlert,
      }}
    >
      <TopNavBar leftComponent={{ ...BackButtonProps, onPress: goBack }} progress={steps.progress} />
      <View ref={stepView} style={styles.step}>
        <CurrentStep key={currentStep} onPressNext={() => void onPressNext()} />
      </View>
      <DoubleTapShield key={`after ${currentStep}`} />
      {errorAlert}
    </InvestmentsVAOnboardChecksContext>
  );
}

type IntroductionProps = {
  /** Without them, the ETFs stay closed. */
  hasReserves: boolean;
  isLoading: boolean;
  onStart: () => void;
};

function Introduction({ hasReserves, isLoading, onStart }: IntroductionProps) {
  const t = useTranslation();
  // The measured height of the footer becomes bottom padding of the scroll content, so the last
  // rows can be scrolled clear of it.
  const footer = useComponentLayout();
  const { hasFunds, hasCryptoETF, hasDerivative } = useOnboardPermissions();
  const { Fund, Crypto, Stock } = Gradients.Investments;
  // Keeps the products that onboarding could still open. Without reserves, ETFs and derivatives
  // are marked as open merely to drop them from the list. A customer with no permissions sees all
  // three with reserves, but only funds without. If nothing is left, the heading goes as well.
  const products = [
    { label: t('investments.va.onboard.unlocks.funds'), gradient: Fund.Stroke, isOpen: hasFunds },
    {
      label: t('investments.va.onboard.unlocks.cryptoEtf'),
      gradient: Crypto.Fill,
      isOpen: hasCryptoETF || !hasReserves,
    },
    {
      label: t('investments.va.onboard.unlocks.derivatives'),
      gradient: Stock.Stroke,
      isOpen: hasDerivative || !hasReserves,
    },
  ].filter(({ isOpen }) => !isOpen);

  return (
    <>
      <ScrollView contentContainerStyle={[styles.intro, { paddingBottom: footer.height + Spacings.L }]}>
        <Text type="H2BoldBlack" role="heading" textAlign="center" numberOfLines={2} adjustsFontSizeToFit>
          {t('investments.va.onboard.title')}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center">
          {t('investments.va.onboard.subtitle')}
        </Text>
        <HeroBanner />
        {products.length > 0 && (
          <View style={styles.products}>
            <Text type="Label1BoldBlack">{t('investments.va.onboard.unlocks')}</Text>
            {products.map(({ label, gradient }) => (
              <View key={label} style={styles.product}>
                <GradientIcon iconName="investments" width={20} height={20} gradient={gradient} />
                <Text type="BodyLightBlack">{label}</Text>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      <CtaFooter
        onLayout={footer.onLayout}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={{ label: t('investments.va.onboard.start'), isLoading, onPress: onStart }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  intro: { alignItems: 'center', gap: Spacings.M, padding: Spacings.L },
  products: { alignSelf: 'stretch', gap: Spacings.SM },
  product: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
});
