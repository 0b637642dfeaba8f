/*
 * Asks the liquidity question and lets the customer continue on a Yes; a No opens an explanation.
 * The answer is held by the caller as true, false or null and is translated to and from the Yes
 * and No of the profile input.
 */
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import {
  InvestmentAccountOnboardingAnswer,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentProfileQuestionInputView } from '../../profile/inputs/InvestmentProfileQuestionInputView';
import './texts';

type Props = {
  onPressNext: () => void;
  isLoading?: boolean;
  /** Null until the customer has answered. */
  hasSufficientLiquidity: boolean | null;
  setHasSufficientLiquidity: (answer: boolean) => void;
  openErrorAlert: (options?: ErrorAlertOptions) => void;
  dismissErrorAlert: () => void;
};

const { Yes, No } = InvestmentAccountOnboardingAnswer;

/** Whoever needs the money for their daily life gets no further. */
export function LiquidityQuestionnaire({
  onPressNext,
  isLoading,
  hasSufficientLiquidity,
  setHasSufficientLiquidity,
  openErrorAlert,
  dismissErrorAlert,
}: Props) {
  const t = useTranslation();

  // The button is disabled while the answer is null, so what reaches the alert from a press is a
  // No. The step does not change then, and the customer can still pick another answer.
  function goOn() {
    if (hasSufficientLiquidity) return onPressNext();
    openErrorAlert({
      title: t('investments.cryptoDerivativesEnablement.liquidity.tooLow.title'),
      description: t('investments.cryptoDerivativesEnablement.liquidity.tooLow.description'),
    });
  }

  return (
    <InvestmentProfileQuestionInputView
      question={Q.Liquidity}
      isFullScreen
      value={hasSufficientLiquidity === null ? null : hasSufficientLiquidity ? Yes : No}
      onChange={(answer) => {
        // Closes the explanation of an earlier No, which would otherwise stay open beside the new
        // answer.
        dismissErrorAlert();
        // Whatever is not Yes is stored as false, so the strict side wins.
        setHasSufficientLiquidity(answer === Yes);
      }}
      ctaButtonProps={{
        label: t('common.cta.continue'),
        onPress: goOn,
        isDisabled: hasSufficientLiquidity === null,
        isLoading,
      }}
    />
  );
}
