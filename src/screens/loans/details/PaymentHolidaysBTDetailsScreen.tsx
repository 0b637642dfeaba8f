import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ConfirmRepaymentModal } from '../earlyRepayment/ConfirmRepaymentModal';
import { canCustomerMend } from '../earlyRepayment/LoanServicingErrors';
import { useEarlyRepaymentQuote } from '../earlyRepayment/useEarlyRepaymentQuote';
import { useRepayEarly } from '../earlyRepayment/useRepayEarly';
import { LoanDetails } from './LoanDetails';
import { RepaymentPath } from './RepaymentPath';
import type { Loan } from './WithLoan';

const showResult = (result: ParamsOf<'PaymentHolidaysBTEarlyRepaymentResult'>) =>
  NavigationService.navigateWithParams(Routes.PaymentHolidaysBTEarlyRepaymentResult, result);

export function PaymentHolidaysBTDetailsScreen({ loan }: { loan: Loan }) {
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const modal = useIsVisible();
  const quote = useEarlyRepaymentQuote(loan.id, { skip: !modal.isVisible });

  const submission = useRepayEarly({
    onDone({ totalAmount, requestedAt }) {
      modal.hide();
      const currentPaymentDueDate = loan.instalments.find(({ isCharged }) => !isCharged)?.paymentDate ?? requestedAt;
      showResult({ isPending: true, amount: totalAmount, currentPaymentDueDate, newPaymentDueDate: requestedAt });
    },
    onRefused({ errorCode }) {
      modal.hide();
      if (canCustomerMend(errorCode)) openErrorAlert({ errorCodeToTranslate: errorCode });
      else showResult({ isPending: false });
    },
  });

  function confirm() {
    if (!quote.data) return;
    submission.submit({ locId: loan.id, fromAccountId: quote.data.mainAccountId, totalAmount: quote.data.totalAmount });
  }

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <LoanDetails loan={loan} onEarlyRepaymentPress={modal.show}>
        <RepaymentPath loan={loan} />
      </LoanDetails>
      <ConfirmRepaymentModal
        isVisible={modal.isVisible && !submission.page}
        isSubmitting={submission.isSubmitting}
        quote={quote}
        currency={loan.currency}
        hasPaymentHolidays
        onConfirm={confirm}
        onClose={modal.hide}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
