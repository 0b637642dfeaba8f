/*
 * Confirms the new loan and points to what is left to do. The split is described once more from
 * the loan's principal, and the result is compared with the customer's recurring repayments. If
 * something is still to be paid or rescheduled, the page offers a shortcut to it, and Done opens a
 * question instead of leaving at once.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import './texts';
import { AmountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { CreditRepaymentHomeTab } from '#/domain/credit/repayment/CreditRepaymentHomeTab';
import { useRecurringRepaymentRules } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';
import type { SplittableStatementFragment } from '#/domain/loans/splitStatement/splitStatement.generated';
import { LoanSuccessPage } from '../common/steps/LoanSuccessPage';
import { describeSplit } from './describeSplit';
import { SplitStatementRepayLaterModal, SplitStatementRescheduleLaterModal } from './laterModals';
import { ALL_SETTLED_ICON_COLOR, REPAYMENT_ICON_GRADIENT, ReminderBox } from './ReminderBox';
import { SplitStatementType } from './splitStatementSteps';

const quit = () => NavigationService.goBack();

type Props = { loan: AppliedLoanFragment; statement: SplittableStatementFragment };

/** Whoever still has to pay, or has a repayment coming that no longer fits, is asked before they leave. */
export function SplitStatementSuccess({ loan, statement }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const later = useIsVisible();
  // Uses the amount of the loan as granted, not the figure entered in the calculator.
  const { rest, type, values } = describeSplit(statement, loan.principalAmount, dates);
  const hasRest = type === SplitStatementType.SPLIT_AND_REPAY;
  // Rules of other kinds follow the statement, and one for the minimum pays nothing after a split.
  const paysTooMuch = useRecurringRepaymentRules().originalRules.some(
    ({ nextRunDate, amountType, amount }) => nextRunDate && amountType === AmountType.CustomAmount && amount > rest,
  );

  // With 3,000 left, a scheduled custom repayment of 5,000 leads to the SCHEDULE tab. One of
  // exactly 3,000 still fits, so the PAY tab is offered.
  const tab = paysTooMuch ? CreditRepaymentHomeTab.SCHEDULE : CreditRepaymentHomeTab.PAY;
  const followUp = {
    label: t(`loanOnCard.splitStatementSuccess.${tab}`),
    // Replacing the route keeps the finished application out of the back stack.
    onPress: () => NavigationService.replace(Routes.CreditRepaymentHome, { tab }),
  };
  // If there is both a rest and a repayment that is too high, rescheduling takes precedence, in
  // line with the tab above.
  const LaterModal = paysTooMuch ? SplitStatementRescheduleLaterModal : SplitStatementRepayLaterModal;
  // A repayment can be too high even when nothing is left: with a rest of 0, any scheduled custom
  // amount above 0 counts.
  const needsFollowUp = hasRest || paysTooMuch;

  return (
    <>
      <LoanSuccessPage
        loan={loan}
        title={t('loanOnCard.splitStatementSuccess.title')}
        secondaryBtn={needsFollowUp ? followUp : undefined}
        onDonePress={needsFollowUp ? later.show : quit}
        belowCard={
          <ReminderBox
            isVisible
            iconName={hasRest ? 'date' : 'tickCircle'}
            gradient={hasRest ? REPAYMENT_ICON_GRADIENT : ALL_SETTLED_ICON_COLOR}
            description={t(`loanOnCard.splitStatement.rest.${type}`, values)}
          />
        }
      />
      <LaterModal isVisible={later.isVisible} onConfirm={quit} onDismiss={later.hide} />
    </>
  );
}
