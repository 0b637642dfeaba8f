import './texts';
import '../earlyRepayment/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { type PillProps, PillType } from '#/designKit/pill/Pill';
import { feeTitleOf } from '../earlyRepayment/ConfirmRepaymentModal';
import { toRepaymentAmounts } from '../earlyRepayment/useEarlyRepaymentQuote';
import { LoanFields } from './LoanFields';
import { LoanNote, LoanPage } from './LoanPage';
import { LoanTerms } from './LoanTerms';
import type { Loan } from './WithLoan';

export function ClosedLoanDetails({ loan }: { loan: Loan }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { closureTimestamp, currency } = loan;
  const repayment = loan.earlyRepayment?.isRejected ? null : loan.earlyRepayment;
  const pill: PillProps =
    loan.statusV2 === LoanStatusV2.PendingClosure
      ? { type: PillType.PROGRESS, text: t('loanOnCard.details.closed.closingPill') }
      : { type: PillType.POSITIVE, text: t('loanOnCard.details.closed.pill') };

  return (
    <LoanPage
      loan={loan}
      amount={loan.principalAmount}
      amountDescription={t('loanOnCard.details.closed.amount')}
      pill={pill}
    >
      <LoanNote>{t('loanOnCard.details.closed.note')}</LoanNote>
      <LoanFields
        title={t('loanOnCard.details.closed.header')}
        fields={[
          {
            keyTitle: t('loanOnCard.details.closed.date'),
            value: closureTimestamp && formatStatementDate(closureTimestamp, dates),
          },
          {
            keyTitle: t('loanOnCard.details.closed.instalments'),
            value: `${loan.installmentsCharged} / ${loan.tenor}`,
          },
          {
            keyTitle: t('loanOnCard.details.closed.repaidEarly'),
            value: repayment && amountWithCurrency(toRepaymentAmounts(repayment).remainingAmount, currency),
          },
          {
            keyTitle: t(feeTitleOf(loan)),
            value: repayment && amountWithCurrency(repayment.earlyRepaymentFee, currency),
          },
        ]}
      />
      <LoanTerms loan={loan} />
    </LoanPage>
  );
}
