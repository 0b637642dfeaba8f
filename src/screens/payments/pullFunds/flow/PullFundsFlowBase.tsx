import '../texts';
import { useLayoutEffect, useState } from 'react';
import { directionIn } from '#/components/flowController/directionIn';
import { StepTransition } from '#/components/flowController/StepTransition';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';
import { UnlockLimitFirst } from '../../sameNameLimit/UnlockLimitFirst';
import { useLinkedBanks } from '../banks/useLinkedBanks';
import { ChooseBank } from '../steps/ChooseBank';
import { FpsRegisterComplete } from '../steps/FpsRegisterComplete';
import { InputPullFundsDetails } from '../steps/InputPullFundsDetails';
import { LinkBankAccount } from '../steps/LinkBankAccount';
import { LinkBankInformation } from '../steps/LinkBankInformation';
import { PullFundsSuccess } from '../steps/PullFundsSuccess';
import type { PullReview } from './PullFrame';
import { PullFrame } from './PullFrame';
import { PullFundsSteps, transitionOrder } from './pullFundsFlow';
import type { PullFundsSyncData } from './pullFundsSlice';
import { goBack, jumpToStep, resetFlow, selectPullFunds, setData } from './pullFundsSlice';

type Props = { syncData?: PullFundsSyncData; isModal?: boolean };

export function PullFundsFlowBase({ syncData, isModal = true }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentStep, stepHistory } = useTypedSelector(selectPullFunds);
  const linked = useLinkedBanks();
  const accounts = useDepositAccounts();
  const limits = useTransactionLimits();
  const restriction = useMcvTransferRestrictionDetails();
  const latest = linked.data &&
    !restriction.isLoading &&
    accounts.customer &&
    limits.transactionLimits && { ...linked.data, customer: accounts.customer, limits: limits.transactionLimits };
  // What the flow opened with serves it while a later reading runs or has failed.
  const [opening, setOpening] = useState<typeof latest>();

  // A push about a declined card opens the flow again, above this one.
  const isOwn = useOwnFlow('pullFunds', resetFlow, () => {
    for (const { key, value } of syncData ?? []) dispatch(setData(key, value));
  });

  useLayoutEffect(() => {
    if (opening || !latest || !isOwn) return;
    if (latest.savedBanks.length > 0) dispatch(jumpToStep(PullFundsSteps.CHOOSE_BANK));
    setOpening(latest);
  });

  const back = () => (opening ? dispatch(goBack()) : NavigationService.goBack());

  function renderStep(onReview: (review: PullReview) => void) {
    if (restriction.data?.isSameNameTransferRestrictionPending) return <UnlockLimitFirst />;
    if (!isOwn || !opening) {
      const isLoading = latest || restriction.isLoading || linked.isLoading || accounts.isLoading || limits.isLoading;
      const retry = () => Promise.allSettled([linked.refetch(), accounts.refetch(), limits.refetch()]);
      return isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={retry} />;
    }
    const known = latest || opening;
    const steps = {
      LINK_BANK_DISCLAIMER: <LinkBankInformation />,
      CHOOSE_BANK: <ChooseBank savedBanks={known.savedBanks} />,
      ADD_NEW_BANK: <LinkBankAccount banks={known.banks} />,
      INPUT_DETAILS: <InputPullFundsDetails {...known} onReview={onReview} />,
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

  // A repeat is meant as a new order, which the frame that sent the last one would take for a second tap.
  const round = stepHistory.filter((step) => step === PullFundsSteps.SUCCESS).length;

  return (
    <PullFrame
      key={round}
      onBack={back}
      closes={closes}
      hasBar={!opening || transitionOrder.includes(currentStep)}
      title={opening && currentStep === PullFundsSteps.INPUT_DETAILS ? t('payment.pullFunds.details.title') : undefined}
    >
      {renderStep}
    </PullFrame>
  );
}
