import { Directions } from '#/components/flowController/Directions';
import { useHorizontalTransition } from '#/components/hooks/useHorizontalTransition';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { navigateToFundsPull } from '#/domain/credit/navigation/repaymentNavigation';
import { type AmountOption, RecurringRepaymentOptions } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { getPayOptions } from '#/domain/credit/repayment/repaymentFigures';
import { StepSlide } from '../account/StepSlide';
import { RecurringRepaymentSuccess } from './form/RecurringRepaymentSuccess';
import { useRepaymentConfirmModal } from './form/useRepaymentConfirmModal';
import { useRepaymentForm } from './form/useRepaymentForm';
import { type RepaymentSources, UnreadRules, WithRepaymentSources } from './form/WithRepaymentSources';
import { InstantRepayment } from './InstantRepayment';
import { asOrdered } from './repaymentOrder';
import { ScheduleRepayment } from './ScheduleRepayment';

export const CreditRepaymentStep = {
  INSTANT_PAYMENT: 'INSTANT_PAYMENT',
  SCHEDULE_PAYMENT: 'SCHEDULE_PAYMENT',
} as const;

const STEPS = [CreditRepaymentStep.INSTANT_PAYMENT, CreditRepaymentStep.SCHEDULE_PAYMENT] as const;

export function CreditRepaymentScreen({ route }: ScreenProps<'CreditRepayment'>) {
  return (
    <WithRepaymentSources>
      {(sources) => <Repayment sources={sources} amountOption={route.params?.amountOption} isScheduledPaymentEnabled />}
    </WithRepaymentSources>
  );
}

/** Pays everything off, at once, on the way to closing the account. */
export function CreditPaymentFlowScreen() {
  return (
    <WithRepaymentSources>
      {(sources) => <Repayment sources={sources} amountOption={RecurringRepaymentOptions.OUTSTANDING_BALANCE} />}
    </WithRepaymentSources>
  );
}

type Props = { sources: RepaymentSources; amountOption?: AmountOption; isScheduledPaymentEnabled?: boolean };

function Repayment({ sources, amountOption, isScheduledPaymentEnabled }: Props) {
  const { currentStep, onNext, onBack } = useHorizontalTransition(STEPS);
  const form = useRepaymentForm(sources, { amountOption: amountOption ?? getPayOptions(sources.account)[0] });
  const { submission, success, headline, modal, onInstantRepayment, onScheduleRepayment } =
    useRepaymentConfirmModal(sources);
  const isScheduling = currentStep === CreditRepaymentStep.SCHEDULE_PAYMENT;

  if (success) return <RecurringRepaymentSuccess {...success} />;
  if (isScheduling && sources.unreadRules) return <UnreadRules {...sources.unreadRules} />;

  const scheduledForm = { ...form, amountCondition: asOrdered(form.amountCondition) };
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack} headline={headline}>
      <StepSlide key={currentStep} direction={isScheduling ? Directions.LEFT : Directions.RIGHT}>
        {isScheduling ? (
          <ScheduleRepayment
            form={scheduledForm}
            isConfirming={submission.isSubmitting}
            onBack={onBack}
            isCovered={submission.page !== undefined}
            onScheduleRepayment={() => onScheduleRepayment(scheduledForm)}
          />
        ) : (
          <InstantRepayment
            form={form}
            isConfirming={submission.isSubmitting}
            onPullFunds={navigateToFundsPull}
            onInstantRepayment={() => onInstantRepayment(form)}
            onMoveToSchedule={isScheduledPaymentEnabled ? onNext : undefined}
          />
        )}
      </StepSlide>
      {modal}
    </SubmissionFrame>
  );
}
