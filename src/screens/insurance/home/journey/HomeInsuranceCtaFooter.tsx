/*
 * Draws the footer button of a home insurance step in one of two forms. While the selection is
 * incomplete, or the chosen plan has no quote, the button scrolls the product page to the
 * questions or the plans. Otherwise it shows the quote and moves the journey on through the step
 * provider. Both presses go through the journey gate first.
 */
import type { ViewProps } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsuranceCtaFooter } from '../../common/productPage/InsuranceCtaFooter';
import { useJourneyGate } from '../../common/purchase/ApplicationGateProvider';
import { QuoteFailure } from '../../common/purchase/QuoteFailure';
import { HomeQuoteInfoSection } from '../quote/HomeQuoteInfoSection';
import { useHomeInsuranceFastQuoteQuery } from '../quote/homeQuotes';
import { useHomeInsuranceScroll } from './HomeInsuranceScrollProvider';
import { useHomeInsuranceStep } from './HomeInsuranceStepProvider';
import { type HomeStep, useHandleHomeRouteMapOrder } from './homeSteps';
import { useAreQuestionsAnswered, useQuoteSelectionCompleted } from './stepHooks';
import '../texts';

type Props = Pick<ViewProps, 'onLayout'> & { step: HomeStep };

/** Until a plan is chosen that this home can have, its button leads to what is still missing on the product page. */
export function HomeInsuranceCtaFooter({ step, onLayout }: Props) {
  const t = useTranslation();
  const gate = useJourneyGate();
  const { next } = useHandleHomeRouteMapOrder()[step];
  const { isAnswered, moveOnFrom } = useHomeInsuranceStep();
  const { scrollToSection } = useHomeInsuranceScroll();
  // The questions come before the plans: with a plan chosen but no floor area, the button still
  // leads to the questions.
  const missing = useAreQuestionsAnswered() ? 'plans' : 'questions';
  const hasSelection = useQuoteSelectionCompleted();
  const plan = useTypedSelector(({ homeInsurance }) => homeInsurance.plan);
  const { data, isLoading, hasError, refetch } = useHomeInsuranceFastQuoteQuery(plan);
  // Another floor area can take the chosen plan away.
  const isNotOffered = !isLoading && !hasError && !data.quoteWithLevyAmount;

  // A chosen plan stays in the store when its quote has no amount, so the selection alone is not
  // enough here. Loading and failed quotes fall through to the form below, which can show progress
  // or a retry.
  if (!hasSelection || isNotOffered) {
    const primaryBtn = {
      label: t(`insurance.home.cta.${missing}`),
      isLoading: gate.isAskingAgain,
      onPress: () => gate.pass(() => scrollToSection(missing)),
    };
    return <InsuranceCtaFooter onLayout={onLayout} primaryBtn={primaryBtn} />;
  }

  return (
    <InsuranceCtaFooter
      onLayout={onLayout}
      primaryBtn={{
        label: t(next ? 'common.cta.continue' : 'insurance.home.cta.review'),
        isDisabled: !isAnswered[step] || !data.quoteWithLevyAmount || gate.isChecking,
        isLoading: gate.isAskingAgain,
        // `moveOnFrom` checks the step again at the moment it runs, since the gate may call it
        // later than the press.
        onPress: () => gate.pass(() => moveOnFrom(step)),
      }}
    >
      {hasError ? (
        <QuoteFailure onRetry={refetch} />
      ) : (
        <HomeQuoteInfoSection quoteAmount={data.quoteWithLevyAmount} loading={isLoading} />
      )}
    </InsuranceCtaFooter>
  );
}
