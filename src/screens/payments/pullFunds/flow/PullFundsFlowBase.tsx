import { useLayoutEffect, useState } from 'react';
import { directionIn } from '#/components/flowController/directionIn';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useDepositAccounts } from '#/screens/accounts/data/useDepositAccounts';
import { useTransactionLimits } from '#/screens/payments/limits/useTransactionLimits';
import { useLinkedBanks } from '#/screens/payments/pullFunds/banks/useLinkedBanks';
import { ChooseBank } from '#/screens/payments/pullFunds/steps/ChooseBank';
import { FpsRegisterComplete } from '#/screens/payments/pullFunds/steps/FpsRegisterComplete';
import { InputPullFundsDetails } from '#/screens/payments/pullFunds/steps/InputPullFundsDetails';
import { LinkBankAccount } from '#/screens/payments/pullFunds/steps/LinkBankAccount';
import { LinkBankInformation } from '#/screens/payments/pullFunds/steps/LinkBankInformation';
import { PullFundsSuccess } from '#/screens/payments/pullFunds/steps/PullFundsSuccess';
import { StepTransition } from '#/screens/payments/transfer/flow/StepTransition';
import { PullFundsSteps, transitionOrder } from '#/store/pullFunds/pullFundsFlow';
import type { PullFundsSyncData } from '#/store/pullFunds/pullFundsSlice';
import { goBack, jumpToStep, resetFlow, selectPullFunds, setData } from '#/store/pullFunds/pullFundsSlice';
import { usePullSubmission } from './usePullSubmission';

type Props = { syncData?: PullFundsSyncData; isModal?: boolean };

export function PullFundsFlowBase({ syncData, isModal = true }: Props) {
  const dispatch = useTypedDispatch();
  const { currentStep, stepHistory } = useTypedSelector(selectPullFunds);
  const linked = useLinkedBanks();
  const accounts = useDepositAccounts();
  const limits = useTransactionLimits();
  const latest = linked.data &&
    accounts.customer &&
    limits.transactionLimits && { ...linked.data, customer: accounts.customer, limits: limits.transactionLimits };
  // What the flow opened with serves it while a later reading runs or has failed.
  const [opening, setOpening] = useState<typeof latest>();
  const { form, submission, confirmation } = usePullSubmission();

  useLayoutEffect(() => {
    if (opening || !latest) return;
    dispatch(resetFlow());
    for (const { key, value } of syncData ?? []) dispatch(setData(key, value));
    if (latest.savedBanks.length > 0) dispatch(jumpToStep(PullFundsSteps.CHOOSE_BANK));
    setOpening(latest);
  });

  const back = () => (opening ? dispatch(goBack()) : NavigationService.goBack());
  useBackHandler({ backHandler: back, isDisabled: submission.isSubmitting || Boolean(submission.page) });

  function renderStep() {
    if (!opening) {
      const isLoading = latest || linked.isLoading || accounts.isLoading || limits.isLoading;
      const retry = () => Promise.allSettled([linked.refetch(), accounts.refetch(), limits.refetch()]);
      return isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={retry} />;
    }
    const known = latest || opening;
    const steps = {
      LINK_BANK_DISCLAIMER: <LinkBankInformation />,
      CHOOSE_BANK: <ChooseBank savedBanks={known.savedBanks} />,
      ADD_NEW_BANK: <LinkBankAccount banks={known.banks} />,
      INPUT_DETAILS: <InputPullFundsDetails {...known} {...form} />,
      SUCCESS: <PullFundsSuccess {...known} />,
      FPS_COMPLETE: <FpsRegisterComplete />,
    };
    return (
      <StepTransition step={currentStep} getDirection={directionIn(transitionOrder)}>
        {steps[currentStep]}
      </StepTransition>
    );
  }

  const isAtStart = !opening || stepHistory.length === 0;
  const hasEnded = !transitionOrder.includes(currentStep) || stepHistory.at(-1) === PullFundsSteps.SUCCESS;
  const closes = isAtStart ? isModal : hasEnded;

  return (
    <SubmissionFrame submission={submission} onLeave={() => NavigationService.goBack()}>
      <GroundPage leftComponent={{ icon: closes ? 'close' : 'chevronBack', onPress: back }}>{renderStep()}</GroundPage>
      {confirmation}
    </SubmissionFrame>
  );
}
