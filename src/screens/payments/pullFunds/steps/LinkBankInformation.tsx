/*
 * Introduces pulling funds to a customer and leads on to linking a bank. Its button dispatches the
 * ADD_BANK transition and writes nothing else to the slice, so the flow alone decides which step
 * follows. The box below the introduction is given CHOOSE_BANK as its step, whereas the account
 * entry step passes ADD_NEW_BANK.
 */
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { PullFundsSteps, TransitionTypes } from '../flow/pullFundsFlow';
import { moveToNextStep } from '../flow/pullFundsSlice';
import { FundsPullOtherMethodsInsightsBox } from './FundsPullOtherMethodsInsightsBox';
import '../texts';

export function LinkBankInformation() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <StepTemplate
      primaryBtn={{
        label: t('payment.pullFunds.link.cta'),
        onPress: () => dispatch(moveToNextStep(TransitionTypes.ADD_BANK)),
      }}
    >
      <NoItemsView
        imageType="payByCredit"
        imageSize="FULL_PAGE"
        title={t('payment.pullFunds.intro.title')}
        description={t('payment.pullFunds.intro.subtitle')}
      />
      <FundsPullOtherMethodsInsightsBox isVisible step={PullFundsSteps.CHOOSE_BANK} />
    </StepTemplate>
  );
}
